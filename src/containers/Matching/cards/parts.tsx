/*
 * Holds the pieces that the cards share: title, carousel, author and hashtags. CommonCarousel
 * turns a string into a Title and places any other node as it is, which lets a card put chips or a
 * product above its row. The remaining props, a ref included, are spread onto the FlatList after
 * the defaults, so a caller's value wins, as with the two items that the video card renders first.
 */
import type { ReactNode, Ref } from 'react';
import { FlatList, Image, StyleSheet, Text, View, type FlatListProps } from 'react-native';
import type { WidgetArticle } from '@/api/endpoints/widget';
import { WebCacheImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText/RichText';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Exported as well because cards without a carousel, or with a heading of their own, need the same
 * spacing.
 */
export const cardStyles = StyleSheet.create({
  card: { paddingBottom: unit2x(44) },
  title: { ...font.basePB36, lineHeight: unit2x(25), color: color.gray_900 },
  head: { marginHorizontal: unit2x(15), marginBottom: unit2x(12) },
});

/**
 * The text passes through RichText, so it may contain markup and not just plain words.
 */
export const Title = ({ text }: { text: string }) => (
  <RichText role="heading" text={text} style={[cardStyles.title, cardStyles.head]} />
);

/** A title above a row that scrolls sideways. */
export const CommonCarousel = <Item,>({
  title,
  ...list
}: FlatListProps<Item> & { title: ReactNode; ref?: Ref<FlatList<Item>> }) => (
  <View style={cardStyles.card}>
    {typeof title === 'string' ? <Title text={title} /> : title}
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      initialNumToRender={3}
      windowSize={3}
      contentContainerStyle={styles.row}
      {...list}
    />
  </View>
);

/**
 * The user is read without a check and must be present. The default portrait is handed to the
 * picture as its fallback.
 */
export const Author = ({ user, isOnDark }: { user: WidgetArticle['user']; isOnDark?: boolean }) => (
  <View style={styles.author}>
    <WebCacheImage
      source={{ uri: user.imageUrl }}
      style={styles.face}
      fallback={<Image source={images.default_profile} style={styles.face} />}
    />
    <View style={layout.flex}>
      <Text numberOfLines={1} style={[font.baseB24, isOnDark ? c.white : c.gray_900]}>
        {user.beautyType}
      </Text>
      <Text numberOfLines={1} style={[font.baseR24, isOnDark ? c.white : c.gray_400]}>
        {user.name}
      </Text>
    </View>
  </View>
);

/**
 * The first tag gets its sign from the template and the others from the separator: "a" and "b"
 * give "#a #b". An empty list would give a lone "#", so callers check the length first.
 */
export const hashtags = (tags: readonly string[]) => `#${tags.join(' #')}`;

const styles = StyleSheet.create({
  row: { paddingHorizontal: unit2x(15), gap: unit2x(8) },
  author: { ...layout.flexRow, gap: unit2x(8) },
  face: { width: unit2x(34), height: unit2x(34), borderRadius: unit2x(17) },
});
