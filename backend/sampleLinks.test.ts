/*
 * Checks that the links a person meets in the sample world can be followed. sampleLinks gathers
 * them, leadsSomewhere turns one into a route with parameters, and the entry of `shows` for that
 * route looks the record up in `world`; a link passes when readRoute accepts it and the lookup
 * gives something truthy. The import without names is there for what loading the module does. A
 * second test follows a single mission, whose cosmetic must occur in some video.
 */
import '../src/app/routes';
import { staticLists } from '../src/entities/mission/staticLists';
import { findLink } from '../src/shared/links/findLink';
import { readRoute } from '../src/shared/links/navigator';
import { sampleLinks, type SampleLink } from './sampleLinks';
import { world } from './world';
import { optionsOf } from './world/derive';

type Params = Record<string, unknown>;

/**
 * No comment asked for counts as fine; otherwise the comment must exist and lie on this very
 * board, such as `163/12` for post 12.
 */
const standsOn = (board: string, comment: unknown) =>
  !comment || world.comments.get(Number(comment))?.board === board;

const isPost =
  (section: number) =>
  ({ feedId, upIdx }: Params) => {
    const post = world.posts.get(Number(feedId));
    return post?.section === section && post.state === 'published' && standsOn(`163/${post.id}`, upIdx);
  };

function isCosmetic({ shopId, goodsNo, selectedOpt, cosmeticTab, reviewId }: Params) {
  // An unknown pair gives an empty id, which ends the checks below as falsy. The tab must be
  // present at least as an empty text, since String(undefined) gives a word that is not in the
  // list.
  const id = world.cosmetics.get([shopId, goodsNo].join('_'))?.id ?? '';
  return (
    id &&
    (!selectedOpt || optionsOf(id).some(({ chasu }) => chasu === selectedOpt)) &&
    (!reviewId || world.reviews.get(Number(reviewId))?.cosmeticId === id) &&
    ['', 'rozozaReview', 'youtubeReview'].includes(String(cosmeticTab))
  );
}

function isVideo({ item }: Params) {
  const { memId, movId, pivotCommentIndex } = item as Params;
  const video = world.videos.get([memId, movId].join('_'));
  return video && standsOn(`161/${video.id}`, pivotCommentIndex);
}

/** Whether the world has what a route is asked to show. A route that is missing here takes no parameters. */
const shows: Record<string, ((params: Params) => unknown) | undefined> = {
  CosmeticsDetail: isCosmetic,
  CosmeticsMultiTab: ({ shopId, goodsNo }) => world.cosmetics.get([shopId, goodsNo].join('_')),
  VideoDetail: isVideo,
  NewFeedDetail: isPost(0),
  FeedDetail: isPost(5),
  ProductDetail: ({ productId }) => world.products.get(Number(productId)),
  ShopEvent: ({ eventNo }) => world.exhibitions.get(Number(eventNo)),
  // A section without products has length 0 and so counts as leading nowhere.
  ProductSection: ({ sectionNo }) => world.productSections.get(Number(sectionNo))?.productIds.length,
  CommerceCategory: ({ categoryId }) => world.shopCategories.get(Number(categoryId)),
  EventDetail: ({ idx }) => world.events.get(Number(idx)),
  TrendDetail: ({ trendId }) => world.trends.get(Number(trendId)),
  PageView: ({ contentId }) => world.features.get(Number(contentId))?.kind === 'story',
  YourQiv: ({ yourId }) => world.people.get(Number(yourId))?.useYn === 'Y',
  Rank: ({ cateId }) => !cateId || world.codes.get(`10111_${cateId as string}`),
};

function leadsSomewhere(sample: SampleLink) {
  // The one link that needs no entry in the table.
  if ('link' in sample && sample.link.link === 'search_keyword') return true;
  const entry = 'link' in sample ? findLink(sample.link.link) : undefined;
  // An unknown link leaves the page undefined, which the default turns into an empty name for
  // readRoute to judge.
  const { page = '', params } =
    'link' in sample
      ? { page: entry?.page, params: entry?.onCreateNavigationOption?.(undefined, sample.link, '') }
      : sample;
  const read = readRoute(page, params);
  // The lookup gets what readRoute returned, not the raw parameters; a page without an entry
  // passes once it is read.
  return read && (shows[page] ?? (() => true))(read as Params);
}

test.each(['member', 'fresh'])('every link that %s meets leads to a route and a record', async (name) => {
  const links = await sampleLinks(world.people.where('email', `${name}@example.com`)[0]!);

  // Without this, an empty list of links would pass the check below.
  expect(links.map(({ source }) => source)).toEqual(
    expect.arrayContaining(['notifications', 'comments', 'storeBlocks', 'card-view', 'homeContents']),
  );
  // Comparing with an empty list makes a failure print the dead links with their sources.
  expect(links.filter((link) => !leadsSomewhere(link))).toEqual([]);
});

test('the mission of jumping through videos leads to a cosmetic that videos show', () => {
  const { navigation } = staticLists.definitionsOfSticker.find(({ uid }) => uid === 121)!;
  const { shopId, goodsNo } = navigation!.params as Params;
  expect(
    world.videos.find(({ cosmeticIds }) => cosmeticIds.includes([shopId, goodsNo].join('_'))),
  ).toBeDefined();
});
