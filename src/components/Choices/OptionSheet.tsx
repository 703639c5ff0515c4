/*
 * Offers a list of texts in a sheet, one of which is selected, and builds on it a button that
 * names the current order and opens that sheet. The sheet knows only labels, while its owner works
 * with keys, so the order selector translates in both directions. The choice itself is held by the
 * owner and comes back as a prop.
 */
import { useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/store/texts';
import { font, unit2x } from '@/theme';
import { CustomModalize, type SheetHandle, type SheetProps } from '../Sheet';
import { ExpandDownButton, RoundCheckButton } from './buttons';

interface OptionRowProps {
  order: string;
  isSelected: boolean;
  onSelect: (order: string) => void;
}

/**
 * Ignores the state that the button passes along: a press on the selected row selects it once more
 * instead of clearing it.
 */
export const RoundCheckRenderItem = ({ order, isSelected, onSelect }: OptionRowProps) => (
  <View style={styles.row}>
    <RoundCheckButton
      role="radio"
      colorType="Black"
      label={order}
      isSelected={isSelected}
      labelStyle={isSelected ? font.baseB28 : font.baseR28}
      onToggle={() => onSelect(order)}
    />
  </View>
);

interface OptionSheetProps extends Pick<SheetProps, 'ref' | 'modalHeight' | 'modalStyle' | 'aria-label'> {
  /**
   * The texts serve as React keys and as the values compared, so they have to differ from one
   * another.
   */
  optionList: readonly string[];
  selectedOption: string | undefined;
  /**
   * Given as a component and not as an element, so that the sheet can fill in each row's text,
   * state and handler.
   */
  RenderItem: ComponentType<OptionRowProps>;
  onChangeOption: (option: string) => void;
}

/** Its owner closes it. */
export const OptionSheet = ({
  optionList,
  selectedOption,
  RenderItem,
  onChangeOption,
  ...sheet
}: OptionSheetProps) => (
  <CustomModalize {...sheet}>
    <View role="radiogroup" style={styles.options}>
      {optionList.map((option) => (
        <RenderItem
          key={option}
          order={option}
          isSelected={option === selectedOption}
          onSelect={onChangeOption}
        />
      ))}
    </View>
  </CustomModalize>
);

interface OrderSelectorProps<Key> {
  /**
   * Pairs in the order in which they are shown. Two with the same label couldn't be told apart
   * after a press.
   */
  options: readonly (readonly [key: Key, label: string])[];
  selectedOrder: Key | undefined;
  onChangeSort: (key: Key) => void;
  modalHeight: number;
}

/** The order of a list, and the sheet in which it is chosen. */
export function OrderSelector<Key>({
  options,
  selectedOrder,
  onChangeSort,
  modalHeight,
}: OrderSelectorProps<Key>) {
  const sheet = useRef<SheetHandle>(null);
  // Keys are compared with ===. Without a match the label is undefined, so the button has no text
  // and no row is selected.
  const label = options.find(([key]) => key === selectedOrder)?.[1];

  // Finds the key that belongs to the pressed label: with [['new', 'Newest'], ['old', 'Oldest']],
  // 'Oldest' reports 'old'. The sheet closes here because it doesn't do so by itself, also when
  // the choice stays the same.
  function choose(chosen: string) {
    const option = options.find(([, text]) => text === chosen);
    if (option) onChangeSort(option[0]);
    sheet.current?.close();
  }

  return (
    <>
      <ExpandDownButton label={label} onToggle={() => sheet.current?.open()} />
      <OptionSheet
        ref={sheet}
        aria-label={t('choices/order')}
        modalHeight={modalHeight}
        optionList={options.map(([, text]) => text)}
        selectedOption={label}
        RenderItem={RoundCheckRenderItem}
        onChangeOption={choose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  options: { paddingTop: unit2x(34) },
  row: { height: unit2x(46), justifyContent: 'center', paddingHorizontal: unit2x(20) },
});
