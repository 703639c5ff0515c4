/*
 * Introduces the colour test and offers the way into it, with a second button to earlier results.
 * hasHistory has three states: undefined draws no button, false only the one for the test, true
 * both. A press plays the button's pulse; the test is then asked for at once through onClickMatch,
 * while the history waits for a short timer that isLeaving switches on.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { BackButton } from '@/components/Header';
import { useAfter, useOnMount } from '@/store/hooks/timing';
import appNavigation, { getCurrentRouteName } from '@/store/navigation';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { c, color, font, getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { sharedStyles } from '../sharedStyles';
import { useClickAnimation } from '../test/players';

interface PrologueProps {
  /** For analytics: what led here. */
  type: string;
  /** The buttons wait until this is known. */
  hasHistory: boolean | undefined;
  /**
   * Called directly from the press, so any delay for the pulse would be up to the parent.
   */
  onClickMatch: () => void;
}

export function FirstTimePrologue({ type, hasHistory, onClickMatch }: PrologueProps) {
  // Logged on mounting only, with the route before this one as the place.
  useOnMount(() => logEvent('ColorMatch_show_main', { type, place: getCurrentRouteName().prevRouteName }));

  // The button's pulse is seen before the history covers it.
  const [isLeaving, setLeaving] = useState(false);
  // The flag is lowered before the history opens, since this screen stays mounted beneath it. If
  // it stayed true, a later press would set true over true, change nothing and start no timer.
  function openHistory() {
    setLeaving(false);
    appNavigation.push('PersonalColorHistory', { from: 'colormatchmain' });
  }
  // Waits 250 ms after the press. Pressing again in that time leaves the flag as it is, so the
  // history isn't opened twice.
  useAfter(250, openHistory, isLeaving);

  return (
    <View style={styles.screen}>
      <Image source={images.personalColor_prologue_background} style={styles.ground} />
      <Text role="heading" style={styles.title}>
        {t('personalColor/prologueTitle')}
      </Text>
      <View style={styles.middle}>
        <Image source={images.personalColor_prologue_title} style={styles.picture} />
        <Text style={styles.subTitle}>{t('personalColor/prologueSubTitle', getNickname())}</Text>
      </View>
      <View style={styles.buttons}>
        {hasHistory && <PulsingButton label="이전 결과 보기" onPress={() => setLeaving(true)} />}
        {hasHistory !== undefined && (
          <PulsingButton isDark label={t('personalColor/match')} onPress={onClickMatch} />
        )}
      </View>
      <View style={sharedStyles.absolutePositionedBackButtonRight}>
        <BackButton source={images.icon_close_white} />
      </View>
    </View>
  );
}

/**
 * A component of its own, so that each button holds its own animation and only the pressed one
 * pulses.
 */
function PulsingButton({ label, isDark, onPress }: { label: string; isDark?: boolean; onPress: () => void }) {
  const pulse = useClickAnimation();
  // The pulse is started first, because onPress may lead to this view being covered.
  function press() {
    pulse.play();
    onPress();
  }
  return (
    <Animated.View style={[layout.flex, pulse.style]}>
      <Pressable role="button" onPress={press} style={[styles.button, isDark && styles.dark]}>
        <Text style={[font.baseB32, isDark ? c.white : c.black3]}>{label}</Text>
      </Pressable>
    </Animated.View>
  );
}

/**
 * The radius of 27 is half of the row's height of 54, which makes the ends of the buttons half
 * circles. The background image is given a width and height besides absoluteFill, because an image
 * with a known size would otherwise keep it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: getStatusBarHeight() + unit2x(75), backgroundColor: '#3686ff' },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: { ...font.baseB56, lineHeight: unit2x(38), textAlign: 'center', color: color.white },
  middle: { ...layout.center, flex: 1, gap: unit2x(36) },
  picture: { width: unit2x(283), height: unit2x(146) },
  subTitle: { ...font.baseM32, lineHeight: unit2x(24), textAlign: 'center', color: color.white },
  buttons: {
    flexDirection: 'row',
    gap: unit2x(16),
    height: unit2x(54),
    marginHorizontal: unit2x(18),
    marginBottom: unit2x(80),
  },
  button: { ...layout.center, flex: 1, borderRadius: unit2x(27), backgroundColor: color.white },
  dark: { backgroundColor: '#2d2d2d' },
});
