/*
 * Serves trends, which are either articles or campaigns that take applications, and keeps
 * applications and likes. trendRecord shapes a trend for the person who asks, and trialRecord lays
 * an application's own fields over that same record. Counts and flags are worked out from the
 * world's rows on each request, so a new like or application shows at once in lists and details.
 * Applying and liking report refusals as negative codes and don't throw.
 */
import { siteAddress } from '../../addresses';
import { pageOf } from '../../paging';
import { DAY } from '../../time';
import { now, stamp, world } from '../../world';
import { countComments } from '../../world/boards';
import { newestFirst, optionsOf } from '../../world/derive';
import type { Person } from '../../world/people';
import { videosOf } from '../../world/rankings';
import { trendLikeId, type Trend, type TrendTrial } from '../../world/trends';
import type { Resolvers } from '../resolverTypes';

const WEEKDAYS = '일월화수목금토';
const CHOICES = 4;

/** "2023년 5월 10일 (수)" */
function koreanDate(time: number) {
  // The first ten characters of the stamp are the date alone. JavaScript reads such a date as
  // midnight UTC, so the UTC getters below give back the same day in whatever time zone the server
  // runs.
  const day = new Date(stamp(time).slice(0, 10));
  return `${day.getUTCFullYear()}년 ${day.getUTCMonth() + 1}월 ${day.getUTCDate()}일 (${WEEKDAYS[day.getUTCDay()]})`;
}

const isCampaign = ({ contentType }: Trend) => 'RPS'.includes(contentType);
/**
 * Both ends are exclusive: at endsAt itself a campaign is already closed, which agrees with the
 * check in applyTrendTrial.
 */
const takesApplications = (trend: Trend) =>
  isCampaign(trend) && trend.startsAt < now() && now() < trend.endsAt;

export const openTrends = () => world.trends.filter(takesApplications);

/**
 * Finds the person's application to a trend, if there is one. It feeds the applyMe flag and also
 * limits each person to one application per trend.
 */
const trialOf = (trendId: number, me: Person) =>
  world.trendTrials.where('userId', me.id).find((trial) => trial.trendId === trendId);

/** A campaign offers some shades of its cosmetic, an article shows one of each. */
export const trendGoods = (trend: Trend) =>
  trend.cosmeticIds.flatMap((id) => {
    const cosmetic = world.cosmetics.get(id)!;
    const shades = optionsOf(id).slice(0, isCampaign(trend) ? CHOICES : 1);
    // A cosmetic without shades still needs a row, so one undefined shade stands in and the row
    // gets option 0. A campaign for a cosmetic with six shades yields four rows, an article one.
    return (shades.length > 0 ? shades : [undefined]).map((shade) => ({
      id,
      option: shade?.chasu ?? 0,
      name: cosmetic.name,
      brandName: world.brands.get(cosmetic.brandId)?.name ?? '',
      optionNm: shade?.name,
      chasuImg: shade?.image,
      colorImg: shade?.colorImage,
      rgbCd: shade?.rgb,
      rCount: videosOf(cosmetic),
      isReviewed: isCampaign(trend) ? '1' : '0',
    }));
  });

/**
 * The pairs are flattened, so messages is a list of six strings in which labels and values
 * alternate; a reader has to take them two by two. The announcement falls one day after the
 * campaign ends.
 */
const footerOf = ({ contentType, startsAt, endsAt, reviewBy }: Trend) => ({
  content: JSON.stringify({ notice: '제품은 발표 후 3일 안에 차례로 보내 드려요.' }),
  messages: [
    ['모집 기간', `${koreanDate(startsAt)} ~ ${koreanDate(endsAt)}`],
    [contentType === 'R' ? '체험단 발표' : '당첨자 발표', koreanDate(endsAt + DAY)],
    [contentType === 'S' ? '설문 마감' : '리뷰 마감', koreanDate(reviewBy)],
  ].flat(),
});

const poll = [
  { question: '제품을 고를 때 무엇을 가장 먼저 보나요?', answer: ['성분', '사용감', '가격', '후기'] },
  { question: '요즘 가장 큰 고민을 알려 주세요.', subjective: true },
];

/**
 * The lacks field names a part that this trend goes without, and that part is sent as null or left
 * out: a missing header takes the footer with it, and a missing body leaves only its text. A like
 * count of 0 is sent as null. optionType is 1 only for a campaign with more than one row of goods,
 * and trialRecord relies on it.
 */
