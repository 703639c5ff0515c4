/*
 * Draws the inside of a post in a list, choosing one of four renderers by the post's category.
 * Each renderer reads what it needs from the raw record and hands it to a presentational item or
 * vote component. The flag short runs through all of them and switches to the smaller layout of a
 * two-column card. Votes appear as previews only, without result button or animation.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { makeFeedsThumbnailImageUrl } from '@/store/urls/media';
import { color, font, unit2x } from '@/theme';
import { FEED_CARD_WIDTH } from '../FeedCard';
import { getTaggedCosmetics, isVote, thumbnailsOf, type FeedRecord } from '../record';
import { getImageVotes, getTextVotes, type Votes } from '../unpack';
import { FeedImageVote } from '../votes/FeedImageVote';
import { FeedTextVote } from '../votes/FeedTextVote';
import { voteProps } from '../votes/vote';
import { FeedImageItem, FeedTextItem, noteStyle } from './items';

type Renderer = (record: FeedRecord, short: boolean) => ReactNode;

/**
 * With tagged cosmetics a picture stands above the note, which then gets two lines instead of
 * eight.
 */
const feedTextItem: Renderer = ({ feed }, short) => {
  const cosmetics = getTaggedCosmetics(feed);
  return (
    <FeedTextItem
      text={feed.note}
      lineLimit={cosmetics.length > 0 ? 2 : 8}
      useParser={false}
      textStyle={noteStyle(short)}
      cosmeticsImageSources={cosmetics}
      short={short}
    />
  );
};

const feedImageItem: Renderer = ({ feed }, short) => (
  <FeedImageItem
    imageSources={thumbnailsOf(feed).map((name) => ({ uri: makeFeedsThumbnailImageUrl(name) }))}
    cosmeticsImageSources={getTaggedCosmetics(feed)}
    feedNote={feed.note}
    feedId={feed.id}
    short={short}
  />
);

/**
 * The comma after Choice is needed in a TSX file, where the type parameter would otherwise be read
 * as a tag. The fixed values follow the spread, so they win over those from voteProps.
 */
const preview = <Choice,>(votes: Votes<Choice>, { feed }: FeedRecord, short: boolean) => ({
  ...voteProps(votes),
  note: feed.note,
  isShowResultButton: false,
  isAnimatable: false,
  short,
});

const feedImageVoteItem: Renderer = (record, short) => (
  <FeedImageVote {...preview(getImageVotes(record), record, short)} lineLimit={2} labelHeight="low" />
);

const feedTextVoteItem: Renderer = (record, short) => (
  <FeedTextVote {...preview(getTextVotes(record), record, short)} lineLimit={1} />
);

/**
 * The keys are the values of FEEDS_TYPE; a new category shows nothing until it has a renderer
 * here.
 */
const renderers: Record<string, Renderer> = {
  T: feedTextItem,
  I: feedImageItem,
  VS: feedImageVoteItem,
  VT: feedTextVoteItem,
};

export function FeedContents({ contents, short = false }: { contents: FeedRecord; short?: boolean }) {
  const render = renderers[contents.feed.categ];
  if (!render) return null;
  // The renderer is called as a function and not mounted as a component. A hook inside one would
  // therefore belong to FeedContents, and the order of hooks would change with the category.
  return (
    <View style={short ? styles.card : styles.row}>
      {short && <Text style={styles.heading}>{t(isVote(contents.feed) ? 'vote' : 'ask')}</Text>}
      {render(contents, short)}
    </View>
  );
}

/**
 * In the card, paddingBottom overrides padding for the lower edge.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingHorizontal: unit2x(30) },
  card: {
    width: FEED_CARD_WIDTH,
    alignItems: 'center',
    padding: unit2x(10),
    paddingBottom: unit2x(15),
    overflow: 'hidden',
  },
  heading: { ...font.basePB24, alignSelf: 'flex-start', marginBottom: unit2x(12), color: color.gray_800 },
});
