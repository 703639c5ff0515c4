import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Band } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { isJudge } from '@/config/environment';
import { BEST_SCORE, getCenterTitle } from '@/entities/cosmetic/matchingScore';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { loadEventItems } from '@/entities/product/matchingEvents';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { useAfter } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, look } from '../../parts';
import { DEAL_BLUE } from './MatchingDiscountStatusW118';
import { getBgHeight, getMaxDiscountRate, loadEventId } from './deals';
import { MatchingEventTabView } from './MatchingEventTabView';

const REVEAL = { delay: 400, duration: 500 };
/** The section has its height by then; a little later, the list knows it too. */
const SETTLED_AFTER = REVEAL.delay + REVEAL.duration + 50;

/** Products whose matching earns a coupon. Tells the home when it has taken its room, or found that it needs none. */
export function MatchingCouponEvent({ scrollFocusToIndex }: { scrollFocusToIndex: () => void }) {
  const isQualified = useKeptSkinType() !== undefined;
  const [items, setItems] = useState<MatchingEventItem[]>();
  useFocusEffect(
    useCallback(
      () => void loadEventItems(isQualified).then((loaded = []) => setItems(loaded)),
      [isQualified],
    ),
  );
  useAfter(SETTLED_AFTER, scrollFocusToIndex, Boolean(items));
  return items?.length && !isJudge() ? <Deals items={items} /> : null;
}

function useEventSectionFadeIn(height: number) {
  const progress = useSharedValue(0);
  useEffect(
    () => progress.set(withDelay(REVEAL.delay, withTiming(1, { duration: REVEAL.duration }))),
    [progress],
  );
  return useAnimatedStyle(() => ({
    height: progress.get() * height,
    opacity: interpolate(progress.get(), [0, 0.8, 1], [0, 0.6, 1]),
  }));
}

function Deals({ items }: { items: MatchingEventItem[] }) {
  const { data: idx } = useLoad(loadEventId);
  const height = unit2x(getBgHeight(items));
  const unfolding = useEventSectionFadeIn(height);
  const openEvent = useDebouncedPress(() => navigation.push('EventDetail', { idx }));
  return (
    <>
      <Animated.View style={[styles.box, unfolding]}>
        <CachedImage source={images.matching_discount_home_bg} style={[styles.ground, { height }]} />
        <Pressable role="link" onPress={openEvent} style={styles.header}>
          <RichText
            text={t('matchingDiscount/home/title', getCenterTitle(BEST_SCORE), getMaxDiscountRate(items))}
            style={[look.title, font.baseB36]}
          />
          <View style={[look.row, styles.more]}>
            <Text style={[font.baseM26, c.gray_700]}>{t('matchingDiscount/event/go')}</Text>
            <View style={[layout.center, styles.arrow]}>
              <Icon source={images.ic_8_next_dark} size={8} />
            </View>
          </View>
        </Pressable>
        <MatchingEventTabView eventItemDetails={items} />
      </Animated.View>
      <Band />
    </>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  ground: { position: 'absolute', width: '100%' },
  header: {
    rowGap: unit2x(5),
    marginHorizontal: unit2x(16),
    marginTop: unit2x(20),
    marginBottom: unit2x(25),
  },
  more: { columnGap: unit2x(5) },
  arrow: { width: unit2x(16), height: unit2x(16), borderRadius: unit2x(8), backgroundColor: DEAL_BLUE },
});
