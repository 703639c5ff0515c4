/*
 * Shows the current sort order as a button and lets the user pick another from a bottom sheet. The
 * component keeps no choice of its own: the parent passes the order in and learns of a new one
 * through `onClickSortType`. The sheet is driven through a ref, opened by the button and closed by
 * a choice.
 */
import { useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ExpandDownButton, RadioMark } from '@/components/Choices';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { c, font, layout, unit2x } from '@/theme';
import type { BrandSortType } from './model';

interface SortProps {
  sorts: readonly BrandSortType[];
  /**
   * A position in `sorts`, not a sort's `type`: with 1, the second entry gives the button its
   * label and is the checked one. A position outside the list leaves the button without a label.
   */
  currentSortId: number;
  onClickSortType: (index: number) => void;
}

/** The order of the goods; its children stand at the left. */
export function BrandFilterTab({
  children,
  onClickSortType,
  ...sorting
}: SortProps & { children: ReactNode }) {
  const sheet = useRef<SheetHandle>(null);
  // Stands in for the parent's handler inside the sheet, so that a choice closes the sheet before
  // it is passed on. Choosing the current order again closes it too and is still reported.
  function choose(index: number) {
    sheet.current?.close();
    onClickSortType(index);
  }
  return (
    <View style={styles.row}>
      {children}
      <ExpandDownButton
        label={sorting.sorts[sorting.currentSortId]?.name}
        onToggle={() => sheet.current?.open()}
      />
      <BasicModalize
        ref={sheet}
        aria-label={t('choices/order')}
        contents={<BrandProductsSortModal {...sorting} onClickSortType={choose} />}
      />
    </View>
  );
}

/**
 * Hands back the position of the pressed row, the same kind of number as `currentSortId`. The
 * `type` serves only as the key, so it has to be unique within the list.
 */
const BrandProductsSortModal = ({ sorts, currentSortId, onClickSortType }: SortProps) => (
  <View role="radiogroup" style={styles.sorts}>
    {sorts.map(({ name, type }, index) => (
      <Pressable
        key={type}
        role="radio"
        aria-checked={index === currentSortId}
        onPress={() => onClickSortType(index)}
        style={[layout.flexRow, styles.sort]}
      >
        <RadioMark isOn={index === currentSortId} />
        <Text style={[index === currentSortId ? font.baseB28 : font.baseR28, c.black3]}>{name}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: unit2x(50),
    paddingHorizontal: unit2x(15),
  },
  sorts: { paddingBottom: unit2x(20) },
  sort: { columnGap: unit2x(6), paddingHorizontal: unit2x(20), paddingVertical: unit2x(10) },
});
