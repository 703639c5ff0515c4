/*
 * Shows the theme's images as a searchable grid. The typed words filter the names on each render,
 * and FlatList draws the matches three to a row with the selectable name under each picture.
 */
import { useState } from 'react';
import { FlatList, Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { bg, c, color, font, unit2x } from '@/theme';
import { images, type ImageName } from '@/theme/images';

export const title = '그림';

/**
 * Object.keys returns string[], so the cast restores the union that indexing images needs. The
 * count in the placeholder comes from this full list, not from the matches.
 */
const names = Object.keys(images) as ImageName[];
/**
 * Picks the darker backdrop for names that contain one of these parts, in exactly this case.
 * Without a g flag, test carries no position over from one name to the next.
 */
const onDark = /_dark|_dard|white|light_/;

export function Content() {
  const [words, setWords] = useState('');
  // Blank input trims to an empty string, which each name includes, so the whole set is shown.
  // Typing " Arrow " finds icon_forward_arrow.
  const found = names.filter((name) => name.toLowerCase().includes(words.trim().toLowerCase()));
  return (
    <>
      <TextInput
        aria-label="그림 이름"
        placeholder={`${names.length}개의 이름에서 찾기`}
        placeholderTextColor={color.placeholderDefaultColor}
        value={words}
        onChangeText={setWords}
        style={[font.baseR28, c.black3, bg.gray_10, styles.search]}
      />
      <FlatList
        data={found}
        numColumns={3}
        keyExtractor={(name) => name}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <View style={styles.cell}>
            <View style={[styles.box, onDark.test(item) ? bg.gray_700 : bg.gray_10]}>
              <Image source={images[item]} resizeMode="contain" style={styles.picture} />
            </View>
            <Text selectable style={[font.numberR24, c.gray_700, styles.name]}>
              {item}
            </Text>
          </View>
        )}
      />
    </>
  );
}

/**
 * Three cells of 114 plus side paddings of 9 add up to 360 units, so widening a cell affects the
 * fit of the row. The list's 9 and the cell's 6 together match the search field's margin of 15,
 * which lines up their left edges.
 */
const styles = StyleSheet.create({
  search: {
    flexShrink: 0,
    height: unit2x(44),
    marginHorizontal: unit2x(15),
    marginBottom: unit2x(8),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(12),
  },
  list: { paddingHorizontal: unit2x(9), paddingBottom: unit2x(60) },
  cell: { width: unit2x(114), padding: unit2x(6) },
  box: { height: unit2x(88), borderRadius: unit2x(12), alignItems: 'center', justifyContent: 'center' },
  picture: { maxWidth: '86%', maxHeight: '86%' },
  name: { marginTop: unit2x(4), fontSize: unit2x(10) },
});
