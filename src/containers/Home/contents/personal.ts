/*
 * Builds the sections of Home that depend on the person, along with the slide banner, from the
 * loaded document and the code table. Each `extract` function reads its own part and needs none of
 * the others. They differ in how they say that there is nothing to show: some return
 * `getEmptyContent()`, others an empty list or undefined, and the caller has to cope with each.
 * Lists that arrive as JSON text are parsed here.
 */
import { filterReviewUploadFiles } from '@/api/media/reviewFiles';
import { isStaging } from '@/config/environment';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { toCosmetics } from '@/entities/cosmetic/homeCosmetics';
import { getEmptyContent } from '@/entities/cosmetic/recommendations';
import {
  toPersonalRecommendedVideo,
  toRecommendedVideo,
  type RecommendedVideoRow,
} from '@/entities/video/recommended';
import { SKIN_MATCH_POSSIBLE_CATE_CODES } from '@/store/constants/app';
import { bannerCode, contentCode } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { groupBy, nullFilterParseJson, shuffled } from '@/store/utils/lists';
import type { CodeTable, HomeDocument } from './document';
import { readEach } from './readEach';

/**
 * Categories outside the list share the place just behind its end. With a list of three, both 40
 * and 12 get place 3, and the sort below then puts 12 first by its number.
 */
function placeOfCategory(categoryId: string) {
  const place = SKIN_MATCH_POSSIBLE_CATE_CODES.indexOf(Number(categoryId));
  return place < 0 ? SKIN_MATCH_POSSIBLE_CATE_CODES.length : place;
}

/**
 * Goods without a category are gathered under 0. `Object.entries` gives the ids as text, which is
 * why they are turned back into numbers for sorting. A group takes its name from its last row.
 */
export function extractHomeSkinMatchingGoods({ homeSkinMatchGoods: found }: HomeDocument, codes: CodeTable) {
  if (!found?.goods.length) return getEmptyContent();
  const cosmeticsGroups = Object.entries(groupBy(found.goods, ({ goodsCateId }) => goodsCateId ?? 0))
    .sort(([a], [b]) => placeOfCategory(a) - placeOfCategory(b) || Number(a) - Number(b))
    .map(([categoryId, rows]) => ({
      categoryId,
      category: rows.at(-1)?.goodsCate ?? '',
      cosmetics: rows.map(toCosmetics),
    }));
  // Undefined while the code table lacks the skin types; the section is still returned.
  const skinTypeName = codes[contentCode.skinType]?.find(({ cdId }) => cdId === found.category)?.cdEtc2;
  return {
    type: 'RecommendedSkinMatchingCosmetics' as const,
    refresh: { type: 'homeSkinMatchGoods' },
    content: { skinTypeName, cosmeticsGroups },
  };
}

/**
 * Shuffling follows reading, so the one video shown is picked among the readable ones. If there
 * are none, the result is undefined.
 */
export function extractHomeContentVideo({ homeContents }: HomeDocument) {
  const entry = homeContents?.find(({ categ }) => categ === 'video');
  const rows = nullFilterParseJson<RecommendedVideoRow>(entry?.content, []);
  const [content] = shuffled(readEach(rows, (row) => toRecommendedVideo(row, 'admin', entry?.title ?? '')));
  return content && { type: 'RecommendedVideo' as const, content };
}

/**
 * `duration` is turned into a number before the conversion. `index` counts the rows as they came,
 * so the flag belongs to the first row sent.
 */
export const extractHomeVideos = ({ homeVideo }: HomeDocument) =>
  readEach(homeVideo, ({ video, ...row }, index) => ({
    type: 'RecommendedVideo' as const,
    content: toPersonalRecommendedVideo(
      { ...row, video: { ...video, duration: Number(video.duration) } },
      index === 0,
    ),
  }));

/**
 * Thumbnails, videos and hashtags are lists in JSON text. The files are filtered together, and the
 * results replace the raw texts of the same names.
 */
function toHomeReview({ goods, review }: NonNullable<HomeDocument['homeReview']>[number]) {
  const [thumbnails, videos] = [review.thumbnails, review.video].map((text) =>
    nullFilterParseJson<string>(text, []),
  );
  const kept = filterReviewUploadFiles(thumbnails ?? [], videos ?? [], thumbnails);
  return {
    goods: {
      ...goods,
      goodsThumbnailUrl: { uri: getGoodsRepImage(goods.shopId, goods.goodsNo, goods.goodsChasuImg) },
    },
    review: {
      ...review,
      hashtags: nullFilterParseJson<string>(review.hashtags, []),
      thumbnails: kept.uploadThumbnails,
      video: kept.uploadVideos,
    },
  };
}

export type HomeReviewEntry = ReturnType<typeof toHomeReview>;

/** The card needs two reviews. Testers are told why it is missing. */
export function extractHomeReview({ homeReview = [] }: HomeDocument) {
  // Counted after reading: of two reviews with one unreadable, one is left and the card is not
  // shown. The staging notice gives the number received, here 2.
  const content = readEach(homeReview, toHomeReview);
  if (content.length >= 2) return [{ type: 'HomeReview' as const, content }];
  return isStaging()
    ? [{ type: 'StagingView' as const, content: t('home/stagingNotice', homeReview.length) }]
    : [];
}

/**
 * These banners come from a code list, so its columns are put to other uses: `cdId` is both the
 * title and the name of the picture.
 */
export function extractSlideBanner(codes: CodeTable) {
  const content = (codes[bannerCode.adBanner] ?? []).map(({ cdDitc, cdId, cdNote, cdEtc1, cdNm }) => ({
    id: cdDitc,
    title: cdId,
    image: { uri: makeBannerImageUrl(cdId) },
    directNavigationParams: { page: cdNote, params: cdEtc1, uri: cdNm },
  }));
  return content.length > 0 ? { type: 'SlideBanner' as const, content } : getEmptyContent();
}
