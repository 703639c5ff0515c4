import { ScrollView, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import type { CroppedImage } from '../ImageViewer/crop';
import { RemoveMark } from '../parts';

interface CroppedImagesProps {
  croppedImages: CroppedImage[];
  /** The side that has the fixed length; "auto" is the longer one. */
  fit: 'height' | 'auto';
  fixedSideLength: number;
  /** With it photos can be taken out, all but the last. */
  onChange?: (left: CroppedImage[]) => void;
}

export const CroppedImages = ({ croppedImages, fit, fixedSideLength, onChange }: CroppedImagesProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.tiles}
  >
    {croppedImages.map(({ uri, width, height }, index) => {
      const ratio = width && height ? width / height : 1;
      const high = fit === 'auto' && ratio > 1 ? fixedSideLength / ratio : fixedSideLength;
      return (
        <View key={uri}>
          <CachedImage
            source={{ uri }}
            contentFit="contain"
            style={[styles.photo, { width: high * ratio, height: high }]}
          />
          {onChange && croppedImages.length > 1 && (
            <RemoveMark
              name={t('feed/photoNumber', index + 1)}
              onPress={() => onChange(croppedImages.filter((other) => other.uri !== uri))}
            />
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
