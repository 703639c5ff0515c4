/*
 * Shows the one optional photo of a form as a square tile. Empty, the tile is a button that opens
 * the image picker; filled, it shows the picture with a remove button in the corner. The photo
 * itself belongs to the parent: picking and removing both go out through onChange, and the tile
 * follows the prop that comes back.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { openImgPicker } from '@/api/media';
import { CachedImage } from '@/components/Pictures';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { color, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

export function PhotoBlock({ photo, onChange }: { photo?: string; onChange: (photo?: string) => void }) {
  const pick = useSingleRunCallback(async () => {
    const path = await openImgPicker({ cropping: false, limitImageSize: true });
    // Nothing is reported without a path, since onChange with no photo is how the remove button
    // clears the tile.
    if (path) onChange(path);
  });
  return photo ? (
    <View style={styles.tile}>
      <CachedImage source={{ uri: photo }} style={StyleSheet.absoluteFill} />
      <Pressable
        role="button"
        aria-label={t('oneToOneInquiry/photo/remove')}
        onPress={() => onChange()}
        style={styles.remove}
      >
        <Image source={images.icon_rozoza_review_photo_remove} style={styles.icon} />
      </Pressable>
    </View>
  ) : (
    <Pressable
      role="button"
      aria-label={t('oneToOneInquiry/photo/add')}
      onPress={() => void pick()}
      style={styles.tile}
    >
      <Image source={images.ic_24_photo} style={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    ...layout.center,
    width: unit2x(80),
    height: unit2x(80),
    borderWidth: 1,
    borderColor: color.gray_150,
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  remove: { position: 'absolute', right: 0, bottom: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  icon: { width: unit2x(24), height: unit2x(24) },
});
