/*
 * Turns the raw vote fields of a post into choices with labels and counts, plus the state needed
 * to show them. getTextVotes and getImageVotes each accept one category and answer with noVotes
 * for the rest, so for any record at most one of them has entries. unpackFeed runs both and adds
 * photos and cosmetics for callers that want everything under names.
 */
import { makeFeedsImageUrl } from '@/store/urls/media';
import { FEEDS_TYPE, getTaggedCosmetics, getThumbnailImageUris, listOf, type FeedRecord } from './record';

/** "vote": the person may still choose. "count": the results show. */
export type VoteMode = 'vote' | 'count';
export type TextChoice = { label: string; count: number };
export type ImageChoice = TextChoice & { imageSource: { uri: string }; truncatedLabel: string };

/**
 * Either all five places are null or entries holds at least one choice, so testing entries is
 * enough to know whether there is a vote.
 */
export type Votes<Choice> = readonly [
  title: string | null | undefined,
  entries: Choice[] | null,
  mode: VoteMode | null,
  selectedIndex: number | null | undefined,
  isComplete: boolean | null,
];

const noVotes = [null, null, null, null, null] as const;

/**
 * An open vote with voteMe null is in the mode "vote". With voteMe 0 it is "count", since 0 is the
 * first choice, and a closed vote is "count" for everyone.
 */
function withState<Choice>({ feed, voteMe }: FeedRecord, entries: Choice[]): Votes<Choice> {
  if (entries.length === 0) return noVotes;
  const isComplete = feed.isOpen === '0';
  // Only null says that the person has not voted.
  return [feed.title, entries, voteMe !== null || isComplete ? 'count' : 'vote', voteMe, isComplete];
}

function choicesOf({ feed }: FeedRecord): TextChoice[] {
  const counts = listOf<number>(feed.votesResult);
  // Labels decide how many choices there are; one without a result gets 0.
  return listOf(feed.votes).map((label, index) => ({ label, count: counts[index] ?? 0 }));
}

export const getTextVotes = (record: FeedRecord): Votes<TextChoice> =>
  record.feed.categ === FEEDS_TYPE.VOTES ? withState(record, choicesOf(record)) : noVotes;

export function getImageVotes(record: FeedRecord): Votes<ImageChoice> {
  if (record.feed.categ !== FEEDS_TYPE.VERSUS) return noVotes;
  const names = listOf(record.feed.images);
  // Captions and photos are matched by index, and a caption without a photo is dropped.
  const entries = choicesOf(record).flatMap((choice, index) => {
    const name = names[index];
    // The first line break and all after it become dots: "a\r\nb" turns into "a...". The full
    // label stays in the choice.
    const truncatedLabel = choice.label.replace(/\r?\n[\s\S]*/, '...');
    return name ? [{ ...choice, imageSource: { uri: makeFeedsImageUrl(name) }, truncatedLabel }] : [];
  });
  return withState(record, entries);
}

/**
 * The record's own fields are kept, and the tuples are spread into named fields.
 */
export function unpackFeed(record: FeedRecord) {
  const [textVoteTitle, textVotes, textVoteMode, selectedTextVoteIndex, isCompleteTextVote] =
    getTextVotes(record);
  const [imageVoteTitle, imageVotes, imageVoteMode, selectedImageVoteIndex, isCompleteImageVote] =
    getImageVotes(record);
  return {
    ...record,
    imageUris: getThumbnailImageUris(record),
    textVote: { textVoteTitle, textVotes, textVoteMode, selectedTextVoteIndex, isCompleteTextVote },
    imageVote: { imageVoteTitle, imageVotes, imageVoteMode, selectedImageVoteIndex, isCompleteImageVote },
    cosmetics: getTaggedCosmetics(record.feed),
  };
}

export type UnpackedFeed = ReturnType<typeof unpackFeed>;
