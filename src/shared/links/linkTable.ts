import { whole } from './fields';
import * as params from './linkParams';
import type { LinkAuth, PushLink } from './pushLink';

type FromLink<Result> = (auth: LinkAuth, link: PushLink, currentRoute: string) => Result;

export interface LinkTableEntry {
  page: keyof ReactNavigation.RootParamList;
  /** Builds the route's parameters; without it the route opens without any. */
  onCreateNavigationOption?: FromLink<object>;
  /** Opens a new screen on top instead of going to an existing one. */
  isPush?: boolean;
  replaceWhenSamePage?: boolean;
  onBeforeNavigate?: FromLink<void>;
}

type Page = LinkTableEntry['page'];

/** A page of which only one is open at a time. */
const place = (page: Page, read?: (link: PushLink) => object): LinkTableEntry => ({
  page,
  ...(read && { onCreateNavigationOption: (_auth, link) => read(link) }),
});

/** A page about one thing: the next one opens above it. */
const detail = (page: Page, read?: (link: PushLink) => object) => ({ ...place(page, read), isPush: true });

export const productDetailLinkKey = 'productDetail';
export const shopEventLinkKey = 'shopEvent';
const productSectionLinkKey = 'productSection';

/** Every name that the app gives to links. Names come from outside, which a map never takes for its own. */
export const linkTable: ReadonlyMap<string, LinkTableEntry> = new Map(
  Object.entries({
    // Cosmetics
    product: detail('CosmeticsDetail', params.cosmetic),
    cosmeticsMultiTab: detail('CosmeticsMultiTab', params.cosmeticsTabs),
    reviewInput: detail('MediaReview', params.reviewWriter),
    rank: place('Rank'),

    // Matching
    camera: place('SelfieCamera'),
    skinMatching: place('SkinMatchingIntroduction'),
    personalColor: place('PersonalColor'),
    cosmeticMatching: place('CosmeticMatching'),
    goingCosmeticMatching: detail('GoingCosmeticMatching', params.cosmeticMatching),

    // Shop
    [productDetailLinkKey]: detail('ProductDetail', ({ productId }) => ({ productId: whole(productId) })),
    [shopEventLinkKey]: detail('ShopEvent', ({ eventNo }) => ({ eventNo: whole(eventNo) })),
    [productSectionLinkKey]: detail('ProductSection', ({ sectionNo }) => ({ sectionNo: whole(sectionNo) })),
    commerceCategory: detail('CommerceCategory', params.shopCategory),
    commerceHome: place('CommerceHome'),

    // People and what they write
    video: detail('VideoDetail', params.video),
    beautyClassVideo: detail('VideoDetail', params.video),
    feeds: detail('FeedDetail', params.feed),
    image_feeds: detail('NewFeedDetail', params.feed),
    yourqiv: detail('YourQiv', ({ yourId }) => ({ yourId: whole(yourId) })),
    invite: place('InviteFriend', ({ inviteCode }) => ({ inviteCode })),

    // Events
    eventdetail: detail('EventDetail', params.eventDetail),
    eventChallenge: { ...place('EventPageChallenge', params.challenge), replaceWhenSamePage: true },
    specialEvent: place('SpecialEvent'),
    collaborationEvent: place('CollaborationEvent'),
    onboardingEventPage: place('OnBoardingEventPage'),
    matchOnboarding: place('MatchOnboarding'),
    trendDetail: detail('TrendDetail', params.trend),

    // Pages that the server builds
    pageView: detail('PageView', ({ contentId, shareImageUri }) => ({ contentId, shareImageUri })),
    webViewer: detail('WebViewer', ({ url, title, idx }) => ({ url, title, idx })),
  }),
);

const numberOf = (name: string, field: string) => (link: PushLink) =>
  link.link === name ? whole(link[field]) : undefined;

export const getProductId = (link: PushLink) => whole(link.productId);
export const getShopEventNo = numberOf(shopEventLinkKey, 'eventNo');
export const getProductSectionNo = numberOf(productSectionLinkKey, 'sectionNo');
