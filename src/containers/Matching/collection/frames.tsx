/*
 * Draws the two frames of the collection: a wide colored one that invites to a matching and a
 * square one that shows a result. Both take the same words and press handler, and share their
 * height, corners and clipping through one base style.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { WebCacheImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText/RichText';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface BoxProps {
  /**
   * Drawn as rich text in an invitation, but as plain text on a line of its own in a result.
   */
  title: string;
  /**
   * In a result the length picks the font: six characters still get baseM26, seven get baseM24.
   */
  text: string;
  /**
   * Callers pass the bare handler, since both frames wrap it in useDebouncedPress themselves.
   */
  handlePress: () => void;
}

/** Invites to a matching. */
export const DefaultMatchingBox = ({
  title,
  text,
  backgroundColor,
  handlePress,
}: BoxProps & { backgroundColor: string }) => (
  <Pressable
    role="button"
    style={[styles.invitation, { backgroundColor }]}
    onPress={useDebouncedPress(handlePress)}
  >
    <View style={styles.light} />
    <View style={styles.words}>
      <RichText text={title} numberOfLines={2} style={styles.title} />
      <RichText text={text} numberOfLines={2} style={styles.text} />
    </View>
    <Image source={images.plus_go_round} style={styles.plus} />
  </Pressable>
);

/** Shows a result. */
export const MatchingBox = ({ title, text, image, handlePress }: BoxProps & { image: string }) => (
  <Pressable role="button" style={styles.result} onPress={useDebouncedPress(handlePress)}>
    <WebCacheImage
      source={{ uri: image }}
      style={styles.picture}
      fallback={<Image source={images.default_profile} style={styles.picture} />}
    />
    <Text numberOfLines={2} style={styles.kind}>
      {`${title}\n`}
      <Text style={[styles.name, text.length > 6 ? font.baseM24 : font.baseM26]}>{text}</Text>
    </Text>
  </Pressable>
);

/**
 * The clipping cuts the light circle to the frame: it is 140 high and starts 20 above the top, so
 * it reaches 120 down in a box of 100. The const assertion keeps 'hidden' a literal type, which
 * the style types require.
 */
const box = { height: unit2x(100), borderRadius: unit2x(14), overflow: 'hidden' } as const;

const styles = StyleSheet.create({
  invitation: {
    ...box,
    ...layout.flexRow,
    width: unit2x(192),
    paddingHorizontal: unit2x(14),
    gap: unit2x(6),
  },
  light: {
    position: 'absolute',
    right: unit2x(-42),
    top: unit2x(-20),
    width: unit2x(140),
    height: unit2x(140),
    borderRadius: unit2x(70),
    backgroundColor: '#ffffff1f',
  },
  words: { flex: 1, gap: unit2x(5) },
  title: { ...font.baseB28, lineHeight: unit2x(19), color: color.white },
  text: { ...font.baseR24, lineHeight: unit2x(16), color: color.white },
  plus: { width: unit2x(28), height: unit2x(28) },
  result: { ...box, ...layout.center, width: unit2x(100), gap: unit2x(6), backgroundColor: color.gray_50 },
  picture: { width: unit2x(40), height: unit2x(40), borderRadius: unit2x(20) },
  kind: { ...font.baseR24, lineHeight: unit2x(17), color: color.gray_700, textAlign: 'center' },
  name: { color: '#797DFF' },
});