function trendRecord(trend: Trend, me: Person) {
  const { id, contentType, brandId, lacks } = trend;
  const brandName = world.brands.get(brandId)?.name ?? '';
  const goods = trendGoods(trend);
  return {
    id,
    contentType,
    brandId,
    header:
      lacks === 'header'
        ? null
        : {
            image: `${id}.${trend.hasVideo ? 'mp4' : 'jpg'}`,
            thumbnail: `${id}.jpg`,
            brandName,
            title: trend.title,
          },
    body: {
      content: trend.text,
      ...(lacks !== 'body' && { images: [`${id}_1.jpg,${id}_2.jpg`], goods }),
    },
    footer: isCampaign(trend) && lacks !== 'header' ? footerOf(trend) : null,
    likes: world.trendLikes.where('trendId', id).length || null,
    likeMe: world.trendLikes.get(trendLikeId(id, me.id)) !== undefined,
    commentCnt: countComments(164, id, me),
    startTime: stamp(trend.startsAt),
    endTime: stamp(trend.endsAt),
    showTime: lacks === 'days' ? null : stamp(trend.showsAt),
    reviewTime: lacks === 'days' ? null : stamp(trend.reviewBy),
    applyMe: trialOf(id, me) !== undefined,
    recipient: brandName,
    meta: JSON.stringify({
      showImageInput: trend.asksPhoto ? 'Y' : 'N',
      expectationDesc: trend.asksPhoto ? '요즘 즐겨 쓰는 제품의 사진을 한 장 올려 주세요.' : '',
      condition: trend.condition,
      alarmText: trend.alarmText,
    }),
    optionType: isCampaign(trend) && goods.length > 1 ? 1 : 0,
    poll: contentType === 'R' ? poll : null,
    url: contentType === 'S' ? webAddress('survey') : null,
  };
}

/**
 * Stands below its first use, which works because trendRecord runs only on requests, when the
 * whole module has been evaluated.
 */
const webAddress = (page: string) => siteAddress(`trend/${page}`);

function trialRecord({ id, trendId, status, request, isShipped }: TrendTrial, me: Person) {
  const record = trendRecord(world.trends.get(trendId)!, me);
  const first = record.body.goods?.[0];
  // An empty list of options counts as no choice, so that goodsOption can fall back to the first
  // row of goods, and to null where there is nothing to choose.
  const chosen = request?.goodsOptions?.length ? request.goodsOptions : undefined;
  // A single visible review for this application turns its status into done, whatever status is
  // stored. Hiding the last one brings the stored status back.
  const reviews = world.reviews
    .where('userId', me.id)
    .filter(({ trialId, useYn }) => trialId === id && useYn === 'Y')
    .map(({ cosmeticId, chasu }) => `${cosmeticId}_${chasu}`);
  return {
    ...record,
    id,
    trendId,
    status: reviews.length > 0 ? 'done' : status,
    goodsOption: chosen ?? (first && record.optionType === 1 ? [`${first.id}_${first.option}`] : null),
    invoiceNo: isShipped ? webAddress('parcel') : null,
    reviews,
  };
}

export const trendResolvers = {
  /** Pages count from 1. */
  listTrends: ({ page, size, status }, me) =>
    pageOf(status === 'open' ? openTrends() : world.trends.all(), page, size).map((trend) =>
      trendRecord(trend, me),
    ),

  detailTrend({ trendId }, me) {
    const trend = world.trends.get(trendId);
    return trend && trendRecord(trend, me);
  },

  listTrendTrials: (_, me) =>
    newestFirst(world.trendTrials.where('userId', me.id)).map((trial) => trialRecord(trial, me)),

  blockedTrial: ({ trendId }) => world.trends.get(trendId)?.blockedReason ?? '',

  applyTrendTrial({ req }, me) {
    const { trendId } = req;
    const trend = world.trends.get(trendId);
    // Comes before the other checks, so a trend that has ended answers -3 even to somebody who has
    // applied. Unknown, not yet started, blocked and repeated cases share -1.
    if (trend && now() >= trend.endsAt) return { code: -3 };
    if (!trend || !takesApplications(trend) || trend.blockedReason || trialOf(trendId, me))
      return { code: -1 };
    const { id } = world.trendTrials.add({
      id: world.trendTrials.nextId(),
      trendId,
      userId: me.id,
      status: 'reg',
      request: req,
      at: now(),
    });
    return { code: id };
  },

  likeTrend({ trendId, liked }, me) {
    if (!world.trends.get(trendId)) return -1;
    // The id is made from the trend and the person, so a like can be found and removed without a
    // search, and a repeated like meets the same id.
    const id = trendLikeId(trendId, me.id);
    if (liked) world.trendLikes.add({ id, trendId, userId: me.id });
    else world.trendLikes.remove(id);
    return null;
  },
} satisfies Partial<Resolvers>;
