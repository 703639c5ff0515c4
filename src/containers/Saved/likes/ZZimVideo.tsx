/*
 * Shows the saved videos as cards in two columns, which open a video or, in edit mode, can be
 * ticked and removed. It uses the same `useLikedList` as the brands and creators, but hides
 * removed cards on its own side without waiting for the answer.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { SavedVideoRow } from '@/api/endpoints/likes';
import { logEvent } from '@/api/logging/analytics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { layout, unit2x, vh } from '@/theme';
import type { Editing } from '../lists/editing';
import { ImageLabel } from '../lists/ImageLabel';
import { ZZimVideoLoader } from '../lists/loaders';
import { SavedList } from '../lists/SavedList';
import { Tickable } from '../lists/Tickable';
import { ZZimEditButton } from '../lists/ZZimEditButton';
import { ZZimListHeader } from '../lists/ZZimListHeader';
import { videos } from './kinds';
import { useLikedList } from './useLikedList';
import { VideoParts } from './VideoParts';

export function ZZimVideo(editing: Editing) {
  // `isDeleting` is not taken from the hook, since the cards vanish at once and no cover is drawn
  // over them.
  const { list, keyOf, selection, header, bar } = useLikedList(videos, editing);
  const { editMode } = editing;

  // Deleted cards go at once. A new reading has rows of its own, so one that was refused comes back.
  const [gone, setGone] = useState<SavedVideoRow[]>([]);
  // Notes the ticked rows first and then starts the removal. With 2 of 30 rows ticked, 28 are
  // drawn while `list.data` still holds all 30.
  function remove() {
    setGone(list.data?.filter(selection.isChecked) ?? []);
    bar.onClickUnLikeButton();
  }

  const open = useDebouncedPress(({ C01: memId, C02: movId }: SavedVideoRow) => {
    navigation.push('VideoDetail', { item: { memId, movId } });
    // The two numbers are joined as text, not added: 12 and 345 are logged as 12345.
    logEvent('Save_click_video', { mov_id: `${memId}${movId}`, place: 'scrap' });
  });

  // Until the first reading `data` is passed on as undefined, not as an empty array, so the list
  // can tell waiting from empty.
  return (
    <View style={layout.flex}>
      <SavedList
        list={{
          ...list,
          data: list.data && gone.length > 0 ? list.data.filter((row) => !gone.includes(row)) : list.data,
        }}
        columns={2}
        keyOf={keyOf}
        editMode={editMode}
        topButtonAfter={vh(100)}
        skeleton={<ZZimVideoLoader />}
        header={<ZZimListHeader {...header} />}
        empty={<ImageLabel desc={t('save/recent/carousel/video/empty/desc')} />}
        renderRow={(row) => (
          <Tickable
            editMode={editMode}
            isChecked={selection.isChecked(row)}
            name={row.C03}
            onToggle={() => selection.toggle(row)}
          >
            <Pressable role="link" onPress={() => open(row)} style={styles.card}>
              <VideoParts item={row} />
            </Pressable>
          </Tickable>
        )}
      />
      {editMode && <ZZimEditButton {...bar} onClickUnLikeButton={remove} />}
    </View>
  );
}

/**
 * As wide as the thumbnail in `VideoParts`, so the words wrap beneath the picture.
 */
const styles = StyleSheet.create({ card: { width: unit2x(156), gap: unit2x(5), marginBottom: unit2x(40) } });
