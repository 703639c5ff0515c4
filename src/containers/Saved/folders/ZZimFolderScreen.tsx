/*
 * Shows a person's own folders in a list where they can be added, renamed, deleted and dragged
 * into another order. Data and changes come from `useFolderList`: a drag only alters the order on
 * the screen, and the header button then sends it. Adding and renaming lead to screens of their
 * own, which are handed the present number of folders because they log it and, for a new one,
 * compare against it.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import { DragHandle, SortableList } from '@/components/SortableList';
import { EditPageHeader } from '@/entities/person/editors/EditPageHeader';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, getHitslop, layout, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import { ImageLabel } from '../lists/ImageLabel';
import { useAddFolder } from './edit';
import type { Folder } from './folder';
import { useFolderList } from './useFolderList';

/**
 * The row itself takes no press. Deleting, renaming and dragging each have an area of their own,
 * and the labels for deleting and dragging carry the folder's name so that a screen reader can
 * tell the rows apart.
 */
const FolderRow = ({
  name,
  onDelete,
  onRename,
}: {
  name: string;
  onDelete: () => void;
  onRename: () => void;
}) => (
  <View style={styles.row}>
    <Pressable
      role="button"
      aria-label={t('folder/delete', name)}
      hitSlop={getHitslop(20, 10, 20, 10)}
      onPress={onDelete}
    >
      <Image source={images.ic_20_delete_active} style={styles.delete} />
    </Pressable>
    <View style={styles.box}>
      <Pressable role="button" onPress={onRename} style={styles.rename}>
        <Text style={styles.name}>{name}</Text>
      </Pressable>
    </View>
    <DragHandle label={t('folder/move', name)} style={styles.handle}>
      <Image source={images.ic_24_folder_move} style={styles.grip} />
    </DragHandle>
  </View>
);

export default function ZZimFolder() {
  const navigation = useNavigation();
  const { folders, ...list } = useFolderList();
  // Counts as 0 until the folders are read; from then on it is the number without the default
  // folder.
  const count = folders?.length ?? 0;
  // Decides between the form and the notice about the limit: with 28 folders the form opens, with
  // 29 the notice does.
  const addFolder = useAddFolder(count);
  // The name goes along as the form's starting text, and the number only for the log.
  const rename = useDebouncedPress(({ folder, name }: Folder) =>
    navigation.navigate('EditFolderName', { folder, name, folders: count }),
  );

  // `folders` left undefined means not read yet and shows the waiting view with its retry. An
  // empty array is a finished reading: it still draws the list, with the add button above the
  // message. The loading window lies over either of them while a change is being sent.
  return (
    <View style={layout.safeArea}>
      <EditPageHeader
        navigation={navigation}
        title="folderList/title"
        showButton
        editable={list.isReordered}
        onClick={list.onClickSortedFolder}
      />
      {folders ? (
        <SortableList
          data={folders}
          keyExtractor={({ folder }) => String(folder)}
          renderItem={({ item }) => (
            <FolderRow
              name={item.name}
              onDelete={() => list.handleClickDeleteFolder(item)}
              onRename={() => rename(item)}
            />
          )}
          onDragEnd={list.handleDragEnd}
          rowGap={unit2x(10)}
          contentContainerStyle={styles.content}
          ListHeaderComponent={
            <Pressable role="button" onPress={addFolder} style={styles.add}>
              <Text style={styles.addLabel}>{t('addFolder')}</Text>
            </Pressable>
          }
          ListEmptyComponent={
            <View style={styles.empty}>
              <ImageLabel desc={t('emptyFolderList')} />
            </View>
          }
        />
      ) : (
        <Waiting error={list.hasFailed} onRetry={list.retry} />
      )}
      {list.isBusy && <LoadingWindow />}
    </View>
  );
}

/**
 * The name box and the drag handle share a height of 44, so the centred grip lines up with the
 * name beside it.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: unit2x(12), paddingBottom: getBottomSpaceForIPhoneX(20) },
  add: {
    ...layout.center,
    height: unit2x(36),
    marginTop: unit2x(20),
    marginBottom: unit2x(7),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_50,
  },
  addLabel: { ...font.baseM28, color: color.gray_800 },
  empty: { height: vh(60) },
  row: { ...layout.flexRow, gap: unit2x(12), backgroundColor: color.white },
  delete: { width: unit2x(20), height: unit2x(20) },
  box: { flex: 1, height: unit2x(44), borderRadius: unit2x(5), borderWidth: 1, borderColor: color.gray_100 },
  // A finger that misses the handle renames nothing.
  rename: { flex: 1, justifyContent: 'center', paddingLeft: unit2x(14), marginRight: unit2x(20) },
  name: { ...font.baseR28, color: color.gray_800 },
  handle: { justifyContent: 'center', height: unit2x(44) },
  grip: { width: unit2x(24), height: unit2x(24) },
});
