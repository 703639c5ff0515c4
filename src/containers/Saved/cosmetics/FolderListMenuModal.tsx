/*
 * Offers the folders in a bottom sheet, so that the selected cosmetics can be moved to one of
 * them, with a button for adding a folder. The sheet is opened and closed by its owner through the
 * ref. The menu itself reports the press and keeps no state.
 */
import type { Ref } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { folderNameOf, type Folder } from '../folders/folder';

interface FolderListMenuProps {
  folderList: Folder[];
  /**
   * Receives the folder's number, not its place in the list. The press does not close the sheet;
   * that is up to the owner.
   */
  onClickMoveFolder: (folder: number) => void;
  onClickAddFolder: () => void;
}

/**
 * The number also serves as the row's key, so it must be unique in the list. A row reads as the
 * name with the count in brackets, as in "Name (3)". An empty list leaves the title and the add
 * button.
 */
const FolderListMenu = ({ folderList, onClickMoveFolder, onClickAddFolder }: FolderListMenuProps) => (
  <View style={styles.menu}>
    <Text role="heading" style={styles.title}>
      {t('selectFolder/title')}
    </Text>
    <Pressable role="button" hitSlop={unit2x(10)} onPress={onClickAddFolder} style={styles.add}>
      <Text style={styles.addLabel}>{t('addFolder')}</Text>
    </Pressable>
    <ScrollView
      nestedScrollEnabled
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.rows}
    >
      {folderList.map((one) => (
        <Pressable
          key={one.folder}
          role="button"
          onPress={() => onClickMoveFolder(one.folder)}
          style={styles.row}
        >
          <Image source={images.emo_100_folder} style={styles.icon} />
          <Text style={styles.name}>
            {folderNameOf(one)} ({one.count})
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  </View>
);

/**
 * The ref is taken out of the props and goes to the sheet, which gives the owner its open and
 * close calls; the rest goes to the menu.
 */
export const FolderListMenuModal = ({ ref, ...menu }: FolderListMenuProps & { ref: Ref<SheetHandle> }) => (
  <BasicModalize ref={ref} aria-label={t('selectFolder/title')} contents={<FolderListMenu {...menu} />} />
);

/**
 * The height limit makes a long list scroll inside the menu. The add button is positioned
 * absolutely, so it takes no room and the title stays centred over the full width.
 */
const styles = StyleSheet.create({
  menu: { maxHeight: unit2x(300), paddingHorizontal: unit2x(12) },
  title: {
    ...font.baseB32,
    ...line2x(22),
    marginBottom: unit2x(21),
    textAlign: 'center',
    color: color.gray_800,
  },
  add: { position: 'absolute', top: unit2x(2), right: unit2x(12) },
  addLabel: { ...font.baseM28, ...line2x(18), color: color.primary_skyblue },
  rows: { gap: unit2x(10), paddingBottom: unit2x(20) },
  row: {
    ...layout.flexRow,
    gap: unit2x(14),
    height: unit2x(44),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(5),
    borderWidth: unit2x(1),
    borderColor: color.gray_100,
  },
  icon: { width: unit2x(16), height: unit2x(16) },
  name: { ...font.baseR28, ...line2x(18), color: color.gray_800 },
});
