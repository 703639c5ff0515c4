/*
 * Provides the pieces the vote forms are built from: text choices, the note, the tabs and the pair
 * of photo tiles. The values stay with the form; each piece receives them and reports changes
 * through callbacks. Photos are changed by update functions instead of finished lists, because
 * choosing one takes time and the form may change meanwhile.
 */
import type { Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { openImgPicker } from '@/api/media';
import { CachedImage } from '@/components/Pictures';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { onChangeWithLineLimit } from '@/store/utils/navigation';
import { bottomSpace, c, color, font, layout, line2x, unit2x, windowH } from '@/theme';
import { images } from '@/theme/images';
import { FeedTextInput } from '../forms/form';
import { RemoveButton, RemoveMark } from '../parts';

/**
 * Index 2 gives "C". Beyond the four letters it falls back to "A", so a placeholder never shows
 * "undefined".
 */
export const letterOf = (index: number) => 'ABCD'[index] ?? 'A';

interface VoteItemProps {
  index: number;
  text: string;
  onChange: (text: string) => void;
  onRemove: () => void;
  /**
   * Called when the input gets the focus, which for an added choice happens as soon as it appears.
   */
  scrollToEnd: () => void;
}

/** A choice of up to three lines. Those after the first two were added, so they take the focus and can go again. */
export function VoteItem({ index, text, onChange, onRemove, scrollToEnd }: VoteItemProps) {
  // Indexes 0 and 1 are the two choices a vote can't do without; from index 2 on, a choice can be
  // removed.
  const isAdded = index >= 2;
  return (
    <View style={styles.item}>
      <FeedTextInput
        multiline
        autoFocus={isAdded}
        value={text}
        maxLength={30}
        placeholder={`${letterOf(index)}. ${t('feedInput/vote/descPlaceholder')}`}
        onChangeText={onChangeWithLineLimit(onChange, 3)}
        onFocus={scrollToEnd}
        style={[styles.itemInput, { height: unit2x(20 + 20 * text.split('\n').length) }]}
      />
      {isAdded && (
        <RemoveButton name={letterOf(index)} icon={images.icon_remove_black} size={24} onPress={onRemove} />
      )}
    </View>
  );
}

type NoteProps = {
  ref?: Ref<TextInput>;
  description: string;
  /**
   * Selects the placeholder by number: 0, the default, reads the key feedInput/placeholder/0.
   */
  placeholderType?: number;
  onChangeText: (text: string) => void;
};

/**
 * The ref and onChangeText travel in the remaining properties. Those are spread first, so the
 * settings after them win.
 */
export const AdditionalNote = ({ description, placeholderType = 0, ...props }: NoteProps) => (
  <FeedTextInput
    {...props}
    multiline
    value={description}
    placeholder={t(`feedInput/placeholder/${placeholderType}`)}
    style={[styles.note, description !== '' && styles.filledNote]}
  />
);

/**
 * Tab is a type parameter, so the callback gets the same narrow type as the list and the caller
 * needs no cast.
 */
interface TabProps<Tab> {
  tabs: readonly Tab[];
  selectedTab: Tab;
  onClickTab: (tab: Tab) => void;
}

/**
 * A tab's value is also its key and the end of its text key, so values must be unique and each
 * needs a text under feedInput/versus.
 */
export const FeedVoteTab = <Tab extends string>({ tabs, selectedTab, onClickTab }: TabProps<Tab>) => (
  <View role="tablist" style={styles.tabs}>
    {tabs.map((tab) => (
      <Pressable
        key={tab}
        role="tab"
        aria-selected={tab === selectedTab}
        onPress={() => onClickTab(tab)}
        style={[styles.tab, tab === selectedTab && styles.selectedTab]}
      >
        <Text style={[font.baseB26, tab === selectedTab ? c.gray_800 : c.white]}>
          {t(`feedInput/versus/${tab}`)}
        </Text>
      </Pressable>
    ))}
  </View>
);

/** A photo, once chosen, and the label under which people vote for it. */
export type VersusPhoto = { path: string; desc: string };

interface VersusPhotoProps {
  versusPhoto: VersusPhoto[];
  /**
   * Takes an update function, which fits a React state setter. A finished list could overwrite
   * what was typed since it was read.
   */
  setVersusPhoto: (update: (old: VersusPhoto[]) => VersusPhoto[]) => void;
}

/**
 * Returns an update function for one place and copies only that entry. With place 1 and { path: ''
 * }, the second photo goes but its label stays, and the first entry remains the same object. A
 * place outside the list changes nothing.
 */
export const changePhoto = (place: number, change: Partial<VersusPhoto>) => (old: VersusPhoto[]) =>
  old.map((photo, index) => (index === place ? { ...photo, ...change } : photo));

const showDefaultVoteImage = () => (
  <>
    <Image source={images.ic_24_photo} style={styles.photoIcon} />
    <Text style={styles.tileText}>{t('rozozaReview/inputPageUploadPictureTitle')}</Text>
  </>
);

/**
 * Fills the tile, whose hidden overflow cuts the photo to the rounded corners.
 */
const VersusSelectedImg = ({ path }: { path: string }) => (
  <CachedImage source={{ uri: path }} style={StyleSheet.absoluteFill} />
);

/**
 * Tiles are keyed by position, as the two places are fixed and only their contents change.
 * Pressing a tile opens the picker whether or not it already has a photo, so a photo can be
 * replaced without removing it first.
 */
export function FeedVersusPhoto({ versusPhoto, setVersusPhoto }: VersusPhotoProps) {
  const openPicker = useSingleRunCallback(async (index: number) => {
    const path = await openImgPicker({ cropping: true });
    // Without a path the earlier photo stays. The update applies to the list as it is now, so a
    // label typed while the picker was open is kept.
    if (path) setVersusPhoto(changePhoto(index, { path }));
  });
  // Asks before removing. Only the path is emptied, so the label is still there for the next
  // photo.
  const onRemoveImg = (index: number) =>
    selectionAlert(t('feed/remove/alert'), '', t('cancel'), t('ok'), () =>
      setVersusPhoto(changePhoto(index, { path: '' })),
    );

  // The remove mark is a sibling of the pressable tile, not its child, so removing a photo doesn't
  // also open the picker.
  return (
    <View style={styles.tiles}>
      {versusPhoto.map(({ path }, index) => {
        // Counts from 1 for people: index 0 is photo 1. The tile and its remove mark share the
        // name.
        const name = t('feed/photoNumber', index + 1);
        return (
          <View key={index}>
            <Pressable
              role="button"
              aria-label={name}
              onPress={() => void openPicker(index)}
              style={styles.tile}
            >
              {path ? <VersusSelectedImg path={path} /> : showDefaultVoteImage()}
            </Pressable>
            {!!path && (
              <RemoveMark
                name={name}
                icon={images.feed_remove_white13}
                style={styles.remove}
                onPress={() => onRemoveImg(index)}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * Exported so that the forms can put the same ground behind these pieces.
 */
export const VOTE_GROUND = '#d3dfed';

/**
 * The padding of itemInput, 10 above and below, and its line of 20 belong to the height computed
 * in VoteItem: two lines give 20 + 20 * 2 = 60. The note's greatest height is chosen once, when
 * the module loads: 220 for a window lower than 800, else 290.
 */
const styles = StyleSheet.create({
  item: { width: unit2x(260), flexDirection: 'row', alignItems: 'center', gap: unit2x(11) },
  itemInput: {
    ...font.baseR28,
    ...line2x(20),
    flex: 1,
    paddingHorizontal: unit2x(16),
    paddingVertical: unit2x(10),
    borderRadius: unit2x(20),
    backgroundColor: color.white,
  },
  note: {
    ...font.baseB32,
    ...line2x(22),
    maxHeight: unit2x(windowH() < 800 ? 220 : 290),
    marginHorizontal: unit2x(30),
    textAlign: 'center',
  },
  filledNote: { minHeight: unit2x(110) },
  tabs: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(10),
    paddingTop: unit2x(10),
    paddingBottom: unit2x(10) + bottomSpace,
    backgroundColor: color.gray_800,
  },
  tab: {
    ...layout.center,
    width: unit2x(100),
    height: unit2x(32),
    borderRadius: unit2x(16),
    borderWidth: 1,
    borderColor: color.gray_400,
  },
  selectedTab: { borderColor: color.white, backgroundColor: color.white },
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: unit2x(12) },
  tile: {
    ...layout.center,
    gap: unit2x(6),
    width: unit2x(110),
    height: unit2x(110),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  photoIcon: { width: unit2x(24), height: unit2x(24), opacity: 0.4 },
  tileText: { ...font.baseR24, color: color.gray_400 },
  remove: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: unit2x(7),
    borderTopLeftRadius: unit2x(6),
    borderBottomRightRadius: unit2x(10),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
