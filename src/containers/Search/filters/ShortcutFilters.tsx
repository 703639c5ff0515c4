import { StyleSheet, View } from 'react-native';
import { RoundCheckButton } from '@/components/Choices';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';

/** The names are those of the analytics, which no translation changes. */
const shortcuts = [
  { field: 'isDiscountedOnly', label: 'discountedProduct', name: '할인상품' },
  { field: 'isFreeDeliveryOnly', label: 'freeDelivery', name: '무료배송' },
] as const;

export type Shortcuts = Record<(typeof shortcuts)[number]['field'], boolean>;

interface ShortcutFiltersProps {
  filters: Shortcuts;
  onChange: (change: Partial<Shortcuts>, name: string) => void;
}

/** Only what is on sale, only what is delivered for free. */
export const ShortcutFilters = ({ filters, onChange }: ShortcutFiltersProps) => (
  <View style={styles.row}>
    {shortcuts.map(({ field, label, name }) => (
      <RoundCheckButton
        key={field}
        colorType="Black"
        gap={unit2x(4)}
        label={t(label)}
        isSelected={filters[field]}
        onToggle={(wasOn) => onChange({ [field]: !wasOn }, name)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', columnGap: unit2x(10) } });
