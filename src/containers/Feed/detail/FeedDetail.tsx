/*
 * Draws a question or vote post: a coloured panel with its pictures, votes, cosmetics, text and
 * tags, and the reaction bar below. PostPage is given the route's params and the Contents
 * component, and hands Contents the post together with its voting, tag and reaction handlers.
 * Contents unpacks the record for the pieces and passes the remaining props on to the bar. The
 * only state here is the page number in each of the two carousels.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import type { ScreenProps } from '@/components/screens';
import { CosmeticsHorizontal } from '@/entities/cosmetic/CosmeticsHorizontal';
import { toCosmeticsFromGoodsOptionView } from '@/entities/cosmetic/record';
import { panelOf } from '@/entities/post/author';
import { askToEndVote } from '@/entities/post/menus';
import {
  getDesc,
  getImageUris,
  listOf,
  validateFeedContentOwner,
  type FeedRecord,
} from '@/entities/post/record';
import { getImageVotes, getTextVotes } from '@/entities/post/unpack';
import { FeedImageVote } from '@/entities/post/votes/FeedImageVote';
import { FeedTextVote } from '@/entities/post/votes/FeedTextVote';
import { voteProps } from '@/entities/post/votes/vote';
import { getUserId } from '@/store/session';
import { color, font, line2x, unit2x } from '@/theme';
import { FeedReaction } from './FeedReaction';
import { FeedText } from './FeedText';
import { HashTags, PageCounter, PhotoPager, useOpenCosmetic } from './pieces';
import { PostPage, type ContentsProps } from './PostPage';

/**
 * The pager reports the page it has moved to, and the counter below shows it. The page starts at 0
 * and belongs to this mount, so it is lost when the panel goes.
 */
function FeedImages({ imageSources }: { imageSources: { uri: string }[] }) {
  const [page, setPage] = useState(0);
  return (
    <View style={styles.frame}>
      <PhotoPager
        imageSources={imageSources}
        width={unit2x(200)}
        height={unit2x(200)}
        contentFit="cover"
        onIndexChange={setPage}
      />
      <PageCounter index={page} count={imageSources.length} style={[styles.counter, line2x(30)]} />
    </View>
  );
}

/**
 * Works like FeedImages, with a page number of its own: swiping the pictures leaves the cosmetics
 * where they are. A press opens the item itself, while the card shows a converted copy of its
 * fields.
 */
function CosmeticsRow({ goods }: { goods: NonNullable<FeedRecord['goods']> }) {
  const [page, setPage] = useState(0);
  const open = useOpenCosmetic();
  return (
    <View style={styles.frame}>
      <Carousel
        data={goods}
        width={unit2x(280)}
        height={unit2x(84)}
        renderWindowSize={3}
        onIndexChange={setPage}
        renderItem={({ item }) => (
          <Pressable role="link" onPress={() => open(item)} style={styles.cosmetic}>
            <CosmeticsHorizontal cosmetics={toCosmeticsFromGoodsOptionView(item)} />
          </Pressable>
        )}
      />
      <PageCounter index={page} count={goods.length} style={[styles.counter, styles.cosmeticCounter]} />
    </View>
  );
}

const FeedHashTag = ({
  hashTag,
  onClickHashTag,
}: {
  /**
   * Still in the record's own form; listOf makes the list that HashTags takes.
   */
  hashTag: FeedRecord['feed']['hashtags'];
  onClickHashTag: (tag: string) => void;
}) => (
  <HashTags hashTags={listOf(hashTag)} onClick={onClickHashTag} style={styles.tags} textStyle={styles.tag} />
);

/**
 * `reaction` keeps what is not named here, `item` among it, so a new prop of the bar passes
 * through without a change in this function.
 */
function Contents({ vote, isVoting, onFinishVote, onClickHashTag, ...reaction }: ContentsProps) {
  const { item } = reaction;
  const imageUris = getImageUris(item);
  const desc = getDesc(item);
  // Shared by the text vote and the image vote. It is spread after voteProps, so these values win
  // where names meet.
  const voting = {
    isBusy: isVoting,
    isOwner: validateFeedContentOwner(item, getUserId()),
    // The promise is dropped, so the vote components get no result from here; isBusy is how they
    // learn that a vote is under way.
    onSubmit: (choice: number) => void vote(choice),
    // -1 stands for no choice: it takes the former vote back so that the person can choose again.
    onRevote: () => void vote(-1),
    // Ending a vote goes through a question first; onFinishVote is handed to it and not called
    // here.
    onClickVoteEndBotton: () => askToEndVote(onFinishVote),
  };
  // The goods test uses `!!` because a length of 0 would otherwise be rendered as a bare number
  // outside a Text.
  return (
    <>
      <View style={[styles.panel, panelOf(item.feed)]}>
        {imageUris && <FeedImages imageSources={imageUris} />}
        <FeedTextVote {...voteProps(getTextVotes(item))} {...voting} />
        <FeedImageVote {...voteProps(getImageVotes(item))} {...voting} />
        {!!item.goods?.length && <CosmeticsRow goods={item.goods} />}
        {desc && <FeedText text={desc} style={styles.text} />}
        <FeedHashTag hashTag={item.feed.hashtags} onClickHashTag={onClickHashTag} />
      </View>
      <FeedReaction {...reaction} />
    </>
  );
}

/** A question or a vote, with its answers. */
export default function FeedDetail({ route }: ScreenProps<'FeedDetail'>) {
  // The key mounts a new page for another feedId, so no state of the former post is carried over.
  // `kind` comes after the params, so a link cannot change it.
  return <PostPage key={route.params?.feedId} {...route.params} kind="question" Contents={Contents} />;
}

const styles = StyleSheet.create({
  panel: {
    minHeight: unit2x(360),
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(15),
    padding: unit2x(40),
  },
  frame: { borderRadius: unit2x(10), overflow: 'hidden', backgroundColor: color.white },
  counter: { ...font.baseR26, textAlign: 'center', color: color.gray_800 },
  cosmeticCounter: { ...line2x(18), marginTop: unit2x(-4), marginBottom: unit2x(6) },
  cosmetic: { padding: unit2x(10) },
  text: {
    ...font.baseB32,
    ...line2x(22),
    maxWidth: '100%',
    marginTop: unit2x(5),
    textAlign: 'center',
    color: color.gray_800,
  },
  tags: { justifyContent: 'center', marginTop: unit2x(-5) },
  tag: { ...font.baseR26, ...line2x(20), opacity: 0.5, color: color.gray_800 },
});
