/*
 * Lists the screens around following, blocking, contacts and invitations, with the parameters each
 * one takes. The types bind the callers, while the `link` fields describe what may arrive from a
 * link and have to be kept in step with them by hand.
 */
import { lazy, type Screens } from '@/components/screens';
import type { FollowTabKey } from '@/entities/person/follow';
import { needed, oneOf, text, whole } from '@/shared/links/fields';

/**
 * `isFromMyQiv` is not among the link fields below, so it is for navigation within the app.
 */
export interface FollowTabParams {
  tab: FollowTabKey;
  userId: number;
  nickname?: string;
  /** The lists are the signed-in person's own. */
  isFromMyQiv?: boolean;
}

type FollowRoutes = {
  BlockedUserlist: undefined;
  ContactMain: undefined;
  FollowTab: FollowTabParams;
  /** A nickname tells that the person comes from the sign-up. */
  InviteCode: { nickname?: string } | undefined;
  /** The gifts to mark as new. */
  InviteCoupon: { newCoupons?: number[] } | undefined;
  InviteFriend: undefined;
  RecommendRozoza: undefined;
  UsingFriendList: undefined;
};

/**
 * Each module sits behind its own `import()` and is loaded when that function is called, not with
 * this table. `UsingFriendList` is the one entry without `link`. A wrong `tab` or `userId` matters
 * more than a wrong `nickname`, which is not marked as needed.
 */
export const routes: Screens<FollowRoutes> = {
  BlockedUserlist: lazy(() => import('./BlockedUserlistScreen'), { link: {} }),
  ContactMain: lazy(() => import('./contacts/ContactMainScreen'), { link: {} }),
  FollowTab: lazy(() => import('./FollowScreen'), {
    link: { tab: needed(oneOf('follower', 'following')), userId: needed(whole), nickname: text },
  }),
  InviteCode: lazy(() => import('./invite/InviteCodeScreen'), { link: {} }),
  InviteCoupon: lazy(() => import('./invite/InviteCouponScreen'), { link: {} }),
  InviteFriend: lazy(() => import('./invite/InviteFriendScreen'), { link: {} }),
  RecommendRozoza: lazy(() => import('./RecommendRozozaScreen'), { link: {} }),
  UsingFriendList: lazy(() => import('./contacts/UsingFriendListScreen')),
};
