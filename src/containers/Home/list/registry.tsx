/*
 * Maps each type of Home section to its height and its drawing, so the list can place rows without
 * measuring them. Entries are made by three helpers that differ in the frame around a section and
 * in the gap above it. Home first drops what `canDraw` refuses, then reads heights for the
 * positions and fetches the renderer for each row. A height and its drawing have to change
 * together, since a wrong height shifts the positions of all rows below.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { homeCriticalError } from '@/api/logging/errors';
import { Box } from '@/components/HomeBlock';
import type { RefreshInfo } from '@/entities/cosmetic/recommendations';
import {
  getRecommendedCosmeticsHeight,
  RecommendedCosmetics,
} from '@/entities/cosmetic/RecommendedCosmetics';
import { isTitleLong, RecommendedVideo } from '@/entities/video/RecommendedVideo';
import { color, font, RN_ELEMENTS_HEIGHT, unit2x } from '@/theme';
import { CardViewComponent, getCardHeight } from '../cards/cardViews';
import type { ContentOf, Section, SectionOf } from '../contents/assemble';
import { EventStatus } from '../missions/EventStatus';
import { MatchingOnboardingButton } from '../missions/MatchingOnboardingButton';
import { CONTENT_HEIGHT as MATCHINGS_HEIGHT, Matchings, MatchingTooltip } from '../quickMenu/Matchings';
import { CONTENT_HEIGHT as QUICK_MENU_HEIGHT, QuickMenu } from '../quickMenu/QuickMenu';
import { MainBanner, mainBannerContentHeight, SLIDE_BANNER_HEIGHT, SlideBanner } from '../sections/banners';
import { Trends, getCampaignsHeight } from '../sections/campaigns';
import { FeedUsers, GROUPS_HEIGHT, Reviews } from '../sections/groups';
import { getHomeReviewCardHeight, HomeReview, type HomeReviewHandle } from '../sections/HomeReview';
import { Hots, HOTS_HEIGHT } from '../sections/hots/Hots';
import { CreatorRanking, RANKING_HEIGHT, UserRanking } from '../sections/rankings';
import { MatchingDiscount, MatchingDiscountHeight } from '../sections/shop/MatchingDiscount';
import { contentHeight as PRODUCTS_HEIGHT, Products } from '../sections/shop/Products';
import { CONTENT_HEIGHT as SKIN_HEIGHT, SkinMatchingCosmetics } from '../sections/SkinMatchingCosmetics';
import { contentHeight as VERSUS_HEIGHT, Versus } from '../sections/Versus';
import { MainHeader } from './MainHeader';

/**
 * What a row gets besides its section. Home builds it for each row, and most renderers use none or
 * one of its fields.
 */
export interface RendererContext {
  /** Some of the row is on the screen. */
  isVisible: boolean;
  /**
   * Passed on to the recommended cosmetics, together with the `refresh` of their section.
   */
  onChangeContent: (refreshInfo: RefreshInfo) => Promise<void>;
  homeReviewCardRef: Ref<HomeReviewHandle>;
}

type Renderer<Item> = (item: Item, context: RendererContext) => ReactNode;
/**
 * A number for sections that are equally high whatever they contain, a function for those whose
 * contents decide.
 */
type Height<Item> = number | ((item: Item) => number);

/** No row is measured: each section says how high it is drawn, with the gap above it. */
interface Entry<Item> {
  /**
   * Includes the gap above the section, because the row has exactly this height and leaves no
   * space of its own.
   */
  height: (item: Item) => number;
  render: Renderer<Item>;
}

const GAP = unit2x(20);

/**
 * `gap` is only added to the height; drawing it is up to `render`. The helpers below do so with a
 * margin of the same size. Matchings has its gap in the height and draws its own `Box`, because
 * the tooltip must stand outside that box.
 */
const plain = <Item,>(height: Height<Item>, render: Renderer<Item>, gap = 0): Entry<Item> => ({
  height: (item) => gap + (typeof height === 'number' ? height : height(item)),
  render,
});

/**
 * For sections that reach from edge to edge: a bare view with the gap as its margin, without the
 * frame of `Box`.
 */
const wide = <Item,>(height: Height<Item>, render: Renderer<Item>) =>
  plain<Item>(height, (item, context) => <View style={styles.wide}>{render(item, context)}</View>, GAP);

/**
 * Like `wide`, but the gap is given to `Box`, which draws the section inside its frame.
 */
const boxed = <Item,>(height: Height<Item>, render: Renderer<Item>) =>
  plain<Item>(height, (item, context) => <Box marginTop={GAP}>{render(item, context)}</Box>, GAP);

/**
 * Adds up the parts in design units and scales the sum once. Two cosmetics, a description and a
 * short title give 269 + 156 + 5 + 24 = 454; no cosmetics, no description and a long title give
 * 269 - 25 + 48 = 292. The 5 units are needed only if there is a cosmetic at all.
 */
const getVideoHeight = ({ cosmetics: { length }, desc, title }: ContentOf<'RecommendedVideo'>) =>
  unit2x(269 + 78 * length + (length > 0 ? 5 : 0) - (desc ? 0 : 25) + (isTitleLong(title) ? 48 : 24));

/** Two reviews are all that one page shows. */
const hasMoreReviews = ({ content }: SectionOf<'HomeReview'>) => content.length > 2;

