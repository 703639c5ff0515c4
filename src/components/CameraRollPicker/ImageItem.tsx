/*
 * Draws one photo of the grid as a checkbox, and holds the formula for its side, which the list
 * also uses for its row height. The cell keeps no state: its place in the selection comes in as a
 * number, and a press hands the photo back to the owner.
 */
import { type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { memo } from '@/platform/memo';
import type { LibraryItem } from '@/platform/photos';
import { t } from '@/store/texts';
import { color, font, unit } from '@/theme';
import { images } from '@/theme/images';
import { CachedImage } from '../Pictures';

export interface CellProps {
  imageMargin: number;
  imagesPerRow: number;
  containerWidth: number;
  /** In place of the badge with the number. */
  selectedMarker?: ReactNode;
  /**
   * When false, the shade and the badge are gone, but presses and the checked state for screen
   * readers remain.
   */
  hasMark: boolean;
}

/**
 * A row has one margin more than photos: the list's left padding, and one to the right of each
 * photo. For 360 wide, 3 per row and a margin of 5 that is (360 - 4 * 5) / 3 = 113.3.
 */
export const getCellSide = ({
  containerWidth,
  imagesPerRow,
  imageMargin,
}: Pick<CellProps, 'containerWidth' | 'imagesPerRow' | 'imageMargin'>) =>
  (containerWidth - (imagesPerRow + 1) * imageMargin) / imagesPerRow;

interface ImageItemProps extends CellProps {
  item: LibraryItem;
  /** Counts from 1, for people who can't see the photo. */
  place: number;
  /** The place in the selection, from 0; below 0 when it isn't selected. */
  seqNo: number;
  /**
   * Receives the photo, so that one function can serve all cells and needn't be made anew for
   * each.
   */
  onClick: (item: LibraryItem) => void;
}

const Badge = ({ number }: { number: number }) => (
  <View style={[styles.badge, styles.chosen]}>
    <Text style={styles.number}>{number}</Text>
  </View>
);

/**
 * Takes its number instead of the whole selection, so that a tap elsewhere leaves its props
 * unchanged. When the first of three leaves, the other two are drawn again with 1 and 2.
 */
export const ImageItem = memo(
  ({ item, place, seqNo, onClick, selectedMarker, hasMark, ...cell }: ImageItemProps) => {
    const side = getCellSide(cell);
    // The search gives -1 for a photo that isn't chosen; 0 is the first one chosen and shows as 1.
    const isSelected = seqNo >= 0;
    return (
      <Pressable
        role="checkbox"
        aria-checked={isSelected}
        aria-label={t('photoPicker/photo', { place })}
        onPress={() => onClick(item)}
        style={{ marginRight: cell.imageMargin, marginBottom: cell.imageMargin }}
      >
        <CachedImage source={{ uri: item.uri }} style={[styles.photo, { width: side, height: side }]} />
        {hasMark && isSelected && <View style={styles.shade} />}
        {hasMark && (
          <View style={styles.mark}>
            {isSelected ? (
              (selectedMarker ?? <Badge number={seqNo + 1} />)
            ) : (
              <Image source={images.icon_photo_select_inactive} style={styles.badge} />
            )}
          </View>
        )}
      </Pressable>
    );
  },
);

/**
 * The margins lie outside the pressable, so the shade covers just the photo. The inactive icon
 * shares the badge's size, which keeps the mark in place when it changes.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  mark: { position: 'absolute', top: unit(14), right: unit(14) },
  badge: {
    width: unit(48),
    height: unit(48),
    borderRadius: unit(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: color.primary_pink },
  number: { ...font.baseB26, color: color.white },
  photo: { backgroundColor: color.gray_50 },
});
