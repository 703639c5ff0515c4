import { Text, type StyleProp, type TextStyle } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { unit2x } from '@/theme';

interface RotatingTextProps {
  texts: readonly string[];
  /** Milliseconds; without it the first text stands still. */
  interval?: number;
  style: StyleProp<TextStyle>;
}

/** One line that shows its texts in turn. */
export const RotatingText = ({ texts, interval, style }: RotatingTextProps) => (
  <Carousel
    vertical
    loop
    data={[...texts]}
    width={unit2x(360)}
    height={unit2x(20)}
    scrollEnabled={false}
    autoplayInterval={interval}
    renderItem={({ item }) => (
      <Text style={[style, { lineHeight: unit2x(20), textAlign: 'center' }]}>{item}</Text>
    )}
  />
);
