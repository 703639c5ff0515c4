/*
 * Shows what is attached to a question and offers ways to add or remove it. With nothing attached
 * it is a bar of icons; otherwise it is a strip of tiles with an add button in front. The lists
 * belong to the form, and changes go back through callbacks. Adding photos passes three steps in
 * order: the album permission, a hint on Android and the album itself.
 */
import { Keyboard, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { checkAlbumPermission, getAlertButtonForOpeningSetting, openImgPicker } from '@/api/media';
import { HeaderIcon } from '@/components/Header';
import { useKeyboardHandler } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { useRedDot } from '@/components/RedDot';
import { keyOfCosmetic } from '@/entities/cosmetic/identity';
import type { SearchItem } from '@/entities/cosmetic/record';
import { showShortToast } from '@/shared/toasts';
import { FEED_CROP_SIZE } from '@/store/constants/app';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { alertWithOK, oneButtonAlert } from '@/store/utils/alerts';
import { isAndroid } from '@/store/utils/platform';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { RemoveMark } from '../parts';

/**
 * How many times the Android hint comes before the album: counts 0 to 4 show it, and from 5 on the
 * album opens directly.
 */
const PICKER_HINTS = 5;

interface SelectPhotoMenuProps {
  photos: string[];
  cosmetics: SearchItem[];
  /** How many more photos there is room for. */
  maxImgLength: number;
  /**
   * Takes an updater instead of a finished list, because the album stays open for a while and the
   * new photos must be added to the list as it is by then.
   */
  setGeneralImages: (update: (photos: string[]) => string[]) => void;
  onClickRemoveImage: (index: number) => void;
  onClickRemoveCosmetic: (item: SearchItem) => void;
  onClickSearchButton: () => void;
  focusTextInput: () => void;
  /** Nothing can be added or removed. */
  isEditMode: boolean;
}

/**
 * Returns the handler behind both add buttons. `openAlbum` is separate from it because the album
 * is opened either directly or from the hint's button.
 */
function useAddPhotos({ maxImgLength, setGeneralImages, focusTextInput }: SelectPhotoMenuProps) {
  const [hints, setHints] = useRedDot('imagePickerAlertCount_feed', 0);

  // Adds a pick whole or not at all. With room for 3, a pick of 4 shows the toast and adds none,
  // since a picker may return more than `maxFiles`. With no room the album does not open and the
  // toast shows at once. A missing result counts as an empty pick and leaves the list as it was.
  const openAlbum = useSingleRunCallback(async () => {
    let picked: { path: string }[] = [];
    if (maxImgLength > 0) {
      picked =
        (await openImgPicker({
          mode: 'album',
          multiple: true,
          cropping: false,
          croppingSize: FEED_CROP_SIZE,
          maxFiles: maxImgLength,
        })) ?? [];
      // Runs once the picker has returned, even when nothing was picked, so that writing can go
      // on.
      focusTextInput();
    }
    if (maxImgLength <= 0 || picked.length > maxImgLength) showShortToast(t('rozozaReview/maxLimitToastMsg'));
    else setGeneralImages((photos) => [...photos, ...picked.map(({ path }) => path)]);
  });

  return useSingleRunCallback(async () => {
    if (!(await checkAlbumPermission())) {
      // Without permission the run ends here, with a button that leads to the settings; the author
      // has to press add again afterwards.
      alertWithOK(t('permission/camera/title'), t('permission/camera/note'), [
        getAlertButtonForOpeningSetting(),
      ]);
    } else if (isAndroid() && hints < PICKER_HINTS) {
      // Counted before the alert appears, so a hint counts whether or not its button is pressed.
      setHints(hints + 1);
      // The album opens from the alert's button and is not awaited, so this run does not wait for
      // it. `openAlbum` has its own single-run wrapper for that reason.
      oneButtonAlert(t('feed/aosPicker/alert'), '', t('ok'), () => void openAlbum());
    } else await openAlbum();
  });
}

/** What is attached to a question: its photos, or without photos its cosmetics. */
export function SelectPhotoMenu(props: SelectPhotoMenuProps) {
  const { photos, cosmetics, onClickRemoveImage, onClickRemoveCosmetic, onClickSearchButton, isEditMode } =
    props;
  const addPhotos = useAddPhotos(props);
  const isKeyboardUp = useKeyboardHandler();
  // Photos win over cosmetics: while there is one photo, no cosmetic gets a tile, even if the form
  // still holds some.
  const hasPhotos = photos.length > 0;

  // Brings both kinds into one shape, so the strip below draws them without knowing which it has.
  // Names of photos count from 1: index 0 becomes number 1.
  const tiles = hasPhotos
    ? photos.map((uri, index) => ({
        key: uri,
        uri,
        name: t('feed/photoNumber', index + 1),
        // Photos go by place, so the index must be that of the current list; the tiles are rebuilt
        // on each render to keep it so.
        remove: () => onClickRemoveImage(index),
      }))
    : cosmetics.map((item) => ({
        // Shades of one cosmetic share its picture.
        key: keyOfCosmetic(item.contents.id),
        uri: makeGoodsDefaultRepImage(item.contents.id.shopId, item.contents.id.goodsNo),
        name: item.contents.name,
        // Passes the very object from `cosmetics`, as the form filters by identity and a copy
        // would remove nothing.
        remove: () => onClickRemoveCosmetic(item),
      }));

  // In edit mode the bar offers no way to add, and holds at most the button that closes the
  // keyboard.
  if (tiles.length === 0) {
    return (
      <View style={[styles.strip, styles.bar]}>
        {!isEditMode && (
          <>
            <HeaderIcon
              source={images.ic_24_photo}
              label={t('feed/modal/photo')}
              onPress={() => void addPhotos()}
            />
            <HeaderIcon
              source={images.icon_search_cosmetics}
              label={t('feedWriter/addCosmetic')}
              onPress={onClickSearchButton}
            />
          </>
        )}
        <View style={layout.flex} />
        {isKeyboardUp && (
          <HeaderIcon
            source={images.icon_close_keyboard}
            label={t('feedWriter/closeKeyboard')}
            onPress={() => Keyboard.dismiss()}
          />
        )}
      </View>
    );
  }

  // The add tile follows the kind on show: beside photos it opens the album, beside cosmetics the
  // search. In edit mode the tiles are there to look at, without add tile or remove marks.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.tiles}
    >
      {!isEditMode && (
        <Pressable
          role="button"
          onPress={hasPhotos ? () => void addPhotos() : onClickSearchButton}
          style={[styles.tile, layout.center]}
        >
          <Text style={styles.add}>{`${t(hasPhotos ? 'photo' : 'searchedProduct')} +`}</Text>
        </Pressable>
      )}
      {tiles.map(({ key, uri, name, remove }) => (
        <View key={key} style={styles.tile}>
          <CachedImage source={{ uri }} style={layout.flex} />
          {!isEditMode && <RemoveMark name={name} onPress={remove} />}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    marginBottom: bottomSpace,
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
  },
  bar: {
    height: unit2x(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(20),
    paddingHorizontal: unit2x(15),
  },
  tiles: { gap: unit2x(10), padding: unit2x(15) },
  tile: {
    width: unit2x(80),
    height: unit2x(80),
    borderRadius: unit2x(8),
    borderWidth: 1,
    borderColor: color.gray_100,
    overflow: 'hidden',
  },
  add: { ...font.baseR26, color: color.gray_400 },
});
