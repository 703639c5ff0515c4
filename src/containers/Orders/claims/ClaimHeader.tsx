/*
 * Shows the heading above the claimable products. With a single product it is a plain title;
 * otherwise it shows the selected and total counts beside a button for selecting all.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SectionHeading } from '@/components/CommerceSection';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

interface ClaimHeaderProps {
  singularTitleKey: string;
  severalTitleKey: string;
  /**
   * Passed to the title text along with the total, in this order: 2 and 3 for two of three.
   */
  selectedProductCount: number;
  totalProductCount: number;
  /**
   * Only reachable with more than one product, as the single title has no button.
   */
  onClickAllSelect: () => void;
}

export const ClaimHeader = ({
  singularTitleKey,
  severalTitleKey,
  selectedProductCount,
  totalProductCount,
  onClickAllSelect,
}: ClaimHeaderProps) =>
  totalProductCount === 1 ? (
    <SectionHeading heading={t(singularTitleKey)} />
  ) : (
    <View style={styles.head}>
      <SectionHeading heading={t(severalTitleKey, selectedProductCount, totalProductCount)} />
      <Pressable role="button" hitSlop={unit2x(10)} onPress={onClickAllSelect}>
        <Text style={styles.all}>{t('select/all')}</Text>
      </Pressable>
    </View>
  );

/**
 * Pushes the heading and the button to opposite ends of the row.
 */
const styles = StyleSheet.create({
  head: { ...layout.flexRow, justifyContent: 'space-between' },
  all: { ...font.baseM26, color: color.primary_pink, textDecorationLine: 'underline' },
});
