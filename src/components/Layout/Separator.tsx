/*
 * Draws a coloured line that spans its parent one way and measures `thickness` the other way.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { color as palette, unit2x } from '@/theme';

interface SeparatorProps {
  color?: string;
  /**
   * Taken unscaled, so callers scale it themselves, as `Band` does.
   */
  thickness?: number;
  vertical?: boolean;
  /**
   * Comes last, so it can override colour and measures.
   */
  customStyle?: StyleProp<ViewStyle>;
}

export const Separator = ({
  color = palette.gray_50,
  thickness = 1,
  vertical = false,
  customStyle,
}: SeparatorProps) => (
  <View
    style={[
      { backgroundColor: color },
      vertical ? { width: thickness, height: '100%' } : { width: '100%', height: thickness },
      customStyle,
    ]}
  />
);

/** The grey band between two sections of a page. */
export const Band = () => <Separator thickness={unit2x(12)} />;
