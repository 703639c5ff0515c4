/*
 * Shows coupons, points and shopping money side by side, each opening its own page, with at most
 * one hint about a credit that soon expires. The three hooks deliver both the totals and the
 * lists; the totals fill the boxes and the expiry times in the lists go to expiringKind, which
 * picks where the hint hangs.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { useCoupon } from '../coupons/useCoupon';
import { useShoppingMoney } from '../money/useShoppingMoney';
import { useMyQivPoint } from '../points/useMyQivPoint';
import { Hint } from './Hint';
import { expiringKind } from './hints';
import { credits, type CreditValues } from './sections';

/** The hint hangs below its credit. */
const places = {
  coupon: { containerStyle: { left: unit2x(8) }, tipPosition: ['top', 'left'] },
  point: { containerStyle: { alignSelf: 'center' }, tipPosition: ['top', 'center'] },
  money: { containerStyle: { right: unit2x(22) }, tipPosition: ['top', 'right'] },
} as const;

/**
 * A value still undefined shows as a dash, so that it can't be taken for a real balance of 0.
 */
function CreditsItem({ credit, value }: { credit: (typeof credits)[number]; value?: number }) {
  const open = useDebouncedPress(() => navigation.push(credit.route));
  return (
    <Pressable role="link" onPress={() => open()} style={styles.item}>
      <Text numberOfLines={1} style={styles.value}>
        {value === undefined ? '-' : toCommaNumber(value)}
      </Text>
      <Text style={styles.title}>{t(credit.title)}</Text>
    </Pressable>
  );
}

export function CreditsInfo() {
  // The tab outlives every purchase and exchange, so all three are read at each return.
  const { couponCount, myCoupons } = useCoupon({ isFresh: true });
  // The ADD history is read here for its expiry times as well as for the balance that comes with
  // it.
  const points = useMyQivPoint('ADD');
  const money = useShoppingMoney('ADD', { isFresh: true });
  // The keys must be the titles in credits, because each box looks up its value by title.
  const values: CreditValues = {
    coupon: couponCount,
    qivPoint: points.qivPoint,
    shoppingMoney: money.shoppingMoney,
  };

  // Only rows that have been loaded are looked at, and a list not yet there counts as empty. The
  // result can therefore move from one credit to another while the reads come in: a coupon hint
  // gives way once money that ends within seven days arrives.
  const kind = expiringKind({
    money: money.list.data?.map(({ expiresAt }) => expiresAt) ?? [],
    point: points.list.data?.map(({ expireAt }) => expireAt) ?? [],
    coupon: myCoupons.data?.map(({ endsAt }) => endsAt) ?? [],
  });
  // A closed hint comes back with the next reading of the points.
  const [closedAt, setClosedAt] = useState<typeof points.list.data>();

  // The hint is compared by reference with the points list that was there when it was closed, so a
  // new list brings it back. Before the points are read both sides are undefined and no hint
  // shows, whatever the other two say.
  return (
    <View style={styles.credits}>
      <View style={styles.box}>
        {credits.map((credit) => (
          <CreditsItem key={credit.title} credit={credit} value={values[credit.title]} />
        ))}
      </View>
      {kind && closedAt !== points.list.data && (
        <Hint
          textKey="myShopping/tooltip/qivPoint"
          tipPosition={places[kind].tipPosition}
          containerStyle={[styles.hint, places[kind].containerStyle]}
          onClose={() => setClosedAt(points.list.data)}
        />
      )}
    </View>
  );
}

/**
 * The zIndex is above the 1 of the order summary that follows, so the hint, which starts 72 units
 * down a box 80 high, is drawn over it.
 */
const styles = StyleSheet.create({
  credits: { zIndex: 2, marginTop: unit2x(20), marginHorizontal: unit2x(16), paddingBottom: unit2x(24) },
  box: {
    flexDirection: 'row',
    height: unit2x(80),
    borderRadius: unit2x(10),
    backgroundColor: color.gray_800,
  },
  item: { ...layout.center, flex: 1, rowGap: unit2x(2) },
  value: { ...font.baseB36, color: color.white },
  title: { ...font.baseR24, color: color.white },
  hint: { top: unit2x(72) },
});
