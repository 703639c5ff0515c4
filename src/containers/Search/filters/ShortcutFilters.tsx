/*
 * Draws two round check buttons side by side and keeps no state of its own. The parent owns both
 * flags, and a press only calls its handler without a new value, so the parent must work out the
 * flipped flag itself.
 */
import { StyleSheet, View } from 'react-native';
import { RoundCheckButton } from '@/components/Choices';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';

interface ShortcutFiltersProps {
  currentSaleFilter: boolean;
  currentFreeFilter: boolean;
  onClickSaleFilter: () => void;
  onClickFreeFilter: () => void;
}

/**
 * Without "as const" colorType would widen to string, and the literal 'Black' would be lost when
 * the object is spread into the buttons.
 */
const look = { colorType: 'Black', gap: unit2x(4) } as const;

/** Only what is on sale, only what is delivered for free. */
export const ShortcutFilters = ({
  currentSaleFilter,
  currentFreeFilter,
  onClickSaleFilter,
  onClickFreeFilter,
}: ShortcutFiltersProps) => (
  <View style={styles.row}>
    <RoundCheckButton
      {...look}
      label={t('discountedProduct')}
      isSelected={currentSaleFilter}
      onToggle={onClickSaleFilter}
    />
    <RoundCheckButton
      {...look}
      label={t('freeDelivery')}
      isSelected={currentFreeFilter}
      onToggle={onClickFreeFilter}
    />
  </View>
);

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', columnGap: unit2x(10) } });
