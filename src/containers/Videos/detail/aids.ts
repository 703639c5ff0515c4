/*
 * Small helpers for the video page: the emoticon's animation, the alert for a video that fails,
 * and a pair that keeps the screen awake on Android and does nothing elsewhere.
 */
import { Animated } from 'react-native';
import { keepAwake } from '@/platform/keepAwake';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { isAndroid } from '@/store/utils/platform';

/** Lets the emoticon beside the newest comment pop up for three seconds. */
export const showRecommEmoticon = (scale: Animated.Value) => () =>
  Animated.sequence([
    Animated.timing(scale, { toValue: 1, delay: 1000, duration: 100, useNativeDriver: false }),
    Animated.timing(scale, { toValue: 0, delay: 3000, duration: 80, useNativeDriver: false }),
  ]).start();

export const showVideoErrorAlert = (onConfirm?: () => void) =>
  oneButtonAlert(t('videoDetail/errorThumbnail'), '', t('ok'), onConfirm);

/**
 * Needs its counterpart below afterwards; `VideoViewer` calls that in the cleanup of its
 * full-screen effect.
 */
export function activateFullScreenKeepAwake() {
  if (isAndroid()) keepAwake(true);
}

export function deactivateFullScreenKeepAwake() {
  if (isAndroid()) keepAwake(false);
}
