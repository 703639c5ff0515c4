/*
 * Centres a face, a title and an optional description where a list has nothing to show.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** In the place of an empty list. */
export const NothingHere = ({ title, description }: { title: string; description?: string }) => (
  <View style={styles.middle}>
    <Image source={images.emo_100_face_sweat} style={styles.face} />
    <Text style={styles.title}>{title}</Text>
    {description !== undefined && <Text style={styles.description}>{description}</Text>}
  </View>
);

/**
 * `flexGrow` fills the room the parent has to spare, and `minHeight` holds a place where there is
 * none. The face's margin adds to `rowGap`, so it stands a little further from the title.
 */
const styles = StyleSheet.create({
  middle: {
    ...layout.center,
    flexGrow: 1,
    minHeight: unit2x(251),
    paddingBottom: unit2x(40),
    rowGap: unit2x(10),
  },
  face: { width: unit2x(60), height: unit2x(60), marginBottom: unit2x(2) },
  title: { ...font.baseB30, color: color.gray_400 },
  description: { ...font.baseR26, color: color.gray_400 },
});
