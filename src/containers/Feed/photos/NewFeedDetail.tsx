/*
 * Shows a photo post: its pictures, the cosmetics tagged in it, the reactions, the text and the
 * hash tags. PostPage is given the route's parameters and the Contents component, which it
 * supplies with the post and the handlers. Contents reads the pictures and text out of the record
 * and leaves out the parts that are empty. The hash tags are the one part that gets the tag
 * handler; the other props go on to the reactions.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { CosmeticsHorizontal } from '@/entities/cosmetic/CosmeticsHorizontal';
import { toCosmeticsFromGoodsOptionView } from '@/entities/cosmetic/record';
import { getAspectRatio, getDesc, getImageUris, listOf, type FeedRecord } from '@/entities/post/record';
import { color, font, line2x, unit2x } from '@/theme';
import { FeedReaction } from '../detail/FeedReaction';
import { FeedText } from '../detail/FeedText';
import { HashTags, PageCounter, PhotoPager, useOpenCosmetic } from '../detail/pieces';
import { PostPage, type ContentsProps } from '../detail/PostPage';

/**
 * The full width of the layout; the pager's height follows from it. An aspect ratio of 0.75 gives
 * 360 / 0.75 = 480 units.
 */
const WIDTH = unit2x(360);

/** Every page has the shape of the first photo. */
function FeedImages({ imageSources, aspectRatio }: { imageSources: { uri: string }[]; aspectRatio: number }) {
  // Follows the pager through onIndexChange, and serves only the counter drawn over the photos.
  const [page, setPage] = useState(0);
  return (
    <View>
      <PhotoPager
        imageSources={imageSources}
        width={WIDTH}
        height={WIDTH / aspectRatio}
        contentFit="contain"
        onIndexChange={setPage}
      />
      <PageCounter index={page} count={imageSources.length} style={styles.counter} />
    </View>
  );
}

function TaggedCosmetics({ goods }: { goods: NonNullable<FeedRecord['goods']> }) {
  const open = useOpenCosmetic();
  // A single cosmetic fills the row: 15 + 330 + 15 = 360. With several, the first ends at 15 + 250
  // = 265, so after the gap of 10 a part of the next one shows that the row scrolls.
  const width = unit2x(goods.length > 1 ? 250 : 330);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.cosmetics}
      contentContainerStyle={styles.cosmeticRows}
    >
      {goods.map((view, index) => (
        <Pressable key={index} role="link" onPress={() => open(view)} style={{ width }}>
          <CosmeticsHorizontal cosmetics={toCosmeticsFromGoodsOptionView(view)} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

function Contents({ onClickHashTag, ...reaction }: ContentsProps) {
  // Taken from reaction and not split off in the parameters, because FeedReaction needs the item
  // as well.
  const { item } = reaction;
  const photos = getImageUris(item);
  const text = getDesc(item);
  return (
    <View style={styles.contents}>
      {photos && <FeedImages imageSources={photos} aspectRatio={getAspectRatio(item.feed)} />}
      {!!item.goods?.length && <TaggedCosmetics goods={item.goods} />}
      <FeedReaction {...reaction} />
      {text && (
        <View style={styles.words}>
          <FeedText text={text} style={styles.text} />
        </View>
      )}
      <HashTags
        hashTags={listOf(item.feed.hashtags)}
        onClick={onClickHashTag}
        style={styles.tags}
        textStyle={styles.tag}
      />
    </View>
  );
}

/** A photo post, with its comments. */
export default function NewFeedDetail({ route }: ScreenProps<'NewFeedDetail'>) {
  // The key makes another feedId mount a fresh page, so no state of the earlier post is carried
  // over.
  return <PostPage key={route.params?.feedId} {...route.params} kind="photo" Contents={Contents} />;
}

const styles = StyleSheet.create({
  contents: { paddingBottom: unit2x(20) },
  counter: {
    ...font.numberR24,
    ...line2x(24),
    position: 'absolute',
    top: unit2x(15),
    right: unit2x(15),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(12),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  cosmetics: { borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  cosmeticRows: { gap: unit2x(10), padding: unit2x(15) },
  words: { marginHorizontal: unit2x(15) },
  text: { ...font.baseR30, ...line2x(22), color: color.gray_800 },
  tags: { marginHorizontal: unit2x(15), marginTop: unit2x(8) },
  tag: { ...font.baseR28, ...line2x(22), color: color.gray_400 },
});
