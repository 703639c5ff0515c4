import * as comments from './comments';
import * as events from './events';
import * as feeds from './feeds';
import * as follows from './follows';
import * as goods from './goods';
import * as home from './home';
import * as likes from './likes';
import * as matching from './matching';
import * as reviews from './reviews';
import * as shop from './shop';
import * as trends from './trends';
import * as users from './users';

export { needed, succeeded, type GraphqlErrorResult } from './answer';
export * from './boards';

/** Every GraphQL request of the app, one function each. */
export const graphqlApi = {
  ...comments,
  ...reviews,
  ...users,
  ...follows,
  ...likes,
  ...matching,
  ...feeds,
  ...trends,
  ...events,
  ...goods,
  ...home,
  ...shop,
};
