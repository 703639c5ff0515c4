/*
 * Small buttons for choosing: a round check with a label, a label with an arrow, and a plain mark
 * for one of several choices. None of them remembers whether it is on; that comes in as a prop,
 * and the two that can be pressed report the old state and wait for their owner to change it. Both
 * send their presses through the debounce hook.
 */
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CheckBox } from '../Form/CheckBox';

/**
 * Widens the touch area on all four sides without moving the layout, as the icons and texts are
 * small.
 */
const hitSlop = getHitslop(10, 10, 10, 10);

interface ToggleProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /** Already scaled. */
  gap?: number;
  /**
   * Left out, it counts as not selected. In the button with the arrow it only swaps the picture.
   */
  isSelected?: boolean;
  /** Given the state before the press. */
  onToggle?: (isSelected: boolean) => void;
}

interface RoundCheckButtonProps extends ToggleProps {
  startWithLabel?: boolean;
  /**
   * Adds the marker text behind the label. It takes over labelStyle too, but its own colour comes
   * later and wins.
   */
  showNecessaryText?: boolean;
  /**
   * Turn it off where quick presses in a row should each count.
   */
  debounce?: boolean;
  colorType?: 'Pink' | 'Black';
  /**
   * Only changes what screen readers announce. A radio doesn't keep itself on, so its owner
   * decides what a second press means.
   */
  role?: 'checkbox' | 'radio';
}

export function RoundCheckButton({
  label,
  labelStyle,
  iconStyle,
  gap = unit2x(6),
  isSelected = false,
  onToggle,
  startWithLabel = false,
  showNecessaryText = false,
  debounce = true,
  colorType = 'Pink',
  role = 'checkbox',
}: RoundCheckButtonProps) {
  // undefined leaves the wait to the hook's default, and 0 asks for none. The handler gets the
  // state as drawn, so an owner that toggles has to store the opposite: false comes in, true is
  // stored.
  const toggle = useDebouncedPress(() => onToggle?.(isSelected), debounce ? undefined : 0);
  return (
    <Pressable
      role={role}
      aria-checked={isSelected}
      hitSlop={hitSlop}
      onPress={toggle}
      style={[layout.flexRow, startWithLabel && styles.reversed, { columnGap: gap }]}
    >
      <CheckBox selected={isSelected} pink={colorType === 'Pink'} style={iconStyle} />
      <View style={styles.words}>
        <Text style={[styles.label, labelStyle]}>{label}</Text>
        {showNecessaryText && (
          <Text style={[styles.label, labelStyle, styles.necessary]}>{t('necessaryParenthesis')}</Text>
        )}
      </View>
    </Pressable>
  );
}

/** Names what is chosen, and opens the choices. */
export function ExpandDownButton({
  label,
  labelStyle,
  iconStyle,
  gap = unit2x(4),
  isSelected = false,
  onToggle,
}: ToggleProps) {
  // No way to switch the debounce off here, so a hasty double press is less likely to open the
  // choices twice.
  const toggle = useDebouncedPress(() => onToggle?.(isSelected));
  return (
    <Pressable role="button" hitSlop={hitSlop} onPress={toggle} style={[layout.flexRow, { columnGap: gap }]}>
      <Text style={[styles.choice, labelStyle]}>{label}</Text>
      <Image
        source={isSelected ? images.ic_8_expand_more_close : images.ic_8_expand_more}
        style={[styles.expand, iconStyle]}
      />
    </Pressable>
  );
}

/** Stands before one of several choices. */
export const RadioMark = ({ isOn }: { isOn: boolean }) =>
  isOn ? (
    <Image source={images.icon_check_sub_category} style={styles.check} />
  ) : (
    <View style={[styles.check, styles.ring]} />
  );

/**
 * In a reversed row flex-end is the left side, so the label comes first and the pair still starts
 * at the left. The label may shrink while the necessary marker keeps its width, so a long label
 * doesn't squeeze it. The ring has the size of the check, so choices don't shift when the mark
 * changes.
 */
const styles = StyleSheet.create({
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  check: { width: unit2x(20), height: unit2x(20) },
  ring: { borderRadius: unit2x(10), borderWidth: 1, borderColor: color.gray_150 },
  words: { flexDirection: 'row', flexShrink: 1, columnGap: unit2x(3) },
  label: { ...font.baseR26, flexShrink: 1, color: color.black3 },
  necessary: { flexShrink: 0, color: color.primary_pink },
  choice: { ...font.baseM26, color: color.black3 },
  expand: { width: unit2x(8), height: unit2x(8) },
});
