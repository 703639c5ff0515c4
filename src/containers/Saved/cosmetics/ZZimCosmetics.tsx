/*
 * Shows a person's saved cosmetics by folder, for the owner and for visitors. ZZimCosmetics loads
 * the folders, settles which one is shown and draws the folder strip. FolderContents then lists
 * that folder's products and, in edit mode, lets them be ticked, moved or removed. Edit mode
 * belongs to the parent, the chosen folder to ZZimCosmetics, and the ticks and requests to
 * useFolderContents.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { LoadingCover } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import type { Cosmetics } from '@/entities/cosmetic/record';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import { useAddFolder } from '../folders/edit';
import { DEFAULT_FOLDER, defaultFolder, foldersKey, ownFolders, type Folder } from '../folders/folder';
import type { Editing } from '../lists/editing';
import { ImageLabel } from '../lists/ImageLabel';
import { NothingYet } from '../lists/NothingYet';
import { SavedList } from '../lists/SavedList';
import { Tickable } from '../lists/Tickable';
import { ZZimListHeader } from '../lists/ZZimListHeader';
import { ZZimCosmeticButton, ZZimFolderButton } from './bars';
import { CosmeticsSavedCard } from './CosmeticsSavedCard';
import { FolderListMenuModal } from './FolderListMenuModal';
import { keyOfSaved, openCosmetic } from './open';
import { useFolderContents } from './useFolderContents';

/**
 * Whose cosmetics are shown. isNotMyQiv marks a visit to someone else: it changes the header and
 * the empty view, and adds the id and name to the event.
 */
export interface Owner {
  userId: number;
  userName?: string;
  isNotMyQiv?: boolean;
}

/**
 * isInHub stands for the tab inside the pouch: the picture areas are 156 high instead of 130, and
 * openCosmetic is given a source name.
 */
type ZZimCosmeticsProps = Owner & Editing & { isInHub?: boolean };

/** The event names the default folder in Korean, whatever the screen calls it. */
const secureFolderName = (name: string, folder: number) => (folder === DEFAULT_FOLDER ? '기본 폴더' : name);

/**
 * Works on one folder for its whole life, since the parent gives it a new key when the folder
 * changes.
 */
function FolderContents({
  userId,
  userName,
  isNotMyQiv = false,
  isInHub,
  shown,
  folders,
  isRead,
  ...editing
}: ZZimCosmeticsProps & { shown: Folder; folders: Folder[]; isRead: boolean }) {
  // The number of the shown folder decides what is loaded. The picker returned here is the handle
  // of the folder sheet below.
  const { list, selection, picker, isBusy, ...actions } = useFolderContents(userId, shown.folder, editing);
  const addFolder = useAddFolder(ownFolders(folders).length);
  const { editMode, setEditMode } = editing;

  // An effect event, so it reads the names and counts of the moment without making the effect run
  // again when they change.
  const log = useEffectEvent(() =>
    logEvent('Save_wish_cosmetics_detail', {
      type: isNotMyQiv ? 'yourwish' : 'mywish',
      folder_name: secureFolderName(shown.name, shown.folder),
      folder_count: folders.length,
      cosmetics_count: shown.count,
      order_id: isNotMyQiv ? userId : null,
      other_name: isNotMyQiv ? userName : null,
    }),
  );
  // Runs after mounting and when isRead changes, so one visit to a folder is reported once.
  // Switching folders mounts this component anew and reports the new one.
  useEffect(() => {
    if (isRead) log();
  }, [isRead]);

  const onCosmeticPress = (row: Cosmetics) =>
    openCosmetic(row, isInHub ? 'ZZimCosmetics' : undefined, { place: 'zzim' });
  // The handle is null until the sheet is mounted, hence the optional call.
  const handleCloseFolderListModal = () => picker.current?.close();

  const desc = t('save/folder/empty/desc');
  return (
    <View style={layout.flex}>
      <SavedList
        list={list}
        columns={2}
        editMode={editMode}
        keyOf={keyOfSaved}
        header={
          <ZZimListHeader
            listCount={shown.count}
            editMode={editMode}
            isYourZZim={isNotMyQiv}
            onClickEdit={() => setEditMode(true)}
          />
        }
        empty={isNotMyQiv ? <ImageLabel desc={desc} /> : <NothingYet of="cosmetic" desc={desc} />}
        renderRow={(row, index) => (
          <Tickable
            editMode={editMode}
            isChecked={selection.isChecked(row)}
            name={`${row.name} ${row.option?.name ?? ''}`}
            onToggle={() => selection.toggle(row)}
          >
            <CosmeticsSavedCard
              cosmetics={row}
              index={index}
              width={156}
              height={isInHub ? 156 : 130}
              onPress={() => onCosmeticPress(row)}
            />
          </Tickable>
        )}
      />
      {editMode && (
        <ZZimCosmeticButton
          isActiveButton={selection.selected.length > 0}
          onClickMoveFolder={() => picker.current?.open()}
          onClickDeleteCosmetics={actions.onClickUnLikeButton}
        />
      )}
      <FolderListMenuModal
        ref={picker}
        folderList={folders}
        onClickMoveFolder={actions.handleClickSelectedItemMoveFolder}
        onClickAddFolder={() => {
          handleCloseFolderListModal();
          addFolder();
        }}
      />
      {isBusy && <LoadingCover />}
    </View>
  );
}

/** A person's saved cosmetics, one folder at a time. */
export function ZZimCosmetics(props: ZZimCosmeticsProps) {
  // Holds a folder number rather than the folder itself, so a reload with new names or counts is
  // picked up by the lookup below.
  const [chosen, choose] = useState(DEFAULT_FOLDER);
  const {
    data: folders,
    hasFailed,
    retry,
  } = useLoad(() => needed(graphqlApi.listGoodsLikeFolder(props.userId)), true, foldersKey(props.userId));
  // What an earlier visit knew shows at once, but may be out of date: it is not reported.
  const [known] = useState(folders);
  // Waits just while there are no folders at all; a failed reload with folders already at hand
  // keeps them on screen. It has to stay below the hooks, which must run on every render.
  if (!folders) return <Waiting error={hasFailed} onRetry={retry} />;

  // The chosen folder may have been deleted since.
  const numbered = (wanted: number) => folders.find(({ folder }) => folder === wanted);
  // If folder 7 was chosen and is gone, the list's default folder is used, and if the list lacks
  // that too, a built one. The shown folder is therefore never undefined.
  const shown = numbered(chosen) ?? numbered(DEFAULT_FOLDER) ?? defaultFolder();
  // The key discards the old folder's ticks and list on a switch, while edit mode lives above and
  // stays on. isRead compares by identity: folders that were there at the first render count as
  // unread until a load brings a different object.
  return (
    <>
      <ZZimFolderButton folderList={folders} selectFolder={shown.folder} onClickFolder={choose} />
      <FolderContents
        key={shown.folder}
        {...props}
        shown={shown}
        folders={folders}
        isRead={folders !== known}
      />
    </>
  );
}
