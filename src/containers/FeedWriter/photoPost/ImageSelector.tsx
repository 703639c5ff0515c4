/*
 * Shows an album as a grid of photos with order numbers, a crop view above it and a choice of
 * ratios below. The selection, the crops and the ratio belong to `cropping`: taps, crop changes
 * and ratio changes go into it, and what it returns is drawn here. The album's pages come from
 * `useReviewImages`, which also drives the waiting and retry view until there is data.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { OpacityAnimator } from '@/components/Animation';
import { Waiting } from '@/components/Page';
import { useReviewImages, type PhotoAlbum } from '@/components/PhotoAlbums/library';
import { CachedImage } from '@/components/Pictures';
import { RecyclingList } from '@/components/RecyclingList';
import type { Size } from '@/platform/photos';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { supportAspectRatios, type LibraryPhoto } from '../imageViewer/crop';
import { CropView, viewHeight } from '../imageViewer/CropView';
import { UnderFade } from './UnderFade';
import type { Cropping } from './useCropping';

/** The photo's place among the chosen ones, from 1; 0 when it isn't chosen. */
const IndexIcon = ({ index }: { index: number }) => (
  <View style={[styles.badge, index > 0 && styles.chosenBadge]}>
    {index > 0 && <Text style={styles.number}>{index}</Text>}
  </View>
);

type CellProps = {
  photo: LibraryPhoto;
  /**
   * Position in the album, from 1, used for the spoken label. It has nothing to do with the order
   * of choosing.
   */
  place: number;
  /**
   * Order among the chosen photos, from 1, or 0 when not chosen. The badge and the checked state
   * both rest on it.
   */
  index: number;
  onPress: (photo: LibraryPhoto) => void;
};

/**
 * The press is debounced, because a quick double tap would otherwise reach `onPress` twice.
 */
const Cell = ({ photo, place, index, onPress }: CellProps) => (
  <Pressable
    role="checkbox"
    aria-checked={index > 0}
    aria-label={t('photoPicker/photo', { place })}
    android_ripple={{ color: color.alpha_15, foreground: true }}
    onPress={useDebouncedPress(() => onPress(photo), debounceDefaultTime())}
    style={styles.cell}
  >
    <CachedImage source={{ uri: photo.uri }} style={layout.flex} />
    <IndexIcon index={index} />
  </Pressable>
);

function RatioItem({
  ratio: { width, height },
  isSelected,
  onPress,
}: {
  /**
   * Used as a proportion, not as a size in pixels.
   */
  ratio: Size;
  isSelected: boolean;
  onPress: () => void;
}) {
  const ink = isSelected ? color.primary_pink : color.defaultFontColor;
  // Scales the longer side to 16 units, so each outline fits the same square: 3:4 is drawn 12 by
  // 16, 4:3 is 16 by 12, and 1:1 fills it.
  const part = unit2x(16) / Math.max(width, height);
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={useDebouncedPress(onPress, debounceDefaultTime())}
      style={styles.ratio}
    >
      <View style={styles.square}>
        <View style={[styles.outline, { width: width * part, height: height * part, borderColor: ink }]} />
      </View>
      <Text style={[font.numberM24, { color: ink }]}>{`${width}:${height}`}</Text>
    </Pressable>
  );
}

interface RatioSelectorProps {
  aspectRatios: readonly Size[];
  selected: Size;
  onChangeAspectRatio: (ratio: Size) => void;
}

/**
 * Ratios are compared by both sides, so an equal object from elsewhere also counts as selected.
 * The key is the width alone, which works while the widths differ, as 1, 3 and 4 do.
 */
const RatioSelector = ({ aspectRatios, selected, onChangeAspectRatio }: RatioSelectorProps) => (
  <View role="radiogroup" style={styles.ratios}>
    {aspectRatios.map((ratio) => (
      <RatioItem
        key={ratio.width}
        ratio={ratio}
        isSelected={ratio.width === selected.width && ratio.height === selected.height}
        onPress={() => onChangeAspectRatio(ratio)}
      />
    ))}
  </View>
);

