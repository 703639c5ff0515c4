/*
 * Turns a table of drafts into trends, the first member's applications and other people's likes,
 * and gives trends that have started a board for comments. `seedTrends` takes the drafts in order,
 * picks cosmetics of each one's category, takes text and brand from the first pick and places the
 * periods around `start`. A status in a draft becomes an application beside its trend. The likes
 * come last because they need the final trend ids. `trendBoards` works on the finished trends and
 * compares them with the `start` it is given.
 */
import type { TrendTrialReq } from '../graphql/resolverTypes';
import { DAY } from '../time';
import type { BoardSeed } from './comments';
import type { Cosmetic } from './cosmetics';
import type { Person } from './people';
import { createRandom } from './random';

/** A campaign or an article of the magazine. */
export type Trend = {
  /**
   * `FIRST_TREND` plus the draft's place in the table, unless the draft brings its own id.
   */
  id: number;
  /** M magazine, R recruiting, P sampling, N new, S survey. */
  contentType: string;
  title: string;
  text: string;
  tone: string;
  brandId: number;
  /** A campaign is about the first one. */
  cosmeticIds: string[];
  startsAt: number;
  endsAt: number;
  /** The day on which it leads the list; a survey can be answered from then on. */
  showsAt: number;
  /**
   * Seeded as 21 days after `endsAt`: a trend that ended ten days before the start has this eleven
   * days after it.
   */
  reviewBy: number;
  asksPhoto?: boolean;
  hasVideo?: boolean;
  /** Who is preferred, as a code or in words, and what applicants should know first. */
  condition?: string;
  alarmText?: string;
  /** Why nobody may apply. */
  blockedReason?: string;
  /** Some trends lack their head, their products and pictures, or the days of their survey. */
  lacks?: 'header' | 'body' | 'days';
};

type TrendLike = { id: string; trendId: number; userId: number };

/**
 * Seeding makes these for the first person only and leaves `request` unset.
 */
export type TrendTrial = {
  id: number;
  trendId: number;
  userId: number;
  status: 'reg' | 'out' | 'agg' | 'prog' | 'done';
  /** What the applicant sent. */
  request?: TrendTrialReq;
  isShipped?: boolean;
  at: number;
};

export const FIRST_TREND = 801;
/**
 * This points at index 15 of `drafts`, the serum article. A draft inserted before it would move
 * the article to 817 and leave this number on another trend.
 */
export const SERUM_MAGAZINE = FIRST_TREND + 15;
/**
 * One trend and one person give one id, such as "801_12", so a repeated like can be recognised by
 * its id.
 */
export const trendLikeId = (trendId: number, userId: number) => `${trendId}_${userId}`;

const tones = ['#c9566c', '#3f7ea6', '#3f8a74', '#7a63c4', '#c7772f', '#8a5a4a', '#b2568f'];

type Draft = [
  contentType: string,
  title: string,
  categoryId: number,
  /** Days from now. */
  period: [start: number, end: number, show?: number],
  /** How the long-time member's application stands, and whatever else is special. */
  more?: Partial<Trend> & { status?: TrendTrial['status']; isShipped?: boolean },
];

/**
 * The order gives the ids, the tones and the sequence of random picks, so a new draft disturbs
 * least at the end.
 */
const drafts: Draft[] = [
  [
    'R',
    '물빛 틴트,\n먼저 발라 볼 30명',
    2020,
    [-2, 6, 0],
    {
      asksPhoto: true,
      condition: 'qivfluencer',
      alarmText: '발색 사진을 리뷰에 올릴 수 있는 분만 신청해 주세요.',
    },
  ],
  ['P', '진정 세럼\n일주일 샘플 체험', 4030, [-1, 9], { condition: '민감한 피부라면 더 반가워요' }],
  // The developers' panel applies for this one by its number.
  ['R', '장벽 크림\n2주 체험단 모집', 4020, [-3, 4], { id: 9 }],
  ['R', '얇게 밀착되는\n새 쿠션 체험단', 1040, [-4, 3], { status: 'reg' }],
  [
    'P',
    '결 정돈 토너\n미니 사이즈 증정',
    4010,
    [-2, 5],
    { blockedReason: '같은 브랜드의 체험에 최근 선정되어 이번에는 신청할 수 없어요.' },
  ],
  ['S', '선크림 써 보고\n의견을 들려주세요', 8020, [-3, 5, 12]],
  ['S', '토너 패드\n사용감 설문', 4100, [-16, -9, -1], { status: 'prog', isShipped: true }],
  ['R', '곧 열려요,\n음영 팔레트 체험단', 3020, [3, 10]],
  ['N', '오늘 나온\n벨벳 립스틱', 2010, [-1, 20], { hasVideo: true }],
  ['R', '수분 앰플\n한 달 체험단', 4030, [-18, -10], { status: 'prog', isShipped: true }],
  ['R', '생기 블러셔\n컬러 체험단', 1080, [-9, -2], { status: 'agg' }],
  ['P', '약산성 클렌저\n샘플 체험', 5010, [-30, -23], { status: 'out' }],
  ['R', '보송한 선스틱\n체험단', 8010, [-60, -52], { status: 'done' }],
  ['M', '환절기 피부가\n보내는 신호들', 4020, [-2, 365]],
  ['M', '틴트 오래가게\n바르는 순서', 2020, [-6, 365]],
  ['M', '세럼, 두 가지를\n같이 써도 될까?', 4030, [-11, 365]],
  ['M', '선크림은\n얼마나 발라야 할까', 8020, [-19, 365]],
  ['M', '팔레트 하나로\n일주일 버티기', 3020, [-27, 365]],
  ['S', '클렌징 습관\n설문', 5010, [-45, -38, -30]],
  ['S', '수분 크림\n2주 사용 설문', 4020, [-12, -5, 6], { status: 'agg', isShipped: true }],
  ['M', '화장품 없이\n쉬어 가는 하루', 4100, [-33, 365], { lacks: 'body' }],
  ['S', '여름 피부\n고민 설문', 8010, [-70, -62], { status: 'agg', isShipped: true, lacks: 'days' }],
  ['P', '미스트\n샘플 체험', 4010, [-80, -72], { status: 'out', lacks: 'header' }],
];

