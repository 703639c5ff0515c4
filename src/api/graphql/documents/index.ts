import { commentDocuments } from './comments.docs';
import { eventDocuments } from './events.docs';
import { feedDocuments } from './feeds.docs';
import { followDocuments } from './follows.docs';
import { goodsDocuments } from './goods.docs';
import { homeDocuments } from './home.docs';
import { likeDocuments } from './likes.docs';
import { matchingDocuments } from './matching.docs';
import { personalColorDocuments } from './personalColor.docs';
import { reviewDocuments } from './reviews.docs';
import { shopDocuments } from './shop.docs';
import { startUpDocuments } from './startUp.docs';
import { trendDocuments } from './trends.docs';
import { userDocuments } from './users.docs';

/**
 * Every GraphQL operation of the app. Of two documents with one key, the later one counts.
 * Those of feeds, trends, events, goods, home and shop are our own: nothing fixes their root fields and arguments, only what
 * their callers read. Whoever connects the real servers fills in theirs.
 */
export const graphqlDocuments = {
  ...startUpDocuments,
  ...commentDocuments,
  ...reviewDocuments,
  ...feedDocuments,
  ...likeDocuments,
  ...userDocuments,
  ...trendDocuments,
  ...eventDocuments,
  ...personalColorDocuments,
  ...followDocuments,
  ...goodsDocuments,
  ...homeDocuments,
  ...shopDocuments,
  ...matchingDocuments,
};
