/*
 * Builds the list of sections that Home shows. extractHomeContents turns the editors' entries into
 * sections, createContents sets the app's own among them at fixed places, and placeCards numbers
 * the result and puts the cards in. An Empty section is a placeholder that counts in
 * createContents and is taken out by placeCards, whereas an entry that gives undefined is dropped
 * at once and holds no place.
 */
import { homeCriticalError } from '@/api/logging/errors';
import { isCommerceRunning } from '@/api/shop';
import { isActive, type CardViewContent } from '@/api/v4/cards';
import { isJudge } from '@/config/environment';
import { getEmptyContent, type RecommendedCosmeticsItem } from '@/entities/cosmetic/recommendations';
import { hasMission, matchOnboardingShowHours } from '@/entities/mission/context';
import { isOpenChallenge } from '@/entities/mission/schedule';
import { isNewUserInOffsetHour } from '@/store/session';
import { merge, nullFilterParseJson, shuffled } from '@/store/utils/lists';
import type { CodeTable, HomeContentsEntry, HomeDocument } from './document';
import * as editorial from './editorial';
import { extractHots } from './hots';
import {
  extractHomeContentVideo,
  extractHomeReview,
  extractHomeSkinMatchingGoods,
  extractHomeVideos,
  extractSlideBanner,
} from './personal';

/**
 * Only an empty array counts as nothing, so content that is an object makes a section even if the
 * lists inside it are empty.
 */
const isNothing = (content: unknown) => Array.isArray(content) && content.length === 0;

const toSection = <Type extends string, Content>(type: Type, content: Content) =>
  isNothing(content) ? getEmptyContent() : { type, content };

/** Makes a section of an entry's rows; an entry without any still holds its place. */
const extractor =
  <Type extends string, Row, Content>(type: Type, convert: (rows: Row[]) => Content) =>
  ({ content }: HomeContentsEntry) => {
    const rows = nullFilterParseJson<Row>(content, []);
    // An entry ends up empty in two ways: it has no rows, or convert makes an empty list of those
    // it has.
    return rows.length > 0 ? toSection(type, convert(rows)) : getEmptyContent();
  };

const toProducts = extractor('Products', (groups: editorial.ProductGroupRow[]) => ({
  groups,
  madeAt: Date.now(),
}));

const extractors = {
  banner: extractor('MainBanner', editorial.toMainBanners),
  qivfluencer: extractor('UserRanking', editorial.toUserRanking),
  creator: extractor('CreatorRanking', editorial.toCreatorRanking),
  versus: extractor('Versus', editorial.toBattlePairs),
  trends: extractor('Trends', editorial.toTrends),
  feeds: extractor('FeedUsers', editorial.toFeedGroups),
  review: extractor('Reviews', editorial.toReviewGroups),
  hot: extractHots,
  // Its section asks the shop by itself: Home would wait for it. A shop that is switched off has nothing to say.
  shop: (entry: HomeContentsEntry) => (isCommerceRunning() ? toProducts(entry) : getEmptyContent()),
  matching({ content }: HomeContentsEntry) {
    const [row = {}] = nullFilterParseJson<editorial.MatchingDiscountRow>(content, []);
    // Without a row this gives undefined and not an Empty, so the entry holds no place and the
    // sections after it move up by one.
    if (Object.keys(row).length === 0) return undefined;
    return { type: 'MatchingDiscount' as const, content: editorial.toMatchingDiscount(row) };
  },
};

/**
 * What a maker returns, with a promise unwrapped and null and undefined taken out. Section is
 * built from this, so a new extractor adds its type there by itself.
 */
type Made<Maker> = Maker extends (...given: never[]) => infer Result ? NonNullable<Awaited<Result>> : never;

export type Section =
  | { type: 'Home' }
  | { type: 'QuickMenu' }
  | { type: 'Matchings' }
  | { type: 'MatchingOnboarding' }
  | { type: 'EventStatus' }
  | { type: 'CardView'; content: CardViewContent }
  | RecommendedCosmeticsItem
  | Made<(typeof extractors)[keyof typeof extractors]>
  | Made<typeof extractHomeSkinMatchingGoods | typeof extractSlideBanner | typeof extractHomeContentVideo>
  | Made<typeof extractHomeReview>[number];

