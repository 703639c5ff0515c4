/*
 * Maps the feed's screen names to lazily loaded components and to the fields that a link may fill
 * in. `FeedRoutes` gives the parameters of each screen, and `Screens<FeedRoutes>` makes the
 * compiler check that the table matches it.
 */
import { lazy, type Screens } from '@/components/screens';
import { flag, text, whole } from '@/shared/links/fields';

export type PostParams = {
  feedId?: number;
  fromPush?: boolean;
  /** The comment at which the board opens, and whether its replies open at once. */
  upIdx?: number;
  isPivotCommentReply?: boolean;
  /** Scrolls to the comments. */
  toComment?: boolean;
  fromTab?: string;
};

type Photos = { imageSources?: readonly { uri: string }[]; initialIndex?: number };

type FeedRoutes = {
  Feed: undefined;
  FeedDetail: PostParams | undefined;
  FeedFollowing: undefined;
  FeedMain: { hashTag?: string } | undefined;
  FeedPhotoPages: Photos | undefined;
  FeedWorryCategory: { tag?: string } | undefined;
  NewFeedDetail: PostParams | undefined;
  /** The same pager, as comments open it. */
  PhotoPage: Photos | undefined;
};

/**
 * Shared by two routes, which differ in name alone. Neither has a `link` entry, unlike the other
 * screens: their parameters hold a list of image sources.
 */
const PhotoPages = lazy(() => import('./photos/PhotoPages'));

/**
 * The link fields of both detail screens. The names have to match those of `PostParams`, so a
 * parameter added there needs a reader here before a link can carry it.
 */
const post = {
  feedId: whole,
  fromPush: flag,
  upIdx: whole,
  isPivotCommentReply: flag,
  toComment: flag,
  fromTab: text,
};

export const routes: Screens<FeedRoutes> = {
  Feed: lazy(() => import('./home/FeedHome'), { link: {} }),
  FeedDetail: lazy(() => import('./detail/FeedDetail'), { link: post }),
  FeedFollowing: lazy(() => import('./following/FeedFollowing'), { link: {} }),
  FeedMain: lazy(() => import('./all/Feed'), { link: { hashTag: text } }),
  FeedPhotoPages: PhotoPages,
  FeedWorryCategory: lazy(() => import('./questions/GeneralFeedList'), { link: { tag: text } }),
  NewFeedDetail: lazy(() => import('./photos/NewFeedDetail'), { link: post }),
  PhotoPage: PhotoPages,
};
