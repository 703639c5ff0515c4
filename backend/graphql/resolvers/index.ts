import type { Person } from '../../world/people';
import { cosmeticResolvers } from './cosmetics';
import { commentResolvers } from './comments';
import { eventResolvers } from './events';
import { feedResolvers } from './feeds';
import { followResolvers } from './follows';
import { goodsResolvers } from './goods';
import { goodsMatchResolvers } from './goodsMatches';
import { homeResolvers } from './home';
import { reviewResolvers } from './reviews';
import { reviewWritingResolvers } from './reviewWriting';
import { orderResolvers } from './orders';
import { invitationResolvers } from './invitations';
import { profileResolvers } from './profiles';
import { savedResolvers } from './saved';
import { shopResolvers } from './shop';
import { trendResolvers } from './trends';
import { userResolvers } from './users';

/** Answers a root field for the person who asks. The schema has checked the arguments before. */
type Resolver = (args: never, me: Person) => unknown;

export const resolvers: Record<string, Resolver | undefined> = {
  ...commentResolvers,
  ...userResolvers,
  ...cosmeticResolvers,
  ...goodsMatchResolvers,
  ...eventResolvers,
  ...feedResolvers,
  ...followResolvers,
  ...invitationResolvers,
  ...profileResolvers,
  ...savedResolvers,
  ...goodsResolvers,
  ...homeResolvers,
  ...trendResolvers,
  ...reviewResolvers,
  ...reviewWritingResolvers,
  ...shopResolvers,
  ...orderResolvers,
};
