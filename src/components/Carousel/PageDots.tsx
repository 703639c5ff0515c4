import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { color, unit2x } from '@/theme';

interface PageDotsProps {
  count: number;
  index: number;
  /** Also the dot of a page that has no neighbour. */
  showsSingle?: boolean;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  /** For the dots of the other pages, in place of being smaller and paler. */
  restingStyle?: StyleProp<ViewStyle>;
}

/** Nothing for a single page. */
export const PageDots = ({
  count,
  index,
  showsSingle = false,
  style,
  dotStyle,
  restingStyle = styles.resting,
}: PageDotsProps) =>
  (count > 1 || showsSingle) && (
    <View style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, place) => (
        <View key={place} style={[styles.dot, dotStyle, place !== index && restingStyle]} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: unit2x(3) },
  dot: { width: unit2x(6), height: unit2x(6), borderRadius: unit2x(3), backgroundColor: color.black3 },
  resting: { opacity: 0.4, transform: [{ scale: 0.7 }] },
});
