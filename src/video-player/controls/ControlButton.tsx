/*
 * Wraps a square icon in a button that fades to 0.3 opacity while it is held down.
 */
import { Image, Pressable, type Insets, type StyleProp, type ViewStyle } from 'react-native';
import { layout, unit2x } from '@/theme';
import type { PackagedImage } from '@/theme/images';

interface ControlButtonProps {
  source: PackagedImage;
  label: string;
  /**
   * Design points, scaled when drawn: 30 becomes 40 where the column is 480 wide.
   */
  size?: number;
  /**
   * In screen points already, as it is passed on unscaled.
   */
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const ControlButton = ({
  source,
  label,
  size = 30,
  hitSlop = layout.hitSlop,
  style,
  onPress,
}: ControlButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={hitSlop}
    onPress={onPress}
    style={({ pressed }) => [style, pressed && { opacity: 0.3 }]}
  >
    <Image source={source} style={{ width: unit2x(size), height: unit2x(size) }} />
  </Pressable>
);
