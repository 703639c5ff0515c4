/*
 * Joins the routers of all topics into the single `restRoutes`. Each topic registers its endpoints
 * on its own router when its module is loaded, and the loop below mounts them one after another. A
 * new topic needs both an import and a place in that list, or its endpoints are not reachable
 * through this router.
 */
import { Hono } from 'hono';
import { accountRoutes } from './account';
import { announcementRoutes } from './announcements';
import { brandRoutes } from './brands';
import { channelRoutes } from './channels';
import { codeRoutes } from './codes';
import { developerRoutes } from './developer';
import { eventRoutes } from './events';
import { faceMatchRoutes } from './faceMatches';
import { homeRoutes } from './home';
import { initiativeRoutes } from './initiatives';
import { likeRoutes } from './likes';
import { missionRoutes } from './missions';
import { notificationRoutes } from './notifications';
import { orderTicketRoutes } from './orders';
import { phoneRoutes } from './phone';
import { profileRoutes } from './profile';
import { questionRoutes } from './questions';
import { rankRoutes } from './ranks';
import { reportRoutes } from './reports';
import { reviewRoutes } from './reviews';
import { savedRoutes } from './saved';
import { searchRoutes } from './search';
import { videoRoutes } from './videos';
import { widgetRoutes } from './widgets';

/** One file a topic. */
export const restRoutes = new Hono();

// Hono tries handlers in the order of registration, so if two topics had the same method and path,
// the earlier one would answer.
for (const family of [
  accountRoutes,
  announcementRoutes,
  brandRoutes,
  channelRoutes,
  codeRoutes,
  eventRoutes,
  homeRoutes,
  faceMatchRoutes,
  developerRoutes,
  initiativeRoutes,
  likeRoutes,
  missionRoutes,
  notificationRoutes,
  orderTicketRoutes,
  phoneRoutes,
  profileRoutes,
  questionRoutes,
  rankRoutes,
  reportRoutes,
  reviewRoutes,
  savedRoutes,
  searchRoutes,
  videoRoutes,
  widgetRoutes,
]) {
  // The topics already write out their full paths, hence the mount at the root. `route` takes over
  // the routes present at this moment, so they have to be registered during import.
  restRoutes.route('/', family);
}
