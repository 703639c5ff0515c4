/*
 * Lists the lines that can be claimed and lets the customer tick them, one by one or all at once.
 * The form from useClaimForm owns the selection: the ticks and the select-all button call into it,
 * and the changed draft comes back to redraw heading and checkboxes. With a single product there
 * is nothing to choose, so the heading has no counts and both controls are left out; the form puts
 * that line in the draft itself.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SectionHeading } from '@/components/CommerceSection';
import { CheckBox } from '@/components/Form';
import { Separator } from '@/components/Layout';
import { OrderShippingProductItem } from '@/entities/order/OrderShippingProductItem';
import type { OrderOptionRow } from '@/entities/order/rows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { Block } from '../blocks';
import type { ClaimForm } from './useClaimForm';

/**
 * Keyed by the form's claimType, so a new claim type needs an entry here. The several texts
 * receive two numbers, chosen and total: with 2 of 5 lines ticked they get 2, then 5.
 */
const titles = {
  cancel: { singular: 'cancel/product', several: 'cancel/product/select' },
  refund: { singular: 'refund/product', several: 'refund/product/select' },
};

/** A single line is claimed without being chosen. */
export function ClaimLines({
  form: { claimType, products, draft, toggle, handleClickSelectAll },
}: {
  form: ClaimForm;
}) {
  const isOnlyOneProduct = products.length === 1;
  const { singular, several } = titles[claimType];
  return (
    <Block isFirst>
      <View style={styles.head}>
        <SectionHeading
          heading={isOnlyOneProduct ? t(singular) : t(several, draft.lines.length, products.length)}
        />
        {!isOnlyOneProduct && (
          <Pressable role="button" hitSlop={unit2x(10)} onPress={handleClickSelectAll}>
            <Text style={styles.all}>{t('select/all')}</Text>
          </Pressable>
        )}
      </View>
      {products.map((line, index) => (
        <Fragment key={line.orderOptionNo}>
          {index > 0 && <Separator />}
          <View style={styles.line}>
            {!isOnlyOneProduct && (
              <Tick line={line} isSelected={draft.lines.includes(line)} onToggle={toggle} />
            )}
            <View style={layout.flex}>
              <OrderShippingProductItem
                {...line}
                brandName={null}
                thumbnail={{ uri: line.imageUrl }}
                productNameLines={2}
              />
            </View>
          </View>
        </Fragment>
      ))}
    </Block>
  );
}

/**
 * A component of its own because it calls a hook: called inside the map over products, the number
 * of hook calls would change with the number of lines, which React forbids.
 */
function Tick({
  line,
  isSelected,
  onToggle,
}: {
  line: OrderOptionRow;
  isSelected: boolean;
  onToggle: ClaimForm['toggle'];
}) {
  const press = useDebouncedPress(() => onToggle(line));
  return (
    <Pressable
      role="checkbox"
      aria-label={line.productName}
      aria-checked={isSelected}
      hitSlop={unit2x(10)}
      onPress={press}
    >
      <CheckBox selected={isSelected} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  head: { ...layout.flexRow, justifyContent: 'space-between' },
  all: { ...font.baseM26, color: color.primary_pink, textDecorationLine: 'underline' },
  line: { flexDirection: 'row', alignItems: 'flex-start', columnGap: unit2x(8) },
});
