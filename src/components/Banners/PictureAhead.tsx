import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { unit2x } from '@/theme';

interface PictureAheadProps {
  uri: string;
  /** It is there, or will not come. */
  onLoadEnd: () => void;
}

/** Fetches the first picture of a sheet, unseen: the sheet opens, and its clock starts, with a picture that is there. */
export const PictureAhead = ({ uri, onLoadEnd }: PictureAheadProps) => (
  <View style={styles.unseen}>
    <CachedImage source={{ uri }} style={StyleSheet.absoluteFill} onLoadEnd={onLoadEnd} />
  </View>
);

const styles = StyleSheet.create({
  unseen: {
    position: 'absolute',
    width: unit2x(360),
    height: unit2x(360),
    opacity: 0,
    pointerEvents: 'none',
  },
});
