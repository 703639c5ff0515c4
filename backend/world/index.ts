import type { StoredFile } from '../storage/files';
import { HOUR } from '../time';
import { seedAdvertisements } from './advertisements';
import { seedAnnouncements } from './announcements';
import { seedCodes } from './codes';
import { seedComments } from './comments';
import { seedCosmetics } from './cosmetics';
import { eventBoards, seedEvents } from './events';
import { seedHome } from './home';
import { seedMatchings } from './matchings';
import { seedMissions } from './missions';
import { seedNotifications } from './notifications';
import { seedCommunity, seedPeople } from './people';
import { postBoards, seedPosts } from './posts';
import type { Question } from './questions';
import { seedReviews } from './reviews';
import { seedSaved } from './saved';
import { seedShop } from './shop';
import { toTables } from './table';
import { seedTrends, trendBoards } from './trends';
import { seedVideos, videoBoards } from './videos';

/** Each family brings its own kinds of records: a new kind is added there. */
function createWorld(start: number) {
  const base = { ...seedPeople(start), ...seedCosmetics(start) };
  const posts = seedPosts(base, start);
  const reviews = seedReviews(base, start);
  const videos = seedVideos(base, start);
  const trends = seedTrends(base, start);
  const events = seedEvents(base, start);
  const saved = seedSaved({ ...base, likes: reviews.likes }, start);
  const boards = [
    ...videoBoards(videos.videos, base.people),
    ...postBoards(posts.posts),
    ...trendBoards(trends.trends, start),
    ...eventBoards(events.events),
  ];
  const comments = seedComments(boards, base, start);
  const told = { ...base, ...posts, ...reviews, ...videos, comments };

  return {
    /** How far the world's clock is ahead of this machine's. */
    ahead: start - Date.now(),
    eventsBeganAt: start,
    /** How often all access tokens were ended. */
    tokensEnded: 0,
    /** What was uploaded, by bucket and name. */
    files: new Map<string, StoredFile>(),
    /** What was answered to each press that writes; nothing while the numbers of presses mean nothing to the back end. */
    answers: new Map() as Map<string, Promise<Response>> | undefined,
    ...toTables({
      ...told,
      ...trends,
      ...events,
      ...saved,
      ...seedCommunity(base, start),
      ...seedMatchings(told, start),
      ...seedShop(base, start),
      ...seedHome(base),
      ...seedMissions(base, start),
      likes: [...reviews.likes, ...videos.likes, ...saved.likes],
      announcements: seedAnnouncements(start),
      advertisements: seedAdvertisements(base),
      codes: seedCodes(),
      notifications: seedNotifications(told, start),
      questions: [] as Question[],
    }),
  };
}

export type World = ReturnType<typeof createWorld>;

/** The one sample world that all endpoints read and change. Its times are milliseconds since 1970. */
export const world: World = createWorld(Date.now());

/** The world as at the start. The object stays the same, so that everyone who imported it sees it. */
export const resetWorld = (start: number) => {
  Object.assign(world, createWorld(start));
};

export const now = () => Date.now() + world.ahead;

const KOREA = 9 * HOUR;

/** A time as the servers write it: the clock on a Korean wall, wherever this machine stands. */
export const stamp = (time: number) => new Date(time + KOREA).toISOString().slice(0, 19).replace('T', ' ');
