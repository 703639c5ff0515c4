/*
 * Draws a row of equally wide buttons, each an icon over a translated label. It holds no state:
 * the one flag activated switches the look of all buttons together, and each press goes straight
 * to the handler of its button.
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
  type ViewStyle,
} from 'react-native';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import type { PackagedImage } from '@/theme/images';

interface TabButtonsProps {
  /** A label is a translation key. */
  buttons: readonly {
    icon: PackagedImage;
    /**
     * Without it the plain icon stays, and only the opacity and the styles change.
     */
    activatedIcon?: PackagedImage;
    /**
     * Also the React key, so two buttons in one bar must not share a label.
     */
    label: string;
    /**
     * Must cope with being called when there is nothing to act on.
     */
    onPress: () => void;
  }[];
  /** Only the look: presses arrive either way. */
  activated: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Takes the place of iconStyle while activated; the two are not combined. The label styles work
   * alike.
   */
  activatedIconStyle?: StyleProp<ImageStyle>;
  activatedLabelStyle?: StyleProp<TextStyle>;
}

/** What can be done with the chosen rows of a list, at the bottom of its screen. */
export const TabButtons = ({ buttons, activated, ...given }: TabButtonsProps) => (
  <View style={[styles.bar, given.containerStyle]}>
    {buttons.map(({ icon, activatedIcon = icon, label, onPress }) => (
      <Pressable key={label} role="button" style={styles.button} onPress={() => onPress()}>
        <Image
          source={activated ? activatedIcon : icon}
          style={[styles.icon, activated ? given.activatedIconStyle : [styles.faint, given.iconStyle]]}
        />
        <Text
          style={[styles.label, activated ? given.activatedLabelStyle : [styles.faint, given.labelStyle]]}
        >
          {t(label)}
        </Text>
      </Pressable>
    ))}
  </View>
);

/**
 * The bottom space is added to the height and taken off again as padding, so the buttons keep
 * unit2x(64) on phones with and without it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: unit2x(64) + bottomSpace,
    paddingBottom: bottomSpace,
    backgroundColor: color.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  button: { ...layout.center, flex: 1, gap: unit2x(4) },
  icon: { width: unit2x(20), height: unit2x(20) },
  label: { ...font.baseR24, color: color.gray_850 },
  faint: { opacity: 0.5 },
});
