/*
 * Lists the screens about followers, contacts and invitations, some of them seen by another person
 * than the long-time member. Where a row needs contacts, they are granted before its screen opens.
 */
import { tour } from './guide';
import type { Hands } from './guide/row';

const allowContacts = ({ page }: Hands) =>
  page.evaluate(() => window.device.permission('READ_CONTACTS', 'granted'));

/**
 * Built for whoever holds the phone, so in the row named nobody it asks for the fresh member's own
 * list.
 */
const own =
  (tab: 'follower' | 'following') =>
  ({ me }: Hands) => ({ tab, userId: me.id, nickname: me.nickname, isFromMyQiv: true });

tour([
  { route: 'FollowTab', params: own('follower') },
  { route: 'FollowTab', name: 'following', params: own('following') },
  { route: 'FollowTab', name: 'nobody', as: 'fresh member', params: own('following') },
  { route: 'RecommendRozoza' },
  { route: 'BlockedUserlist' },
  { route: 'ContactMain', before: allowContacts },
  { route: 'ContactMain', name: 'unverified', as: 'friend' },
  { route: 'ContactMain', name: 'asking', step: ({ page }) => page.getByRole('dialog').waitFor() },
  { route: 'UsingFriendList', before: allowContacts },
  { route: 'InviteCode' },
  { route: 'InviteFriend' },
  { route: 'InviteCoupon' },
  { route: 'InviteCoupon', name: 'none', as: 'fresh member' },
]);
