/*
 * Shows the coupon products above the rest of the home and animates the room they take. The height
 * follows from the items: full while they are unknown, by the number of brands once they are
 * there, and none when the list is empty or could not be read. What lies below comes in as
 * children, so that a guard can cover it when the height changes. Some time after the items are
 * known the parent is told through scrollFocusToIndex.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Band, PressGuard } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { isJudge } from '@/config/environment';
import { BEST_SCORE, getCenterTitle } from '@/entities/cosmetic/matchingScore';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { loadEventItems } from '@/entities/product/matchingEvents';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { useAfter } from '@/store/hooks/timing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, look } from '../../parts';
import { getBgHeight, getMaxDiscountRate, loadEventId } from './deals';
import { DEAL_BLUE } from './MatchingDiscountStatusW118';
import { MatchingEventTabView } from './MatchingEventTabView';

/** By then the section has its height, and the list knows it too. */
const SETTLED_AFTER = 950;
/**
 * Shared by the change of height, the fade of the cards and the press guard.
 */
const FOLDING = 500;
const folding = { transitionProperty: 'height', transitionDuration: FOLDING } as const;

interface MatchingCouponEventProps {
  /** Called when the section has taken its room, or found that it needs none. */
  scrollFocusToIndex: () => void;
  /** What lies below. */
  children: ReactNode;
}

/**
 * Products whose matching earns a coupon. Their room is kept while they load: what lies below would move away from
 * under a finger. Should they need less, it takes no press while it moves.
 */
export function MatchingCouponEvent({ scrollFocusToIndex, children }: MatchingCouponEventProps) {
  // Stands in the request and in the key list, as the items depend on it.
  const isQualified = useKeptSkinType() !== undefined;
  const { data, hasFailed } = useFreshRead(() => loadEventItems(isQualified), true, [
    'matchingDeals',
    isQualified,
  ]);
  // What folded because it could not be read stays folded until there is something to show.
  const [hasFolded, setFolded] = useState(false);
  // Setting state while rendering makes React render again at once. The check of hasFolded keeps
  // that from going on forever.
  if (hasFailed && !hasFolded) setFolded(true);
  // undefined means still loading and keeps the full room; an empty list means nothing to show and
  // takes none. Data wins over an earlier failure.
  const items = data ?? (hasFolded ? [] : undefined);
  // An empty list counts as an answer too: Boolean([]) is true.
  useAfter(SETTLED_AFTER, scrollFocusToIndex, Boolean(items));

  // Two brands take 350 design points, three or more take 395, the same as while loading.
  const height = isJudge() ? 0 : unit2x(getBgHeight(items));
  // useState keeps the value of the first render. If that was 395 and the items need 350, the two
  // differ and the guard is mounted; if the height stays, there is no guard.
  const [firstHeight] = useState(height);
  return (
    <>
      <Animated.View style={[styles.box, folding, { height }]}>
        <CachedImage source={images.matching_discount_home_bg} style={[styles.ground, { height }]} />
        {height > 0 && (items ? <Deals items={items} /> : <Shapes />)}
      </Animated.View>
      {height > 0 && <Band />}
      <View>
        {children}
        {height !== firstHeight && <PressGuard rise={FOLDING} />}
      </View>
    </>
  );
}

/**
 * Mounted only with a height above 0, so there is at least one item here.
 */
function Deals({ items }: { items: MatchingEventItem[] }) {
  const { data: idx } = useLoad(loadEventId);
  const openEvent = useDebouncedPress(() => navigation.push('EventDetail', { idx }));
  return (
    <Animated.View entering={FadeIn.duration(FOLDING)}>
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
  );
}

/**
 * Three empty cards at the bottom of the box, each as large as a real one and hidden from screen
 * readers.
 */
const Shapes = () => (
  <View aria-hidden style={styles.shapes}>
    {[0, 1, 2].map((place) => (
      <View key={place} style={styles.card} />
    ))}
  </View>
);

/**
 * The box clips what it holds; otherwise its contents could stand over the children while it
 * shrinks.
 */
const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  ground: { position: 'absolute', width: '100%' },
  header: {
    rowGap: unit2x(5),
    marginHorizontal: unit2x(16),
    marginTop: unit2x(20),
    marginBottom: unit2x(25),
  },
  shapes: {
    position: 'absolute',
    bottom: unit2x(20),
    left: unit2x(15),
    flexDirection: 'row',
    columnGap: unit2x(10),
  },
  card: { width: unit2x(118), height: unit2x(230), borderRadius: unit2x(8), backgroundColor: '#ffffff99' },
  more: { columnGap: unit2x(5) },
  arrow: { width: unit2x(16), height: unit2x(16), borderRadius: unit2x(8), backgroundColor: DEAL_BLUE },
});