/**
 * The mapped type ties each key to the contents of its own section, so a renderer can't be given
 * to the wrong type. Keys are optional: a type without an entry compiles and is left out of the
 * list by `canDraw`.
 */
const registry: { [Type in Section['type']]?: Entry<SectionOf<Type>> } = {
  Home: plain(RN_ELEMENTS_HEIGHT, () => <MainHeader />),
  QuickMenu: plain(QUICK_MENU_HEIGHT, () => <QuickMenu />),
  Matchings: plain(GAP + MATCHINGS_HEIGHT, () => (
    <>
      <Box marginTop={GAP}>
        <Matchings />
      </Box>
      <MatchingTooltip />
    </>
  )),
  MatchingOnboarding: wide(unit2x(50), () => <MatchingOnboardingButton />),
  EventStatus: wide(unit2x(90), () => <EventStatus />),
  MainBanner: boxed(unit2x(mainBannerContentHeight), ({ content }, { isVisible }) => (
    <MainBanner banners={content} isVisible={isVisible} />
  )),
  SlideBanner: boxed(SLIDE_BANNER_HEIGHT, ({ content }, { isVisible }) => (
    <SlideBanner banners={content} isVisible={isVisible} />
  )),
  Hots: wide(HOTS_HEIGHT, ({ content }, { isVisible }) => <Hots hots={content} isVisible={isVisible} />),
  UserRanking: wide(RANKING_HEIGHT, ({ content }) => <UserRanking {...content} />),
  CreatorRanking: wide(RANKING_HEIGHT, ({ content }) => <CreatorRanking {...content} />),
  Versus: boxed(VERSUS_HEIGHT, ({ content }) => <Versus cosmeticPairs={content} />),
  Trends: boxed(
    ({ content }) => getCampaignsHeight(content),
    ({ content }) => <Trends trends={content} />,
  ),
  FeedUsers: boxed(GROUPS_HEIGHT, ({ content }) => <FeedUsers feedUsers={content} />),
  Reviews: boxed(GROUPS_HEIGHT, ({ content }) => <Reviews data={content} />),
  Products: boxed(PRODUCTS_HEIGHT, ({ content }) => <Products {...content} />),
  MatchingDiscount: boxed(MatchingDiscountHeight, ({ content }) => <MatchingDiscount content={content} />),
  RecommendedSkinMatchingCosmetics: boxed(SKIN_HEIGHT, ({ content }) => (
    <SkinMatchingCosmetics {...content} />
  )),
  RecommendedCosmetics: boxed(getRecommendedCosmeticsHeight, ({ content, refresh }, { onChangeContent }) => (
    <RecommendedCosmetics {...content} refreshInfo={refresh} onChangeContent={onChangeContent} />
  )),
  RecommendedVideo: boxed(
    ({ content }) => getVideoHeight(content),
    ({ content }) => <RecommendedVideo {...content} />,
  ),
  HomeReview: boxed(
    (item) => getHomeReviewCardHeight(hasMoreReviews(item)),
    (item, { homeReviewCardRef }) => (
      <HomeReview
        ref={homeReviewCardRef}
        homeReviews={item.content}
        isShowMoreButton={hasMoreReviews(item)}
      />
    ),
  ),
  CardView: plain(
    ({ content }) => getCardHeight(content),
    ({ content }) => {
      // A card type that isn't in the map gives undefined, and the row then stays empty instead of
      // failing.
      const Card = CardViewComponent.get(content.type);
      return Card && <Card {...content} />;
    },
  ),
  StagingView: boxed(unit2x(60), ({ content }) => <Text style={styles.notice}>{content}</Text>),
};

// The table is checked type by type; the compiler can't follow that through a lookup.
const entryOf = ({ type }: Section) => registry[type] as Entry<Section> | undefined;

/**
 * Undefined for an unknown type; the row calls it with `?.` and draws nothing.
 */
export const getRenderer = (item: Section) => entryOf(item)?.render;
/**
 * Zero for an unknown type, which is what `canDraw` takes as a refusal.
 */
export const getHeight = (item: Section) => entryOf(item)?.height(item) ?? 0;

/** Staff type much of what sections show, and servers learn of things that this version doesn't know. */
export function canDraw(item: Section) {
  // Height functions read the contents, so a missing field can throw here, before the list exists
  // and outside any boundary. Catching it costs one section instead of the whole screen. A height
  // of NaN is refused too, since NaN > 0 is false. Errors that come up only in drawing are left to
  // `SectionBoundary`.
  try {
    return getHeight(item) > 0;
  } catch (error) {
    // Reported under the same name as failures in drawing, so both kinds turn up together in the
    // log.
    homeCriticalError('HOME_DRAWING_ERROR', error);
    return false;
  }
}

/** The list uses a row again for another of the same type, so those of one type are equally high. */
export const getCombinedType = (item: Section) => `${item.type}_${getHeight(item)}`;

/**
 * The margin of `wide` must equal the gap that the helper of the same name adds to the height;
 * otherwise the section is cut off or leaves a blank strip.
 */
const styles = StyleSheet.create({
  wide: { marginTop: GAP },
  notice: { ...font.baseR26, lineHeight: unit2x(18), padding: unit2x(12), color: color.gray_400 },
});
