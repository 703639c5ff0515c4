/*
 * Shows four folder names in a list whose rows can be dragged by a handle. The order lives in one
 * state array: the list draws from it, `onDragEnd` replaces it, and the header joins it into a
 * line of text, so a finished drag becomes visible as words too.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DragHandle, SortableList } from '@/components/SortableList';
import { bg, c, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const title = '순서 바꾸기';

export function Content() {
  // A name is also its row's key, so two equal names would clash.
  const [folders, setFolders] = useState(['립', '쿠션', '선크림', '향수']);
  return (
    <SortableList
      data={folders}
      keyExtractor={(name) => name}
      onDragEnd={setFolders}
      rowGap={unit2x(8)}
      contentContainerStyle={styles.list}
      ListHeaderComponent={<Text style={[font.baseR24, c.gray_400]}>{folders.join(', ')}</Text>}
      renderItem={({ item }) => (
        <View style={[styles.row, bg.gray_50]}>
          <Text style={[font.baseR28, c.black3]}>{item}</Text>
          <DragHandle label={`${item} 옮기기`}>
            <Image source={images.ic_24_folder_move} style={styles.handle} />
          </DragHandle>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: unit2x(15), gap: unit2x(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: unit2x(12),
    borderRadius: unit2x(12),
  },
  handle: { width: unit2x(24), height: unit2x(24) },
});
