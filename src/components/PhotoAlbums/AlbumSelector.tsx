/*
 * Lists the photo albums for someone to pick one. The albums come from `loadAlbum`, and the chosen
 * one goes back whole through `onSelect`, which leaves it to the caller to read its photos. Until
 * there is a list, a waiting view stands in its place.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/store/hooks/useLoad';
import { color, font, isIPhoneX, unit2x } from '@/theme';
import { Waiting } from '../Page';
import { CachedImage } from '../Pictures';
import { loadAlbum, type PhotoAlbum } from './library';

export function AlbumSelector({ onSelect }: { onSelect: (album: PhotoAlbum) => void }) {
  const { data: albums, hasFailed, retry } = useLoad(loadAlbum);
  // A failure matters only while there are no albums; the same view then turns from a spinner into
  // an offer to retry.
  if (!albums) return <Waiting error={hasFailed} onRetry={retry} />;
  // The entry for the whole library carries no count, so its row shows the name alone.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {albums.map((album) => (
        <Pressable
          key={album.groupName ?? ''}
          role="button"
          onPress={() => onSelect(album)}
          style={styles.row}
        >
          <CachedImage source={album.image?.uri ? { uri: album.image.uri } : null} style={styles.cover} />
          <View style={styles.texts}>
            <Text style={styles.name}>{album.displayName}</Text>
            {!!album.count && <Text style={styles.count}>{album.count}</Text>}
          </View>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: unit2x(15), paddingBottom: unit2x(isIPhoneX() ? 34 : 15), gap: unit2x(15) },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(10) },
  cover: {
    width: unit2x(80),
    height: unit2x(80),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.alpha_5,
  },
  texts: { flex: 1, gap: unit2x(2) },
  name: { ...font.baseR30, color: color.black3 },
  count: { ...font.numberR24, color: color.gray_400 },
});
