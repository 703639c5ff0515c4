/*
 * Draws a dialog over the whole screen for a stamp: a card that pops in with picture, words and
 * buttons, a close icon and fireworks. `popupOf` picks the words, the picture and a possible prize
 * for the number of stamps, and `usePrize` turns that prize into what the main button does.
 * Visibility is not kept here: closing means calling `onClosePopup`, after which the parent has to
 * unmount the popup.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { useBackHandler } from '@/components/Animation';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { Pill } from '@/entities/mission/CardModal';
import { FireworkAnim } from '@/entities/mission/FireworkAnim';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, getHitslop, getStatusBarHeight, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { popupOf } from './rules';
import type { AttendancePopup } from './settings';
import { usePrize } from './usePrize';

/**
 * The card grows from nothing to 1.2 times its size at 80% of 700 ms, which is 560 ms, and settles
 * at its true size in the remaining 140 ms.
 */
const popping = {
  animationName: {
    from: { transform: [{ scale: 0 }] },
    '80%': { transform: [{ scale: 1.2 }] },
    to: { transform: [{ scale: 1 }] },
  },
  animationDuration: 700,
  animationTimingFunction: cubicBezier(0.65, 0, 0.35, 1),
};

interface CompletePopupProps {
  /**
   * Not shown; it goes to `usePrize` with the number of stamps and the prize.
   */
  eventId: number | string;
  /** With today's stamp. */
  eventDays: number;
  popup: AttendancePopup;
  /** Stands between the words and the button. */
  contentComponent?: ReactNode;
  /** A quiet second button below the main one. */
  bottomButtonText?: string;
  /**
   * The second button calls this alone, so it has to close the popup itself if that is wanted.
   */
  onClickTextButton?: () => void;
  onClosePopup: () => void;
}

/** Celebrates a stamp and its prize. */
export function OnBoardingDailyCompletePopup({
  eventId,
  eventDays,
  popup,
  contentComponent,
  bottomButtonText = '',
  onClickTextButton,
  onClosePopup,
}: CompletePopupProps) {
  // On a day without a prize `customButtonInfo` is undefined, and the button keeps its default
  // text and style.
  const { imageUri, mainTitle, subTitle, prize: customButtonInfo } = popupOf(popup, eventDays);
  const followPrize = usePrize(eventId, eventDays, customButtonInfo);
  // The prize is followed first, because closing lets the parent unmount this component. Its
  // result is not awaited, so the popup does not stay open for it.
  const press = useDebouncedPress(() => {
    followPrize();
    onClosePopup();
  }, debounceDefaultTime());
  // Returning true marks the back press as handled, so it closes the popup and the page behind
  // stays.
  useBackHandler(() => {
    onClosePopup();
    return true;
  }, true);

  // The close icon is a sibling of the card, so it keeps still in its corner while the card pops.
  // The fireworks are inside the card and scale with it.
  return (
    <View role="dialog" aria-label={mainTitle} style={styles.overlay}>
      <Animated.View style={[styles.card, popping]}>
        <CachedImage source={{ uri: imageUri, cache: 'web' }} style={styles.picture} />
        <Text role="heading" style={[styles.title, popup.mainTitleStyle]}>
          {mainTitle}
        </Text>
        <RichText text={subTitle} style={[styles.subTitle, popup.subTitleStyle]} />
        {contentComponent}
        <Pill
          text={customButtonInfo?.title ?? popup.defaultButtonText}
          onPress={press}
          style={[styles.button, popup.buttonStyle, customButtonInfo?.buttonStyle]}
        />
        {bottomButtonText !== '' && (
          <Pressable role="button" onPress={onClickTextButton} style={styles.textButton}>
            <Text style={styles.textButtonLabel}>{bottomButtonText}</Text>
          </Pressable>
        )}
        <FireworkAnim style={styles.confetti} />
      </Animated.View>
      <Pressable
        role="button"
        aria-label={t('close')}
        hitSlop={getHitslop(20, 20, 20, 20)}
        onPress={onClosePopup}
        style={styles.close}
      >
        <Image source={images.ic_24_close_white} style={styles.closeIcon} />
      </Pressable>
    </View>
  );
}

/**
 * The picture is 120 high and starts 80 above the card, so its lowest 40 lie inside. Padding and
 * margin put the title at 30 + 30 = 60, which leaves 20 between them. The fireworks are 360 wide
 * on a card of 220, so they reach 70 beyond each side, and the overlay clips what leaves the
 * screen.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  card: {
    width: unit2x(220),
    alignItems: 'center',
    padding: unit2x(20),
    paddingTop: unit2x(30),
    borderRadius: unit2x(10),
    backgroundColor: color.white,
  },
  picture: { position: 'absolute', top: unit2x(-80), left: 0, width: unit2x(220), height: unit2x(120) },
  title: { ...font.baseB32, marginTop: unit2x(30), textAlign: 'center', color: color.black },
  subTitle: {
    ...font.baseR28,
    marginTop: unit2x(2),
    lineHeight: unit2x(22),
    textAlign: 'center',
    color: color.black,
  },
  button: { width: unit2x(180), height: unit2x(50), marginTop: unit2x(20), marginBottom: unit2x(5) },
  textButton: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', height: unit2x(40) },
  textButtonLabel: { ...font.baseR30, lineHeight: unit2x(20), color: color.gray_400 },
  confetti: { position: 'absolute', bottom: unit2x(-200), width: unit2x(360), height: unit2x(710) },
  close: { position: 'absolute', top: getStatusBarHeight() + unit2x(10), right: unit2x(15) },
  closeIcon: { width: unit2x(24), height: unit2x(24) },
});
