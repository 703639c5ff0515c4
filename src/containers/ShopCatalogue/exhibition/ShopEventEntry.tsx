/*
 * Loads one exhibition by its number and shows it with a share button and a button to the top.
 * What useTopButton returns joins them: the list half goes to the renderer, while the button half
 * feeds the top button, the press on the Store tab and the place of the share button.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { AnimatedTopButton, ShareButton } from '@/components/Header';
import { SCROLL_OFFSET, useTopButton } from '@/components/Scroll';
import { memo } from '@/platform/memo';
import { useTabPress } from '@/store/buses/tabs';
import { color, layout, unit2x } from '@/theme';
import type { ShopEventRow } from './model';
import { ShopEventRenderer } from './ShopEventRenderer';
import { useShareShopEvent, useShopEvent } from './useShopEvent';

/** The share button makes this much room for the top button. */
const SEPARATOR_SPACE = unit2x(45);

/** An exhibition as a page of the Store tab. */
export const ShopEventEntry = memo(function ShopEventEntry({ shopEventNo }: { shopEventNo: number }) {
  // Unlike ??, this turns NaN into 0 as well.
  const event = useShopEvent(shopEventNo || 0);
  // Called even while the detail is null, since a hook may not be skipped; the button itself waits
  // for the detail.
  const share = useShareShopEvent(event.shopEventDetail);
  const { list, button } = useTopButton<ShopEventRow>(SCROLL_OFFSET);
  useTabPress('Store', button.onScrollToTop);
  // Negative is upwards: the share button makes way while the top button shows, and glides back to
  // 0 after.
  const rise = button.isVisibleButton ? -SEPARATOR_SPACE : 0;
  const raised = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(rise, { duration: 500 }) }],
  }));

  return (
    <View style={layout.flex}>
      <ShopEventRenderer {...event} {...list} />
      {event.shopEventDetail && (
        <Animated.View style={[styles.share, raised]}>
          <ShareButton onClickButton={share} />
        </Animated.View>
      )}
      <AnimatedTopButton {...button} />
    </View>
  );
});

const styles = StyleSheet.create({
  share: {
    position: 'absolute',
    right: unit2x(10),
    bottom: unit2x(15),
    width: unit2x(40),
    height: unit2x(40),
    borderRadius: unit2x(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0 3px 5px rgba(0, 0, 0, 0.29)',
  },
});
