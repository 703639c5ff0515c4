import { Hono } from 'hono';
import { accountRoutes } from './account';
import { codeRoutes } from './codes';
import { initiativeRoutes } from './initiatives';
import { likeRoutes } from './likes';
import { missionRoutes } from './missions';
import { rankRoutes } from './ranks';
import { reportRoutes } from './reports';
import { reviewRoutes } from './reviews';

/** One file a family, as in the app. What no family answers yet ends as 501. */
export const restRoutes = new Hono();

for (const family of [
  accountRoutes,
  codeRoutes,
  initiativeRoutes,
  likeRoutes,
  missionRoutes,
  rankRoutes,
  reportRoutes,
  reviewRoutes,
]) {
  restRoutes.route('/', family);
}
