/*
 * Reshapes the row of a recommended video into the object that `toRecommendedVideo` builds, and
 * takes the content type from that function's result, so that the two can't drift apart. A missing
 * title becomes an empty text, while `context`, `model` and `category` go through as they came,
 * null included.
 */
import { t } from '@/store/texts';
import { getYoutubeThumbnailVideoOnly } from '@/store/urls/content';
import { toCosmeticsFromGoodsOptionView } from '../cosmetic/record';
import { createCreatorUserIcon } from '../person/userIcon';

export interface RecommendedVideoRow {
  context?: string | null;
  model?: string | null;
  category?: string | null;
  creator: { memId: number; memImg?: string | null; memNm: string };
  video: { memId: number; movId: number; movUrl: string; movNm?: string | null; duration: number };
  goods: readonly Parameters<typeof toCosmeticsFromGoodsOptionView>[0][];
}

/** `recommendType`: chosen for the person, or by the editors. */
export const toRecommendedVideo = (
  { context, model, category, creator, video, goods }: RecommendedVideoRow,
  recommendType: 'personal' | 'admin',
  desc: string,
) => ({
  recommendType,
  desc,
  contextForRecommend: { context, model, category },
  videoId: { memId: video.memId, movId: video.movId },
  thumbnail: { uri: getYoutubeThumbnailVideoOnly(video.movUrl) },
  title: video.movNm ?? '',
  duration: video.duration,
  cosmetics: goods.map(toCosmeticsFromGoodsOptionView),
  creator: createCreatorUserIcon(creator.memId, creator.memImg ?? '', creator.memNm),
});

export type RecommendedVideoContent = ReturnType<typeof toRecommendedVideo>;

/**
 * The first video gets the general sentence even if its row has a context. A later one with the
 * context `glow` gets `#glow`, and an empty text if the context is null, missing or empty.
 */
export function toPersonalRecommendedVideo(row: RecommendedVideoRow, isFirst: boolean) {
  const topic = row.context ? `#${row.context}` : '';
  return toRecommendedVideo(row, 'personal', isFirst ? t('home/personalizedRecommendedVideoDesc') : topic);
}
