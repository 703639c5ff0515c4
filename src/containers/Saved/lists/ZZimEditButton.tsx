/*
 * Draws the bar with which ticked rows are reset or deleted, along with the measures a list needs
 * to make room for it. The bar keeps no state: the ticked rows come in, the presses go out through
 * two callbacks, and whether anything is ticked decides the icons, the label colour and whether
 * deleting can be pressed.
 */
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Blank } from '@/components/Layout';
import { t } from '@/store/texts';
import { bottomSpace, c, color, font, isIPhoneX, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * The bar is laid out with this height, and SavedList places its top button and its bottom padding
 * by it, so they move together.
 */
export const ZZIM_EDIT_BUTTON_HEIGHT = unit2x(isIPhoneX() ? 98 : 64);

/** Lies over the bottom of a list that is being edited. */
export const EditBar = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.bar, style]} />;

/** Lets the last row scroll clear of the bar. */
export const RenderListFooter = ({ editable = false }: { editable?: boolean }) => (
  <Blank size={unit2x(editable ? 120 : isIPhoneX() ? 30 : 0)} />
);

interface ZZimEditButtonProps {
  /**
   * Anything that can be iterated will do, an array or a Set; null and undefined count as nothing
   * ticked.
   */
  selectedItem?: Iterable<unknown> | null;
  onClickSelectedReset: () => void;
  onClickUnLikeButton: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ZZimEditButton({
  selectedItem,
  onClickSelectedReset,
  onClickUnLikeButton,
  containerStyle,
}: ZZimEditButtonProps) {
  // An Iterable has no length, so it is spread into an array first: a Set of two gives 2 and an
  // active bar, null gives 0.
  const isActive = [...(selectedItem ?? [])].length > 0;
  const label = [font.baseR26, isActive ? c.black3 : c.gray_700];
  return (
    <EditBar style={containerStyle}>
      <Pressable role="button" hitSlop={unit2x(10)} onPress={onClickSelectedReset} style={styles.half}>
        <Image
          source={isActive ? images.icon_reset_active : images.icon_reset_inactive}
          resizeMode="contain"
          style={styles.icon}
        />
        <Text style={label}>{t('initialization')}</Text>
      </Pressable>
      <Pressable
        role="button"
        disabled={!isActive}
        hitSlop={unit2x(10)}
        onPress={onClickUnLikeButton}
        style={styles.half}
      >
        <Image
          source={isActive ? images.ic_20_delete_active : images.ic_20_delete_inActive}
          resizeMode="contain"
          style={styles.icon}
        />
        <Text style={label}>{t('delete')}</Text>
      </Pressable>
    </EditBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...layout.flexRow,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: ZZIM_EDIT_BUTTON_HEIGHT,
    paddingHorizontal: unit2x(12),
    paddingTop: unit2x(10),
    paddingBottom: unit2x(10) + bottomSpace,
    backgroundColor: color.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  half: { ...layout.center, flex: 1, gap: unit2x(5) },
  icon: { width: unit2x(20), height: unit2x(24) },
});
