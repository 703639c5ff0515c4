/*
 * Lets the user choose photos and a video from one album, with a large preview above the grid.
 * Each tap goes through tapAsset, which returns either the next selection or the key of a message
 * to show. The selection stays local until the button in the header hands it to onClickNext in its
 * final order. A black cover over the body hides the change of album: it fades away after mounting
 * and comes back before the parent is told of another album.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SlideAnimator } from '@/components/Animation/animators';
import { BackButton, HeaderBar } from '@/components/Header';
import { Waiting } from '@/components/Page';
import { AlbumSelector } from '@/components/PhotoAlbums/AlbumSelector';
import {
  isVideoAsset,
  useReviewImages,
  type LibraryAsset,
  type PhotoAlbum,
} from '@/components/PhotoAlbums/library';
import { RecyclingList } from '@/components/RecyclingList';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { yieldFor } from '@/store/utils/wait';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { AssetCell, ReviewImageViewer } from './cells';
import { photosOf, resultOf, tapAsset, toSelection } from './selection';

/**
 * Both set the opacity of the black cover, not of the content, so fading in means going to 0 and
 * fading out means going to 1.
 */
const fadeInFullScreen = () => withTiming(0, { duration: 600 });
const fadeOutFullScreen = () => withTiming(1, { duration: 200 });

interface ImageSelectorProps {
  album: PhotoAlbum;
  uploadFiles: LibraryAsset[];
  onChangeAlbum: (album: PhotoAlbum) => void;
  onClickNext: (assets: LibraryAsset[]) => void;
  onClickBack: () => void;
}

/** One album's grid. It is made anew for another album, and starts from the confirmed list again. */
export function ImageSelector({
  album,
  uploadFiles,
  onChangeAlbum,
  onClickNext,
  onClickBack,
}: ImageSelectorProps) {
  const photos = useReviewImages(album);
  const [selection, setSelection] = useState(() => toSelection(uploadFiles));
  const [showsAlbums, setShowsAlbums] = useState(false);
  // Kept in a ref because tap must see the latest value at once, and nothing drawn depends on it.
  const lastTap = useRef({ uri: '', at: 0 });
  // Starts fully black, the state in which the previous album's cover ended, so the switch shows
  // no flash between the two.
  const cover = useSharedValue(1);
  const covered = useAnimatedStyle(() => ({ opacity: cover.get() }));
  const confirm = useDebouncedPress(() => onClickNext(resultOf(selection)), debounceDefaultTime());
  // The button is disabled while nothing is chosen, so onClickNext gets at least one asset.
  const canNext = selection.chosen.length > 0;
  // Numbers on the cells count photos only: with a photo, a video and a photo chosen in that
  // order, the second photo shows 2. A photo that isn't chosen is found at -1, which becomes 0 and
  // then undefined, so it has no number.
  const chosenPhotos = photosOf(selection.chosen);

  useEffect(() => {
    cover.set(fadeInFullScreen());
  }, [cover]);

  function tap(asset: LibraryAsset, at: number) {
    // A double tap would choose and take out again; a quick finger on its way to the next cell is welcome.
    if (lastTap.current.uri === asset.uri && at - lastTap.current.at < debounceDefaultTime()) return;
    // Set only for taps that count. An ignored tap doesn't extend the pause, so the same cell
    // answers again once the time since the last counted tap has passed.
    lastTap.current = { uri: asset.uri, at };
    // A string is the text key of a refusal, for example too many photos; the selection then stays
    // as it was.
    const next = tapAsset(selection, asset);
    if (typeof next === 'string') oneButtonAlert(t(next), '', t('confirm'));
    else setSelection(next);
  }

  async function chooseAlbum(next: PhotoAlbum) {
    setShowsAlbums(false);
    // The current album must not go further: the parent's key would stay the same, nothing would
    // be mounted anew, and the cover would remain black.
    if (next.groupName === album.groupName) return;
    cover.set(fadeOutFullScreen());
    // Matches the 200 ms of fadeOutFullScreen, so the grid is replaced only when the cover is
    // meant to be opaque. Change both together.
    await yieldFor(200);
    onChangeAlbum(next);
  }

  return (
    <View style={styles.screen}>
      <HeaderBar
        containerStyle={styles.header}
        leftComponent={<BackButton onClick={onClickBack} />}
        centerComponent={
          <Pressable
            role="button"
            aria-expanded={showsAlbums}
            onPress={() => setShowsAlbums(!showsAlbums)}
            style={layout.flexRow}
          >
            <Text numberOfLines={1} style={[font.baseB32, c.black3]}>
              {album.displayName}
            </Text>
            <Image source={images.ic_8_triangle_bk} style={[styles.triangle, showsAlbums && styles.turned]} />
          </Pressable>
        }
        rightComponent={
          <Pressable role="button" disabled={!canNext} hitSlop={layout.hitSlop} onPress={() => confirm()}>
            <Text style={[font.baseM30, canNext ? c.primary_skyblue : c.gray_400]}>{t('completed')}</Text>
          </Pressable>
        }
      />
      <View style={styles.body}>
        <ReviewImageViewer photo={selection.previewed ?? photos.data?.[0]} />
        {photos.data ? (
          <RecyclingList
            pages={photos}
            data={photos.data}
            extraData={selection}
            numColumns={3}
            keyExtractor={({ uri }) => uri}
            getItemType={(asset) => (isVideoAsset(asset) ? 'video' : 'photo')}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.grid}
            ListEmptyComponent={<Text style={styles.empty}>{t('reviewInput/noPhotos')}</Text>}
            renderItem={({ item }) => (
              <AssetCell
                asset={item}
                index={chosenPhotos.findIndex(({ uri }) => uri === item.uri) + 1 || undefined}
                isSelectVideo={isVideoAsset(item) && selection.chosen.some(({ uri }) => uri === item.uri)}
                onPress={() => tap(item, Date.now())}
              />
            )}
          />
        ) : (
          <Waiting error={photos.hasFailed} onRetry={photos.retry} />
        )}
        <Animated.View style={[styles.cover, covered]} />
        {showsAlbums && (
          <SlideAnimator isVisible initialPlay fromTop style={styles.albums}>
            <AlbumSelector onSelect={chooseAlbum} />
          </SlideAnimator>
        )}
      </View>
    </View>
  );
}

/**
 * The cover stays mounted at opacity 0, so it lets touches through; otherwise it would block the
 * grid for good. The album list is drawn after it and lies on top.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  header: { paddingHorizontal: unit2x(14) },
  triangle: { width: unit2x(8), height: unit2x(8), marginLeft: unit2x(4) },
  turned: { transform: [{ rotate: '180deg' }] },
  body: { flex: 1, overflow: 'hidden' },
  grid: { paddingHorizontal: unit2x(3), paddingTop: unit2x(8), paddingBottom: unit2x(42) },
  empty: { ...font.baseR28, marginTop: unit2x(80), color: color.gray_400, textAlign: 'center' },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: color.black },
  albums: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
});
