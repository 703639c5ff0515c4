/*
 * Draws two kinds of small rounded pills: a lone outlined button and a row of tabs of which one
 * can be chosen. Neither keeps state: the caller passes the selected index and hears of a press
 * through a callback. Both build on one shared style object, to which each adds its own height and
 * padding.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { bg, c, color, font, getHitslop, layout, unit2x } from '@/theme';

const hitSlop = getHitslop(10, 10, 10, 10);

/** A small side way, in a header or beside a status. */
export const OutlinePill = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={hitSlop} onPress={onPress} style={styles.outline}>
    <Text style={[font.baseM24, c.gray_800]}>{label}</Text>
  </Pressable>
);

interface FiltersProps {
  /**
   * Each label is also the React key of its pill, so labels must differ. An empty list draws no
   * bar.
   */
  labels: readonly string[];
  /**
   * An index outside the list, such as -1, leaves all pills unchosen.
   */
  selectedIndex: number;
  /**
   * Also runs when the chosen pill is pressed again.
   */
  onSelectIndex: (index: number) => void;
}

/** A bar of pills that narrow the list below it. */
export const Filters = ({ labels, selectedIndex, onSelectIndex }: FiltersProps) =>
  labels.length > 0 && (
    <View role="tablist" style={styles.bar}>
      {labels.map((label, index) => {
        const isChosen = index === selectedIndex;
        return (
          <Pressable
            key={label}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onSelectIndex(index)}
            style={[styles.filter, isChosen && styles.chosen]}
          >
            <Text style={isChosen ? [font.baseB26, c.white] : [font.baseR26, c.gray_800]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );

const pill = { ...layout.center, borderWidth: 1, borderColor: color.gray_150, borderRadius: unit2x(16) };

const styles = StyleSheet.create({
  outline: { ...pill, minWidth: unit2x(66), height: unit2x(28), paddingHorizontal: unit2x(8) },
  bar: {
    ...layout.flexRow,
    ...bg.white,
    gap: unit2x(6),
    padding: unit2x(12),
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  filter: { ...pill, height: unit2x(32), paddingHorizontal: unit2x(14) },
  chosen: { ...bg.gray_850, borderColor: color.gray_850 },
});
