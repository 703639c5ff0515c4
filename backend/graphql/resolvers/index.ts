/*
 * Joins the groups of resolvers into the one table that holds a function under each resolver's
 * name. The groups stay independent of this table, and a new group takes effect only once it is
 * spread here.
 */
import type { Resolvers } from '../resolverTypes';
import { colorTestResolvers } from './colorTests';
import { commentResolvers } from './comments';
import { cosmeticResolvers } from './cosmetics';
import { feedResolvers } from './feeds';
import { followResolvers } from './follows';
import { goodsResolvers } from './goods';
import { goodsMatchResolvers } from './goodsMatches';
import { goodsVideoResolvers } from './goodsVideos';
import { homeResolvers } from './home';
import { invitationResolvers } from './invitations';
import { missionResolvers } from './missions';
import { orderResolvers } from './orders';
import { partnerCouponResolvers } from './partnerCoupons';
import { pointResolvers } from './points';
import { profileResolvers } from './profiles';
import { reviewResolvers } from './reviews';
import { reviewWritingResolvers } from './reviewWriting';
import { savedResolvers } from './saved';
import { shopResolvers } from './shop';
import { skinMatchResolvers } from './skinMatches';
import { trendResolvers } from './trends';
import { userResolvers } from './users';
import { videoResolvers } from './videos';

/**
 * A later spread silently replaces an earlier resolver of the same name, so a name should belong
 * to one group only. The annotation asks for the full `Resolvers`: a required one that no group
 * brings is a type error here, which a group checked as `Partial` can't report.
 */
export const resolvers: Resolvers = {
  ...colorTestResolvers,
  ...commentResolvers,
  ...userResolvers,
  ...cosmeticResolvers,
  ...goodsMatchResolvers,
  ...skinMatchResolvers,
  ...feedResolvers,
  ...followResolvers,
  ...invitationResolvers,
  ...pointResolvers,
  ...profileResolvers,
  ...savedResolvers,
  ...goodsResolvers,
  ...goodsVideoResolvers,
  ...homeResolvers,
  ...trendResolvers,
  ...partnerCouponResolvers,
  ...missionResolvers,
  ...reviewResolvers,
  ...reviewWritingResolvers,
  ...shopResolvers,
  ...orderResolvers,
  ...videoResolvers,
};
