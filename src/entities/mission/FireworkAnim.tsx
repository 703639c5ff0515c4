import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { VectorAnimation } from '@/components/VectorAnimation';
import { lottieSources } from './lottieSources';

/** One burst of confetti, by default over all of its parent. */
export const FireworkAnim = ({ style = StyleSheet.absoluteFill }: { style?: StyleProp<ViewStyle> }) => (
  <VectorAnimation source={lottieSources.sticker_confetti} autoPlay resizeMode="cover" style={style} />
);
