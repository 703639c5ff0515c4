import { seedAdvertisements } from './advertisements';
import { seedAnnouncements } from './announcements';
import { seedBrands } from './brands';
import { seedCategories } from './categories';
import { seedCodes } from './codes';
import { seedColorTests } from './colorTests';
import { seedComments } from './comments';
import { seedCosmetics } from './cosmetics';
import { seedCrowd } from './crowd';
import { eventBoards, seedEvents } from './events';
import { seedGoodsMatches } from './goodsMatches';
import { seedBattles } from './home/battles';
import type { ContentView } from './home/contentViews';
import { seedFeatures } from './home/features';
import { seedMissions } from './missions';
import { seedMatchings, type SkinAlarm } from './matchings';
import { seedNotifications } from './notifications';
import { seedPeople, seedSignIns, type PhoneCode } from './people';
import { postBoards, seedPosts } from './posts';
import type { QuestionReview } from './reviewQuestions';
import { seedReviews } from './reviews';
import { seedSaved } from './saved';
import { seedShop } from './shop';
import type { Question } from './questions';
import { Table } from './table';
import { seedTrends, trendBoards } from './trends';
import type { StoredFile } from '../storage/files';
import { seedUsefulMarks } from './usefulMarks';
import { seedVideos, sproutCreators, videoBoards, type ChannelApplication } from './videos';

function createWorld(start: number) {
  const { people, follows } = seedPeople(start);
  const brands = seedBrands();
  const categories = seedCategories();
  const { cosmetics, options } = seedCosmetics(brands, start);
  const { posts, postLikes, ballots } = seedPosts({ people, cosmetics, options, categories }, start);
  const { reviews, likes } = seedReviews(people, cosmetics, options, start);
  const shop = seedShop(people, cosmetics, options, start);
  const { creators, videos, videoLikes, watches } = seedVideos({ people, cosmetics, options }, start);
  const { trends, trendLikes, trendTrials } = seedTrends(people, cosmetics, start);
  const saved = seedSaved({ people, brands, cosmetics, likes }, start);
  const crowd = seedCrowd(people, follows, start);
  const { skinMatches, faceMatches } = seedMatchings(people, creators, start);
  const promotions = seedEvents(people, start);
  // Each family with comments names its boards here.
  const boards = [
    ...videoBoards(videos, people),
    ...postBoards(posts),
    ...trendBoards(trends, start),
    ...eventBoards(promotions.events.all()),
  ];
  const comments = seedComments(boards, people, cosmetics, start);

  return {
    /** How far the world's clock is ahead of this machine's. */
    ahead: start - Date.now(),
    people: new Table([...people, ...crowd.people]),
    signIns: new Table(seedSignIns(people)),
    announcements: new Table(seedAnnouncements(start)),
    phoneCodes: new Table<PhoneCode>(),
    follows: new Table([...follows, ...crowd.follows]),
    blocks: new Table(crowd.blocks),
    posts: new Table(posts),
    postLikes: new Table(postLikes),
    ballots: new Table(ballots),
    brands: new Table(brands),
    categories: new Table(categories),
    cosmetics: new Table(cosmetics),
    options: new Table(options),
    skinMatches: new Table(skinMatches),
    skinAlarms: new Table<SkinAlarm>(),
    faceMatches: new Table(faceMatches),
    colorTests: new Table(seedColorTests(people, start)),
    goodsMatches: new Table(seedGoodsMatches(people, cosmetics, start)),
    questions: new Table<Question>(),
    reviews: new Table(reviews),
    questionReviews: new Table<QuestionReview>(),
    likes: new Table([...likes, ...videoLikes, ...saved.brandLikes]),
    folders: new Table(saved.folders),
    goodsVisits: new Table(saved.visits),
    creators: new Table([...creators, ...sproutCreators()]),
    videos: new Table(videos),
    usefulMarks: new Table(seedUsefulMarks(videos, people)),
    watches: new Table(watches),
    channelApplications: new Table<ChannelApplication>(),
    comments: new Table(comments),
    ...shop,
    features: new Table(seedFeatures(cosmetics)),
    contentViews: new Table<ContentView>(),
    battles: new Table(seedBattles(cosmetics)),
    ...promotions,
    trends: new Table(trends),
    trendLikes: new Table(trendLikes),
    trendTrials: new Table(trendTrials),
    ...seedMissions(people, start),
    codes: new Table(seedCodes()),
    advertisements: new Table(seedAdvertisements({ cosmetics, options, brands, categories })),
    /** What was uploaded, by bucket and name. */
    files: new Map<string, StoredFile>(),
    notifications: new Table(
      seedNotifications({ people, follows, reviews, cosmetics, posts, videos, comments }, start),
    ),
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

const KOREA = 9 * 3_600_000;

/** A time as the servers write it: the clock on a Korean wall, wherever this machine stands. */
export const stamp = (time: number) => new Date(time + KOREA).toISOString().slice(0, 19).replace('T', ' ');
