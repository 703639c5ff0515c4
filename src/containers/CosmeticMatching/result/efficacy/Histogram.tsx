import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type DerivedValue,
} from 'react-native-reanimated';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import type { Level } from '../analysis';

interface HistogramItem {
  title: string;
  color: string;
  value: Level;
}

const heights: Record<Level, number> = { high: unit2x(96), middle: unit2x(64), low: unit2x(32) };

const getBoxLabel = (level: Level) => t(`amount/${level}`);

/** How much of each needed efficacy a cosmetic has. The bars rise together. */
export function Histogram({ items, isVisible }: { items: readonly HistogramItem[]; isVisible: boolean }) {
  const ratio = useDerivedValue(() => withTiming(Number(isVisible), { duration: 1000 }));
  return (
    <View style={styles.histogram}>
      {[0, 32, 64, 96].map((top) => (
        <View key={top} style={[styles.line, { top: unit2x(top) }]} />
      ))}
      {items.map((item) => (
        <Bar key={item.title} item={item} ratio={ratio} />
      ))}
    </View>
  );
}

function Bar({ item, ratio }: { item: HistogramItem; ratio: DerivedValue<number> }) {
  const height = heights[item.value];
  const risen = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - ratio.get()) * height }] }));
  return (
    <View style={styles.column}>
      <View style={styles.area}>
        <Animated.View style={[{ height, backgroundColor: item.color }, risen]}>
          <Text style={styles.level}>{getBoxLabel(item.value)}</Text>
        </Animated.View>
      </View>
      <Text style={styles.title}>{item.title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  histogram: { height: unit2x(118), flexDirection: 'row', justifyContent: 'center', columnGap: unit2x(22) },
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: color.gray_90 },
  // More than five efficacies share the row's width.
  column: { width: unit2x(44), flexShrink: 1, alignItems: 'center' },
  area: { alignSelf: 'stretch', height: unit2x(96), justifyContent: 'flex-end', overflow: 'hidden' },
  level: { ...font.baseM24, marginTop: unit2x(7), textAlign: 'center', color: color.black3 },
  title: {
    ...font.baseR24,
    width: unit2x(88),
    lineHeight: unit2x(18),
    marginTop: unit2x(6),
    textAlign: 'center',
    color: color.defaultFontColor,
  },
});
