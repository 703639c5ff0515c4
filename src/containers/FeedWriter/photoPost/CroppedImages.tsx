/*
 * Lays cut photos out in a strip that scrolls sideways, each in its own proportions with one side
 * fixed, and optionally with a remove mark.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import type { CroppedImage } from '../imageViewer/crop';
import { RemoveMark } from '../parts';

interface CroppedImagesProps {
  croppedImages: CroppedImage[];
  /** The side that has the fixed length; "auto" is the longer one. */
  fit: 'height' | 'width' | 'auto';
  /**
   * In layout points; callers apply `unit2x` themselves.
   */
  fixedSideLength: number;
  isVisibleDelete?: boolean;
  onClickDelete?: (image: CroppedImage) => void;
}

export const CroppedImages = ({
  croppedImages,
  fit,
  fixedSideLength,
  isVisibleDelete,
  onClickDelete,
}: CroppedImagesProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.tiles}
  >
    {croppedImages.map((image, index) => {
      const { uri, width, height } = image;
      // A size of zero would make the ratio useless for the layout, so such a photo is drawn
      // square.
      const ratio = width && height ? width / height : 1;
      // The height comes first and the width is height times ratio. With "auto" and a length of
      // 200, a 4:3 photo gets 150 high and 200 wide, a 3:4 one 200 high and 150 wide.
      const high =
        fit === 'width' || (fit === 'auto' && ratio > 1) ? fixedSideLength / ratio : fixedSideLength;
      return (
        <View key={uri}>
          <CachedImage
            source={{ uri }}
            contentFit="contain"
            style={[styles.photo, { width: high * ratio, height: high }]}
          />
          {isVisibleDelete && (
            <RemoveMark name={t('feed/photoNumber', index + 1)} onPress={() => onClickDelete?.(image)} />
          )}
        </View>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  tiles: { gap: unit2x(10), padding: unit2x(15) },
  photo: { borderRadius: unit2x(5) },
});
