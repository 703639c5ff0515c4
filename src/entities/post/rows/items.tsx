/*
 * Draws the two plain kinds of contents: text with an optional cosmetic picture, and a picture
 * with an optional note. Both share FirstPicture, which shows a single square however many
 * pictures there are and adds a mark when there are more. The text item leaves presses to whatever
 * surrounds it, while the image item is a link to the post's page itself.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getGoodsChasuUrl, getProductImgUri } from '@/store/urls/content';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, getHitslop, line2x, unit2x } from '@/theme';
import { MultiMark } from '../FeedCard';
import { logEmptyThirdLine, PostText, type PostTextProps } from '../PostText';
import type { TaggedCosmetic } from '../record';

type Pictures = {
  imageSources?: readonly { uri: string }[];
  cosmeticsImageSources: readonly TaggedCosmetic[];
  short?: boolean;
};

/** The first photo, or without photos the first cosmetic: its option covers it where that has a picture. */
function FirstPicture({ imageSources = [], cosmeticsImageSources, short }: Pictures) {
  const [photo] = imageSources;
  // Photos take precedence: the cosmetic stays undefined as soon as there is one, so the two are
  // never drawn together. The mark for several pictures counts the same list that is shown, so one
  // photo with three cosmetics gets no mark.
  const cosmetic = photo ? undefined : cosmeticsImageSources[0]?.id;
  return (
    <View style={[styles.square, short && styles.shortSquare]}>
      {photo && <CachedImage source={photo} style={[styles.fill, styles.photo]} />}
      {cosmetic && (
        <>
          <CachedImage
            source={{ uri: getProductImgUri(cosmetic.shopId, cosmetic.goodsNo) }}
            style={styles.fill}
          />
          <CachedImage
            source={{ uri: getGoodsChasuUrl(cosmetic.shopId, cosmetic.goodsNo, cosmetic.chasu) }}
            style={styles.fill}
          />
        </>
      )}
      {(photo ? imageSources : cosmeticsImageSources).length > 1 && <MultiMark />}
    </View>
  );
}

/**
 * The photos are left out because a text post shows only cosmetics in its square.
 */
type TextItemProps = Omit<Pictures, 'imageSources'> & PostTextProps & { textStyle?: StyleProp<TextStyle> };

/**
 * Everything not named here goes on to PostText. The layout handler and the style come after the
 * spread and so replace any that a caller passes; a caller's own look belongs in textStyle, which
 * wins over the base text style.
 */
export const FeedTextItem = ({ cosmeticsImageSources, short, textStyle, ...text }: TextItemProps) => (
  <View style={styles.textItem}>
    {cosmeticsImageSources.length > 0 && (
      <FirstPicture cosmeticsImageSources={cosmeticsImageSources} short={short} />
    )}
    <PostText {...text} onTextLayout={logEmptyThirdLine} style={[styles.text, textStyle]} />
  </View>
);

type ImageItemProps = Pictures & { feedId: number; feedNote?: string | null; feedNoteLimitLines?: number };

/**
 * Without a note the link is still announced, with a general word for a photo.
 */
export function FeedImageItem({ feedId, feedNote, feedNoteLimitLines = 2, ...pictures }: ImageItemProps) {
  // The hook must run before the early return below, so that the order of hooks stays the same
  // when the pictures come or go.
  const open = useDebouncedPress(() => navigation.push('FeedDetail', { feedId }), debounceDefaultTime());
  // A missing list of photos and an empty one are treated alike. A post with neither photo nor
  // cosmetic draws nothing, not even its note.
  if (!pictures.imageSources?.length && pictures.cosmeticsImageSources.length === 0) return null;
  return (
    <Pressable
      role="link"
      aria-label={feedNote || t('feed/photo')}
      hitSlop={getHitslop(20, 30, 30, 30)}
      onPress={open}
      style={styles.imageItem}
    >
      <FirstPicture {...pictures} />
      {!!feedNote && (
        <Text
          numberOfLines={feedNoteLimitLines}
          style={[styles.text, noteStyle(pictures.short), { marginTop: unit2x(pictures.short ? 10 : 20) }]}
        >
          {feedNote}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * Shared with the text posts in FeedContents, so that notes look alike in both kinds. It reads
 * styles only when called during rendering, by which time the constant below exists.
 */
export const noteStyle = (short?: boolean) => (short ? styles.shortNote : styles.note);

/**
 * The fills are positioned absolutely, so the option's picture lies exactly over the product's,
 * and the square's hidden overflow clips both to its round corners. shortSquare only replaces the
 * size, 120 by 80.
 */
const styles = StyleSheet.create({
  textItem: { alignItems: 'center', gap: unit2x(15), maxWidth: '100%' },
  imageItem: { alignItems: 'center', maxWidth: '100%' },
  square: {
    width: unit2x(120),
    height: unit2x(120),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  shortSquare: { width: unit2x(80), height: unit2x(80) },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  photo: { backgroundColor: color.gray_50 },
  text: { ...font.baseR28, textAlign: 'center', color: color.gray_800 },
  note: { ...font.baseB32, ...line2x(24) },
  shortNote: { ...font.baseR24, ...line2x(16) },
});
