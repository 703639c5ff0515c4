import { lazy, PlainScreen, type Screens } from '@/components/screens';

type FollowRoutes = {
  BlockedUserlist: object | undefined;
  ContactMain: object | undefined;
  FollowTab: object | undefined;
  /** A nickname tells that the person comes from the sign-up. */
  InviteCode: { nickname?: string } | undefined;
  InviteFriend: object | undefined;
  RecommendRozoza: object | undefined;
  UsingFriendList: object | undefined;
};

export const routes: Screens<FollowRoutes> = {
  BlockedUserlist: PlainScreen,
  ContactMain: PlainScreen,
  FollowTab: PlainScreen,
  InviteCode: lazy(() => import('./InviteCodeScreen')),
  InviteFriend: PlainScreen,
  RecommendRozoza: PlainScreen,
  UsingFriendList: PlainScreen,
};
