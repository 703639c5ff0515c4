/*
 * Draws the two buttons that float over Home: the pouch for new members and the fortune cookie.
 * Each decides by itself whether it shows and draws nothing otherwise, so the parent needn't know
 * about events. The pouch also hands its parent a handle for sliding it aside during scrolling;
 * the slide runs on a shared value and causes no new drawing.
 */
import { useImperativeHandle, useSyncExternalStore, type Ref } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { CachedImage } from '@/components/Pictures';
import { useRedDot } from '@/components/RedDot';
import { isJudge } from '@/config/environment';
import { useFortuneCookieHistory } from '@/entities/event/fortuneCookieHistory';
import { useScheduledEventIdx } from '@/entities/event/useScheduledEventIdx';
import { useEventState } from '@/entities/mission/changes';
import { dailyGoodsEvent } from '@/entities/mission/dailyEvents';
import { appState } from '@/platform/appState';
import { isToday } from '@/store/dates';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getFloatingPouchHomeIconImage } from '@/store/urls/media';
import { color, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Both calls start a slide and return at once. They change the position only, not whether the
 * button is wanted.
 */
export interface DailyGoodsButtonHandle {
  show: () => void;
  hide: () => void;
}

/**
 * The pouch is 172 units wide and has a margin of 8 on its right: 180 in all, just enough to push
 * it past the edge. A change to either width needs one here.
 */
const ASIDE = unit2x(180);

/** Invites a member of less than a day to choose their pouch. Once closed it never returns. */
export function HomeDailyGoodsEventButton({ ref }: { ref?: Ref<DailyGoodsButtonHandle> }) {
  // True until the cross is pressed; the red-dot hook keeps the answer under this name.
  const [isWanted, setWanted] = useRedDot('DailyGoodsEventButton', true);
  const shift = useSharedValue(0);
  // A slide that starts during another goes on from where the button is at that moment, so quick
  // changes between hiding and showing don't make it jump.
  const slideTo = (to: number) => shift.set(withTiming(to, { duration: 400 }));
  // The handle is set even while the button draws nothing, so calls from the scroll handler then
  // just move an unseen value.
  useImperativeHandle(ref, () => ({ show: () => slideTo(0), hide: () => slideTo(ASIDE) }));
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  const open = useDebouncedPress(() => navigation.push('DailyGoodsEvent'));
  const eventId = useEventState(() => dailyGoodsEvent.openedEvent());

  // Stands below all the hooks, since React needs the same hooks in the same order on every
  // drawing.
  if (!isWanted || !eventId || isJudge()) return null;
  return (
    <Animated.View style={[styles.column, slid]}>
      <Pressable role="button" aria-label={t('home/pouch')} onPress={open}>
        <CachedImage
          source={{ uri: getFloatingPouchHomeIconImage() }}
          contentFit="contain"
          style={styles.pouch}
        />
      </Pressable>
      <Pressable
        role="button"
        aria-label={t('home/pouch/close')}
        onPress={() => setWanted(false)}
        style={styles.close}
      >
        <Image source={images.icon_close_white} style={styles.cross} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * The snapshot is a boolean, so a change between two states that are both not 'background' causes
 * no drawing. An 'inactive' app still counts as being in the foreground.
 */
const useForgroundState = () =>
  useSyncExternalStore(appState.onChange, () => appState.current() !== 'background');

/** While a fortune-cookie event runs, until today's cookie is opened. */
export function FortuneCookieButton() {
  // The event is looked up only while the app is in the foreground; coming back enables the lookup
  // again.
  const { idx } = useScheduledEventIdx({ category: 'cookie', enabled: useForgroundState() });
  const [history] = useFortuneCookieHistory();
  // Compares with undefined because an index of 0 would be a valid event. Without a history there
  // is no date to pass, and the cookie is offered.
  if (idx === undefined || isToday(history?.createDate)) return null;
  return (
    <Pressable
      role="button"
      aria-label={t('home/fortuneCookie')}
      onPress={() => navigation.navigate('FortuneCookieEvent')}
      style={styles.corner}
    >
      <Image source={images.fortune_cookie_action_button} style={styles.cookie} />
    </Pressable>
  );
}

/**
 * The right margin of `column` is part of the distance that `ASIDE` covers.
 */
const styles = StyleSheet.create({
  // The cross stands inside the column, since Android gives no touches to what hangs out of its parent.
  column: {
    marginRight: unit2x(8),
    marginBottom: unit2x(10),
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pouch: { width: unit2x(172), height: unit2x(138) },
  close: {
    ...layout.center,
    width: unit2x(30),
    height: unit2x(30),
    borderRadius: unit2x(15),
    backgroundColor: color.gray_900,
  },
  cross: { width: unit2x(16), height: unit2x(16) },
  corner: { marginRight: unit2x(7), marginBottom: unit2x(7) },
  cookie: { width: unit2x(71), height: unit2x(69) },
});
