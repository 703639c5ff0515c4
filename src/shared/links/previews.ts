/*
 * Builds what sharing works with: a link, which opens in the receiver's app, and a card with the
 * type, image and texts shown for it. A factory picks the type code and the link's fields and
 * hands them with the texts to `preview`; those that need one more card field pass the result
 * through `withCard`. Nothing is stored or sent here: share.ts later makes the short link from the
 * two halves.
 */
import { settings } from '@/config/settings';
import type { PushLink } from './pushLink';

/** What a shared card shows, as messengers and comments tell it. */
export const previewTypes = {
  Video: 'V',
  Cosmetics: 'C',
  eventDetail: 'E',
  PersonalColor: 'P',
  Feed: 'F',
  Trend: 'T',
  Event: 'L',
  MyQiv: 'U',
  Selfie: 'S',
  FriendInvite: 'FI',
  CommerceHome: 'CH',
  CosmeticMatchingResult: 'CMR',
  SkinMatchingResult: 'SMR',
  ShopEvent: 'SE',
  VersusHistory: 'VSH',
  PageView: 'PV',
  OnboardingEventPage: 'OE',
  WebViewer: 'W',
} as const;

/**
 * Derived from the table, so a new entry there widens this type as well.
 */
export type PreviewType = (typeof previewTypes)[keyof typeof previewTypes];
type Id = number | string;
type PreviewOption = { id: number };

export interface PreviewCard {
  type?: PreviewType;
  imageUri?: string;
  title?: string;
  subTitle?: string;
  option?: PreviewOption;
  /** The web page to open where the app is missing. */
  redirect?: string;
  trendType?: string;
}

export interface Preview {
  /** What opens on the phone of who gets it. */
  link?: PushLink;
  desc?: PreviewCard;
}

/**
 * The order counts: all three are strings, so a swapped image and title would still compile.
 */
type Texts = [imageUri?: string, title?: string, subTitle?: string];

/**
 * A missing link or type leaves no key behind, while the three texts keep their keys even when
 * undefined.
 */
const preview = (type: PreviewType | undefined, link: PushLink | undefined, ...texts: Texts): Preview => {
  const [imageUri, title, subTitle] = texts;
  return { ...(link && { link }), desc: { ...(type && { type }), imageUri, title, subTitle } };
};

/**
 * Fields of `more` win over those the card has already.
 */
const withCard = ({ link, desc }: Preview, more: PreviewCard): Preview => ({
  link,
  desc: { ...desc, ...more },
});

const types = previewTypes;

/** The cards and links of everything that can be shared. */
export const previewFactories = {
  video: (memId: Id, movId: Id, ...texts: Texts) =>
    preview(types.Video, { link: 'video', memId, movId }, ...texts),

  // The option goes two ways: its id into the link, the whole of it into the card. With `{ id: 3
  // }` the link carries `selectedOpt: 3`; without an option it carries 0.
  cosmetics: (
    shopId: Id,
    goodsNo: Id,
    imageUri?: string,
    title?: string,
    subTitle?: string,
    option?: PreviewOption,
  ) =>
    withCard(
      preview(
        types.Cosmetics,
        { link: 'product', shopId, goodsNo, selectedOpt: option?.id ?? 0 },
        imageUri,
        title,
        subTitle,
      ),
      { option },
    ),

  // Has no type, so `campaignOf` in share.ts counts it as 'internal'.
  productDetail: (productId: Id, ...texts: Texts) =>
    preview(undefined, { link: 'productDetail', productId }, ...texts),

  eventDetail: (idx: Id, ...texts: Texts) =>
    preview(types.eventDetail, { link: 'eventdetail', idx }, ...texts),

  feed: (feedId: Id, ...texts: Texts) => preview(types.Feed, { link: 'feeds', feedId }, ...texts),

  imageFeedDetail: (feedId: Id, ...texts: Texts) =>
    preview(types.Feed, { link: 'image_feeds', feedId }, ...texts),

  // Has no link into the app; `generateUri` passes on the redirect page instead.
  personalColor: (redirect: string, ...texts: Texts) =>
    withCard(preview(types.PersonalColor, undefined, ...texts), { redirect }),

  // The trend type stands on the card alone; the link finds its trend by id.
  trend: (imageUri: string, title: string, trendId: Id, trendType = 'R') =>
    withCard(preview(types.Trend, { link: 'trendDetail', trendId }, imageUri, title), { trendType }),

  event: (link: PushLink, ...texts: Texts) => preview(types.Event, link, ...texts),
  myQiv: (link: PushLink, ...texts: Texts) => preview(types.MyQiv, link, ...texts),

  selfie: (title: string, imageUri?: string) => preview(types.Selfie, { link: 'camera' }, imageUri, title),

  onboardingEventPage: (...texts: Texts) =>
    preview(types.OnboardingEventPage, { link: 'onboardingEventPage' }, ...texts),
  // Shares its type with `onboardingEventPage`, so only the link tells the two apart.
  matchOnboarding: (...texts: Texts) =>
    preview(types.OnboardingEventPage, { link: 'matchOnboarding' }, ...texts),

  webViewer: (title: string, imageUri?: string, subTitle?: string) =>
    preview(
      types.WebViewer,
      { link: 'webViewer', url: `${settings.HOME_URL}/playguide`, title },
      imageUri,
      title,
      subTitle,
    ),

  friendInvite: (
    imageUri: string | undefined,
    title: string,
    subTitle: string | undefined,
    inviteCode: string,
  ) => preview(types.FriendInvite, { link: 'invite', inviteCode }, imageUri, title, subTitle),

  commerceHome: (imageUri: string | undefined, title: string) =>
    preview(types.CommerceHome, { link: 'commerceHome' }, imageUri, title),

  // Leads to the same destination as `cosmetics`, but its own type gives it another campaign. An
  // undefined option number becomes 0.
  cosmeticMatchingResult: (shopId: Id, goodsNo: Id, optionNo: number | undefined, ...texts: Texts) =>
    preview(
      types.CosmeticMatchingResult,
      { link: 'product', shopId, goodsNo, selectedOpt: optionNo ?? 0 },
      ...texts,
    ),

  skinMatchingResult: (...texts: Texts) =>
    preview(types.SkinMatchingResult, { link: 'skinMatching' }, ...texts),

  shopEvent: (imageUri: string | undefined, title: string, eventNo: Id) =>
    preview(types.ShopEvent, { link: 'shopEvent', eventNo }, imageUri, title),
};
