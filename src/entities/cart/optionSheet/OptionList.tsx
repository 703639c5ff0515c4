/*
 * Draws one level of a product's options as a box that is either folded, showing just a title row,
 * or unfolded, with the options below it as a menu. It keeps no state: what is open, chosen and
 * listed comes in through props, and presses go out through callbacks. Both forms share the same
 * title row, and its press always ends in the parent's one toggle callback, so the parent alone
 * decides which level is open.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ProductOptionNode } from '../../product/options';

interface OptionListProps {
  label: string;
  /**
   * Takes the label's place while the box is folded. The unfolded title goes back to the label, so
   * people can read what they are choosing.
   */
  selectedOptionName?: string;
  opened: boolean;
  /** Opens and closes it. */
  onClickOpen: () => void;
  /**
   * Undefined for a level whose parent option isn't chosen yet; the menu then has no rows.
   */
  options?: readonly ProductOptionNode[];
  onSelectOption: (node: ProductOptionNode) => void;
}

/** One level of a product's options. */
export const OptionList = ({
  label,
  selectedOptionName,
  opened,
  onClickOpen,
  options,
  onSelectOption,
}: OptionListProps) =>
  opened ? (
    <OpenedOptionList
      label={label}
      options={options}
      onClickClose={onClickOpen}
      onClickOption={onSelectOption}
    />
  ) : (
    <ClosedOptionList label={selectedOptionName ?? label} onClickOpen={onClickOpen} />
  );

const ClosedOptionList = ({ label, onClickOpen }: Pick<OptionListProps, 'label' | 'onClickOpen'>) => (
  <View style={styles.box}>
    <TitleRow label={label} opened={false} onPress={onClickOpen} />
  </View>
);

interface OpenedOptionListProps extends Pick<OptionListProps, 'label' | 'options'> {
  onClickClose: () => void;
  /**
   * Gets the whole node, not its id, because the receiver needs the node's children to tell
   * whether another level follows.
   */
  onClickOption: (node: ProductOptionNode) => void;
}

const OpenedOptionList = ({ label, options, onClickClose, onClickOption }: OpenedOptionListProps) => (
  <View style={[styles.box, styles.openBox]}>
    <TitleRow label={label} opened onPress={onClickClose} />
    <View role="menu" aria-label={label}>
      {options?.map((node) => (
        <OptionItem key={node.id} {...node} onClick={() => onClickOption(node)} />
      ))}
    </View>
  </View>
);

/**
 * The same arrow image serves both states: it is turned by 180 degrees while opened, and
 * `aria-expanded` tells the state to screen readers.
 */
const TitleRow = ({ label, opened, onPress }: { label: string; opened: boolean; onPress: () => void }) => (
  <Pressable role="button" aria-expanded={opened} onPress={onPress} style={styles.row}>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <Image source={images.ic_8_expand_more} style={[styles.arrow, opened && styles.turned]} />
  </Pressable>
);

/**
 * A sold-out option stays in the list but can't be pressed: it is faded and has the sold-out text
 * in brackets after its name.
 */
const OptionItem = ({ thumbnail, name, soldOut, onClick }: ProductOptionNode & { onClick: () => void }) => (
  <View style={styles.line}>
    <Pressable
      role="menuitem"
      disabled={soldOut}
      onPress={onClick}
      style={[styles.row, soldOut && styles.soldOut]}
    >
      <Text style={styles.name}>{soldOut ? `${name}[${t('soldOut')}]` : name}</Text>
      {thumbnail && <CachedImage source={thumbnail} style={styles.thumbnail} />}
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: unit2x(5), borderColor: color.gray_150 },
  openBox: { borderColor: color.gray_800 },
  row: { ...layout.flexRow, minHeight: unit2x(46), paddingHorizontal: unit2x(12), columnGap: unit2x(8) },
  line: { borderTopWidth: 1, borderTopColor: color.gray_50 },
  soldOut: { opacity: 0.25 },
  label: { ...font.baseM28, flex: 1, color: color.gray_800 },
  name: { ...font.baseR28, flex: 1, color: color.gray_800 },
  arrow: { width: unit2x(10), height: unit2x(10) },
  turned: { transform: [{ rotate: '180deg' }] },
  thumbnail: { width: unit2x(34), height: unit2x(34), borderRadius: unit2x(4) },
});
