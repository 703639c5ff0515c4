import { View, type StyleProp, type ViewStyle } from 'react-native';

interface BlankProps {
  horizontal?: boolean;
  /** Already scaled: `unit2x(16)`. */
  size?: number;
  customStyle?: StyleProp<ViewStyle>;
}

/** The room between two things. */
export const Blank = ({ horizontal = false, size, customStyle }: BlankProps) => (
  <View style={[horizontal ? { width: size } : { height: size }, customStyle]} />
);
