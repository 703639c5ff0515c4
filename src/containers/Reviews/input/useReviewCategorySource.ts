/*
 * Loads two JSON settings files, the tips by category and the review notices, and gives the writer
 * what belongs to its category. Both pass through one map at module level, so a later mount can
 * take them from there without a download.
 */
import { downloadJson } from '@/api/files';
import { useLoad } from '@/store/hooks/useLoad';
import { getReviewCategoryResource, getReviewNotice } from '@/store/urls/content';

export interface ReviewGuide {
  title: string;
  /** Paragraphs with rich-text markup. */
  description: string[];
}

type ReviewNotices = Partial<
  Record<'general' | 'trendReview' | 'shopReview' | 'questionReview', ReviewGuide>
>;

interface CategoryResource {
  images: string[];
  guideText: string;
  keyboardText: string[];
}

/**
 * One shared object, so its lists keep their identity between renders.
 */
const noResource: CategoryResource = { images: [], guideText: '', keyboardText: [] };

/** Settings files stay for as long as the app runs; one that failed is asked for again. */
const targetJson = new Map<string, object>();

const getTargetJson = <Content extends object>(key: string) => targetJson.get(key) as Content | undefined;

function saveTargetJson(key: string, content: object | undefined) {
  // An empty object counts as no content: it clears the entry, and the next load downloads again.
  if (content && Object.keys(content).length > 0) targetJson.set(key, content);
  else targetJson.delete(key);
}

async function loadSettings<Content extends object>(key: string, url: string) {
  const content = getTargetJson<Content>(key) ?? (await downloadJson<Content>(url));
  saveTargetJson(key, content);
  return content;
}

/**
 * isLoading follows the tips alone, so the notices may still be undefined when it turns false.
 */
export function useReviewCategorySource(category: number) {
  const resources = useLoad(() =>
    loadSettings<Record<number, CategoryResource>>('mediaReviewInput', getReviewCategoryResource()),
  );
  const notices = useLoad(() => loadSettings<ReviewNotices>('mediaReviewNotice', getReviewNotice()));
  return {
    reviewNoticeText: notices.data,
    reviewCategoryResource: resources.data?.[category] ?? noResource,
    isLoading: resources.isLoading,
  };
}

/**
 * A purchase goes before a trend: with both flags true the shopReview guide is chosen.
 */
export const getReviewGuide = (notices: ReviewNotices | undefined, isTrend: boolean, isPurchase: boolean) =>
  notices?.[isPurchase ? 'shopReview' : isTrend ? 'trendReview' : 'general'];
