/*
 * Draws the five order steps with their counts and an arrow between neighbours. The counts come in
 * ready from summarise, and both shopping pages use this block, each passing its own hint as the
 * child.
 */
import { Fragment, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { OrderSummary } from './sections';

/**
 * Each pair is a field of OrderSummary and its text key, in the order shown from left to right. as
 * const keeps the field names literal, so that a misspelt one fails to compile when the counts are
 * looked up.
 */
const steps = [
  ['payDone', 'order/status/payComplete'],
  ['prepareProduct', 'order/status/prepareProduct'],
  ['prepareDelivery', 'order/status/prepareDelivery'],
  ['deliveryIng', 'order/status/deliverying'],
  ['deliveryDone', 'order/status/deliveryComplete'],
] as const;

/**
 * The press event is dropped on the way, so onClick is called without arguments.
 */
const SummaryItem = ({ title, count, onClick }: { title: string; count: number; onClick: () => void }) => (
  <Pressable role="link" onPress={() => onClick()} style={styles.step}>
    <Text numberOfLines={1} style={styles.count}>
      {toCommaNumber(count)}
    </Text>
    <Text style={styles.label}>{t(title)}</Text>
  </Pressable>
);

/** `children` float over it: the hint at the last step. */
export function ShoppingOrderSummary({
  shoppingOrderSummary,
  children,
}: {
  shoppingOrderSummary: OrderSummary;
  children: ReactNode;
}) {
  // All steps share one handler and open the same order list; the step that was pressed isn't
  // passed on.
  const openOrders = useDebouncedPress(() => navigation.push('OrderShipping'), debounceDefaultTime());
  // The arrow goes before each step but the first, which makes four arrows for five steps. The
  // children come last and so are drawn over the steps.
  return (
    <View style={styles.summary}>
      <Text role="heading" style={styles.title}>
        {t('order/status/title')}
      </Text>
      <View style={styles.steps}>
        {steps.map(([field, title], index) => (
          <Fragment key={field}>
            {index > 0 && (
              <Image source={images.icon_arrow_right} resizeMode="contain" style={styles.arrow} />
            )}
            <SummaryItem title={title} count={shoppingOrderSummary[field]} onClick={openOrders} />
          </Fragment>
        ))}
      </View>
      {children}
    </View>
  );
}

/**
 * The zIndex stays below the credits' 2, whose hint hangs down into this block. The wide bottom
 * padding leaves room for the child, which MyShopping places 3 units from the lower edge. The
 * arrow's top margin sets it beside the count and not the label.
 */
const styles = StyleSheet.create({
  summary: { zIndex: 1, paddingHorizontal: unit2x(16), paddingBottom: unit2x(36), rowGap: unit2x(14) },
  title: { ...font.baseB32, color: color.gray_800 },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', rowGap: unit2x(2) },
  count: { ...font.baseB40, color: color.primary_pink },
  label: { ...font.baseR22, textAlign: 'center', color: color.gray_700 },
  arrow: { width: unit2x(10), height: unit2x(10), marginTop: unit2x(10) },
});
