import { lazy, type Screens } from '@/components/screens';
import type { FollowTabKey } from '@/entities/person/follow';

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

export const routes: Screens<FollowRoutes> = {
  BlockedUserlist: lazy(() => import('./BlockedUserlistScreen')),
  ContactMain: lazy(() => import('./contacts/ContactMainScreen')),
  FollowTab: lazy(() => import('./FollowScreen')),
  InviteCode: lazy(() => import('./invite/InviteCodeScreen')),
  InviteCoupon: lazy(() => import('./invite/InviteCouponScreen')),
  InviteFriend: lazy(() => import('./invite/InviteFriendScreen')),
  RecommendRozoza: lazy(() => import('./RecommendRozozaScreen')),
  UsingFriendList: lazy(() => import('./contacts/UsingFriendListScreen')),
};
