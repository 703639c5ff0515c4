import type { Resolvers } from '../resolverTypes';
import { colorTestResolvers } from './colorTests';
import { cosmeticResolvers } from './cosmetics';
import { commentResolvers } from './comments';
import { feedResolvers } from './feeds';
import { followResolvers } from './follows';
import { goodsResolvers } from './goods';
import { goodsMatchResolvers } from './goodsMatches';
import { goodsVideoResolvers } from './goodsVideos';
import { homeResolvers } from './home';
import { missionResolvers } from './missions';
import { reviewResolvers } from './reviews';
import { reviewWritingResolvers } from './reviewWriting';
import { orderResolvers } from './orders';
import { invitationResolvers } from './invitations';
import { pointResolvers } from './points';
import { partnerCouponResolvers } from './partnerCoupons';
import { profileResolvers } from './profiles';
import { savedResolvers } from './saved';
import { shopResolvers } from './shop';
import { trendResolvers } from './trends';
import { skinMatchResolvers } from './skinMatches';
import { userResolvers } from './users';
import { videoResolvers } from './videos';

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