/** One section of the home list, with its place in it. */
export type HomeContentItem = Section & { seq: number };

export type SectionOf<Type extends Section['type']> = Extract<Section, { type: Type }>;
export type ContentOf<Type extends Section['type']> =
  SectionOf<Type> extends { content: infer Content } ? Content : never;

/** A section whose rows can't be read is left out; the others still show. */
function attempt<Made>(make: () => Made) {
  // Catches only what is thrown while make runs. A promise that make returned could still reject
  // outside of this.
  try {
    return make();
  } catch (error) {
    homeCriticalError('HOME_EXTRACTING_ERROR', error);
    return getEmptyContent();
  }
}

/**
 * Object.hasOwn keeps a category such as "toString" from finding an inherited method. An unknown
 * category gives undefined and so takes no place.
 */
const extract = (entry: HomeContentsEntry) =>
  Object.hasOwn(extractors, entry.categ)
    ? attempt(() => extractors[entry.categ as keyof typeof extractors](entry))
    : undefined;

export async function extractHomeContents({ homeContents = [] }: HomeDocument): Promise<Section[]> {
  // sort works in place, so it gets a copy. Entries with the same sequence stay in the document's
  // order.
  const entries = [...homeContents].sort((a, b) => a.sequence - b.sequence);
  const sections = await Promise.all(entries.map(async (entry) => extract(entry)));
  return sections.filter((section) => section !== undefined);
}

const EDITORS_SHARE = 0.25;

/**
 * An editors' video, if there is one, wins about a quarter of the draws. Otherwise the first of
 * the shuffled personal ones is taken; with none of those the result is undefined, and
 * createContents puts an Empty in its place.
 */
function chooseVideo(document: HomeDocument) {
  const [personal] = shuffled(extractHomeVideos(document));
  const editors = extractHomeContentVideo(document);
  return editors && Math.random() <= EDITORS_SHARE ? editors : personal;
}

const eventStatus = () =>
  isOpenChallenge() && !isJudge() ? ({ type: 'EventStatus' } as const) : getEmptyContent();

const isOnboarding = () => isNewUserInOffsetHour(matchOnboardingShowHours) && hasMission() && !isJudge();

/** The editors' sections with the app's own among them. Empty ones count, so that the places stay the same. */
export async function createContents(document: HomeDocument, codes: CodeTable) {
  const head: Section[] = [{ type: 'Home' }, { type: 'QuickMenu' }];
  // Places count from 0 in the list as the earlier inserts have left it, so the order of these
  // rows matters: Matchings goes in at 3, and only then is 4 the place right after it. The place
  // -2 counts from the end and leaves two sections behind the video.
  const inserts: [place: number, Section[]][] = [
    [3, [{ type: 'Matchings' }]],
    [4, [isOnboarding() ? { type: 'MatchingOnboarding' } : eventStatus()]],
    [8, [attempt(() => extractHomeSkinMatchingGoods(document, codes))]],
    [9, [attempt(() => extractHomeReview(document))].flat()],
    [11, [attempt(() => extractSlideBanner(codes))]],
    [-2, [attempt(() => chooseVideo(document)) ?? getEmptyContent()]],
  ];
  return inserts.reduce(
    (list, [place, sections]) => merge(sections, place, list),
    [...head, ...(await extractHomeContents(document))],
  );
}

/** A card takes the place of the section with its number, and leaves it empty when it isn't active. */
export function placeCards(
  sections: readonly Section[],
  cards: readonly CardViewContent[],
): HomeContentItem[] {
  // Empty sections go before the numbers are given, so Home, Empty and QuickMenu leave Home at 0
  // and QuickMenu at 100. Here all cards are compared, active or not, which is how an inactive one
  // removes a section and shows nothing instead.
  const own = sections
    .filter(({ type }) => type !== 'Empty')
    .map((section, index) => ({ ...section, seq: index * 100 }))
    .filter(({ seq }) => !cards.some((card) => card.seq === seq));
  const shown = cards
    .filter(isActive)
    .map((card) => ({ type: 'CardView' as const, content: card, seq: card.seq }));
  // A card at 150 lands between the sections at 100 and 200 and replaces neither; one with a
  // number past the last section comes at the end.
  return [...own, ...shown].sort((a, b) => a.seq - b.seq);
}
