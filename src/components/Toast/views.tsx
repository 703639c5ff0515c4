/*
 * Draws the bars for the kinds of toast. The link toasts share one bar that can be pressed
 * anywhere and differ in what stands at its end; the common toast has a separate button, and the
 * remaining two are plain text. A press runs the toast's own action, if it has one, and then tells
 * the library to hide.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import LibraryToast from 'react-native-toast-message';
import type { ToastProps } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';

function usePressAndHide(onPress?: () => void) {
  // The action comes first, so one that throws leaves the toast standing. Without an action a
  // press just dismisses it.
  return useDebouncedPress(() => {
    onPress?.();
    LibraryToast.hide();
  });
}

const hitSlop = getHitslop(10, 10, 10, 10);

/** The host slides only its first toast in; one that takes its place has to show by itself that it is new. */
function useArrival() {
  // The initialiser creates the value once, so a render in mid-animation doesn't send it back to
  // 0.
  const [progress] = useState(() => new Animated.Value(0));
  // Plays once for each mount, since progress never changes. New props alone don't replay it,
  // which is why cosmeticLike is wrapped in RemountView.
  useEffect(() => {
    Animated.timing(progress, { toValue: 1, duration: 200, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [progress]);
  // The scale goes from 0.96 through 0.98 at half way to 1, in step with the opacity.
  return { opacity: progress, transform: [{ scale: Animated.add(0.96, Animated.multiply(progress, 0.04)) }] };
}

/**
 * With isBlackTheme the bar itself turns white and its title dark. The title can shrink and is
 * held to one line, so a long one is cut off before it pushes the end piece out. It is shown as
 * given, whereas CommonToast passes its title through t.
 */
function LinkBar({ props, end }: { props: ToastProps['cosmeticLike']; end: React.ReactNode }) {
  const press = usePressAndHide(props.onPress);
  const arrival = useArrival();
  return (
    <Animated.View style={arrival}>
      <Pressable
        role="button"
        aria-live="polite"
        hitSlop={hitSlop}
        onPress={press}
        style={[styles.bar, props.isBlackTheme && styles.lightBar]}
      >
        <Text numberOfLines={1} style={[styles.title, props.isBlackTheme && styles.darkTitle]}>
          {props.title}
        </Text>
        {end}
      </Pressable>
    </Animated.View>
  );
}

/**
 * The word at the end has no press handler of its own; the whole bar takes the tap.
 */
export function CosmeticLikeToast({ props }: { props: ToastProps['cosmeticLike'] }) {
  return <LinkBar props={props} end={<Text style={styles.button}>{t('see/contents')}</Text>} />;
}

/** Leads to a result; stays until it is tapped. */
export function LinkToast({ props }: { props: ToastProps['linkPersonalColor'] }) {
  // Also draws linkSkinMatchingResult, so the props of both kinds must fit this type.
  return <LinkBar props={props} end={<Image source={images.icon_next_white_24} style={styles.arrow} />} />;
}

export function CommonToast({ props }: { props: ToastProps['commonToast'] }) {
  // Made even when no button is drawn, because hooks must run in the same order on every render.
  const press = usePressAndHide(props.onPress);
  // customStyle comes last and so overrides the bar's defaults. A buttonTitle of null leaves the
  // button out, and then nothing here reacts to a press.
  return (
    <View style={[styles.bar, props.customStyle]}>
      <Text numberOfLines={3} style={styles.title}>
        {t(props.title)}
      </Text>
      {props.buttonTitle !== null && (
        <Pressable role="button" hitSlop={hitSlop} onPress={press}>
          <Text style={styles.button}>{t(props.buttonTitle)}</Text>
        </Pressable>
      )}
    </View>
  );
}

export function CopyAdminEmail() {
  return (
    <View style={[styles.bar, styles.centred]}>
      <Text style={styles.title}>{t('toast/update/user/info')}</Text>
    </View>
  );
}

/**
 * The small style turns the bar white, so savedTitle has to replace the title's white as well.
 */
export function SavePersonalColor() {
  return (
    <View style={[styles.bar, styles.small]}>
      <Text style={[styles.title, styles.savedTitle]}>{t('saveToPersonalColor')}</Text>
    </View>
  );
}

/** Sets a white bar off from a white page. */
const boxShadow = '0 2px 10px rgba(0, 0, 0, 0.16)';

/**
 * bar and title hold the dark defaults; the variants follow them in the style arrays and state
 * only what differs.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: unit2x(340),
    height: unit2x(48),
    borderRadius: unit2x(5),
    paddingHorizontal: unit2x(14),
    backgroundColor: color.gray_800,
  },
  lightBar: { backgroundColor: color.white, boxShadow },
  title: { ...font.baseM28, lineHeight: unit2x(20), flexShrink: 1, color: color.white },
  darkTitle: { color: color.gray_800 },
  button: { ...font.baseB28, lineHeight: unit2x(20), marginLeft: unit2x(12), color: color.primary_pink },
  arrow: { width: unit2x(18), height: unit2x(18) },
  centred: { justifyContent: 'center' },
  small: {
    width: unit2x(330),
    height: unit2x(34),
    paddingHorizontal: unit2x(15),
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow,
  },
  savedTitle: { color: color.gray_850, textAlign: 'center' },
});
