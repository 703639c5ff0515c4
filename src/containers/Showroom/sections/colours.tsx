/*
 * Draws a swatch for each colour of the theme, with its name and value. It walks the keys of
 * `color`, so a colour added to the theme shows up without a change here. Spaces are taken out of
 * the value to help it fit its single line: `rgba(0, 0, 0, 0.5)` reads `rgba(0,0,0,0.5)`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Page } from '@/components/Shelf';
import { c, color, font, unit2x, type ColorName } from '@/theme';

export const title = '색';

export const Content = () => (
  <Page>
    <View style={styles.grid}>
      {(Object.keys(color) as ColorName[]).map((name) => (
        <View key={name} style={styles.cell}>
          <View style={[styles.swatch, { backgroundColor: color[name] }]} />
          <Text numberOfLines={1} style={[font.numberM24, c.black3]}>
            {name}
          </Text>
          <Text numberOfLines={1} style={[font.numberR24, c.gray_400]}>
            {color[name].replaceAll(' ', '')}
          </Text>
        </View>
      ))}
    </View>
  </Page>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(12) },
  cell: { width: unit2x(102), marginBottom: unit2x(6) },
  swatch: {
    height: unit2x(56),
    borderRadius: unit2x(12),
    borderWidth: 1,
    borderColor: color.alpha_5,
    marginBottom: unit2x(6),
  },
});