/** The photos of one album, below the one that is being placed. */
export function ImageSelector({ album, cropping }: { album: PhotoAlbum; cropping: Cropping }) {
  // `data` is undefined until there is something to list, which shows the waiting view; an empty
  // list shows the "no photos" text instead.
  const photos = useReviewImages(album, 'Photos');
  // While no photo is being placed, the album's first one fills the crop area. That doesn't choose
  // it: its badge stays empty until it is in `selection`. With no photos there is nothing to show
  // and the area stays black.
  const { selection, shown = photos.data?.[0] } = cropping;

  // The fade's id joins the edition and the photo's `uri`, because `CropView` reads its starting
  // crop only once and a new start needs a new view. The list gets `selection` as `extraData`,
  // since its rows show numbers that `data` doesn't hold. A row's number is its index plus one, so
  // the -1 of a photo not found becomes 0.
  return (
    <OpacityAnimator initialPlay duration={600} style={layout.flex}>
      <View style={styles.cropArea}>
        {shown && (
          <UnderFade id={`${cropping.edition} ${shown.uri}`} duration={100}>
            <CropView
              photo={cropping.getCroppingPhoto(shown)}
              aspectRatio={cropping.ratio}
              onChangeCropData={cropping.updateCropArea}
            />
          </UnderFade>
        )}
      </View>
      {photos.data ? (
        <RecyclingList
          pages={photos}
          data={photos.data}
          numColumns={3}
          extraData={selection}
          keyExtractor={({ uri }) => uri}
          contentContainerStyle={styles.grid}
          renderItem={({ item, index }) => (
            <Cell
              photo={item}
              place={index + 1}
              index={selection.findIndex(({ uri }) => uri === item.uri) + 1}
              onPress={cropping.tap}
            />
          )}
          ListEmptyComponent={<Text style={styles.empty}>{t('feedWriter/noPhotos')}</Text>}
        />
      ) : (
        <Waiting error={photos.hasFailed} onRetry={photos.retry} />
      )}
      <RatioSelector
        aspectRatios={supportAspectRatios}
        selected={cropping.aspectRatio}
        onChangeAspectRatio={cropping.updateAspectRatio}
      />
    </OpacityAnimator>
  );
}

/**
 * Three cells fill a row exactly: each takes 110 plus a margin of 4 on both sides, and 3 × 118
 * plus 2 × 3 of padding makes 360, the width of the crop view. Cell size, margin, padding and
 * `numColumns` have to change together.
 */
const styles = StyleSheet.create({
  cropArea: { height: viewHeight, backgroundColor: color.black1 },
  grid: { padding: unit2x(3) },
  cell: {
    width: unit2x(110),
    height: unit2x(110),
    margin: unit2x(4),
    borderWidth: 1,
    borderColor: color.alpha_5,
  },
  badge: {
    ...layout.center,
    position: 'absolute',
    top: unit2x(6),
    left: unit2x(6),
    width: unit2x(20),
    height: unit2x(20),
    borderRadius: unit2x(10),
    borderWidth: 1,
    borderColor: color.gray_150,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  chosenBadge: { borderColor: color.primary_pink, backgroundColor: color.primary_pink },
  number: { ...font.baseB24, color: color.white },
  empty: { ...font.baseR28, marginTop: unit2x(80), textAlign: 'center', color: color.gray_400 },
  ratios: {
    flexDirection: 'row',
    paddingBottom: bottomSpace,
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
  },
  ratio: { flex: 1, alignItems: 'center', gap: unit2x(4), paddingVertical: unit2x(10) },
  square: { ...layout.center, width: unit2x(16), height: unit2x(16) },
  outline: { borderWidth: 1.5, borderRadius: unit2x(2) },
});