const article = (name: string) =>
  [
    '좋다는 제품은 많은데 내 피부에는 무엇이 맞는지 헷갈리셨죠? 에디터들이 2주 동안 아침저녁으로 직접 써 보며 기록했어요.',
    `가장 손이 자주 간 건 ${name}. 한 번에 많이 바르기보다 얇게 두 번 나눠 바를 때 훨씬 편안했어요.`,
    '새 제품은 한 번에 하나씩만 들여 보세요. 무엇이 잘 맞았는지 피부가 금방 알려 줄 거예요.',
  ].join('\n\n');

const invitation = (name: string) =>
  `${name}, 누구보다 먼저 만나 보세요. 꾸준히 써 보고 느낀 그대로를 들려주시면 돼요.`;

export function seedTrends(
  { people, cosmetics }: { people: Person[]; cosmetics: Cosmetic[] },
  start: number,
) {
  const random = createRandom(33);
  const [member, ...others] = people;
  const trials: TrendTrial[] = [];

  const trends = drafts.map(([contentType, title, category, [from, to, show = from], more = {}], index) => {
    // These two belong to the application, so they are taken out before the rest is spread into
    // the trend.
    const { status, isShipped, ...special } = more;
    const alike = cosmetics.filter(
      ({ categoryId, isDiscontinued }) => categoryId === category && !isDiscontinued,
    );
    const shown = random.some(alike, contentType === 'M' ? 3 : 1);
    // The first pick names the trend's text and brand. Each category in the drafts therefore needs
    // a cosmetic that is not discontinued; with none, this line throws.
    const { name, brandId } = shown[0]!;
    // `special` is spread last so that a draft can replace computed values, as id 9 replaces 803.
    // A period of `[-3, 5, 12]` starts three days before `start`, ends five days after it, shows
    // on day 12 and has its `reviewBy` on day 26.
    const trend: Trend = {
      id: FIRST_TREND + index,
      contentType,
      title,
      text: (contentType === 'M' ? article : invitation)(name),
      tone: tones[index % tones.length]!,
      brandId,
      cosmeticIds: shown.map(({ id }) => id),
      startsAt: start + from * DAY,
      endsAt: start + to * DAY,
      showsAt: start + show * DAY,
      reviewBy: start + (to + 21) * DAY,
      ...special,
    };
    // Applications are numbered by their own count: the cushion at index 3 gets 8501 and the toner
    // pads at index 6 get 8502.
    if (status && member) {
      trials.push({
        id: 8501 + trials.length,
        trendId: trend.id,
        userId: member.id,
        status,
        isShipped,
        at: trend.startsAt + DAY,
      });
    }
    return trend;
  });

  // The likes are drawn from `others`, so the first member begins with none.
  const likes = trends.flatMap(({ id: trendId }) =>
    random
      .some(others, random.whole(4, 30))
      .map(({ id: userId }): TrendLike => ({ id: trendLikeId(trendId, userId), trendId, userId })),
  );
  return { trends, trendLikes: likes, trendTrials: trials };
}

/**
 * A trend that starts at or after `start` gets no board, which leaves out the palette draft that
 * opens on day 3. The remainder spreads the roots from 2 to 7: trend 801 leaves 3 and gets 5.
 */
export const trendBoards = (trends: Trend[], start: number) =>
  trends
    .filter(({ startsAt }) => startsAt < start)
    .map(({ id, startsAt }): BoardSeed => ({
      category: 164,
      bbsId: id,
      since: startsAt,
      roots: 2 + (id % 6),
    }));
