/*
 * Supplies the texts around writing a review: tips for each category and notices for each kind of
 * review. The tips are keyed by category id and chosen by whether `shadesOf` finds any shades for
 * it. A category without a parent names its pictures after itself, the others after their parent.
 * The notices are fixed and mark their key phrases through `pink`.
 */
import type { Category } from './categories';
import { shadesOf } from './shades';

const forColors = {
  guideText: '발색은 자연광에서 찍어 보세요',
  keyboardText: ['발색은 화면과 비슷했나요?', '몇 시간이나 지속됐나요?', '어떤 톤에 추천하고 싶나요?'],
};
const forCare = {
  guideText: '제형이 잘 보이게 찍어 보세요',
  keyboardText: ['얼마 동안 써 보셨나요?', '바른 뒤 느낌은 어땠나요?', '어떤 분께 추천하고 싶나요?'],
};

/** The tips that the review writer shows, by category. */
export const reviewCategoryResources = (categories: Category[]) =>
  Object.fromEntries(
    categories.map(({ id, parentId }) => [
      id,
      {
        images: [1, 2, 3].map((place) => `review_${parentId || id}_${place}.jpg`),
        ...(shadesOf(id).length > 0 ? forColors : forCare),
      },
    ]),
  );

/**
 * The tags are part of the string, so whoever shows a notice has to turn them into colour.
 */
const pink = (text: string) => `[[color=#F917F9]]${text}[[/color]]`;
/**
 * Shared by the first three notices; the one for quick reviews goes without it.
 */
const honest = '· 제품과 상관없는 내용이나 남의 사진은 알리지 않고 숨길 수 있어요.';

export const reviewNotices = {
  general: {
    title: '리뷰 포인트 안내',
    description: [
      `· 직접 써 보고 ${pink('20자 이상')} 남겨 주시면 포인트를 드려요.`,
      '· 포인트를 받은 리뷰는 고칠 수 없어요.',
      honest,
    ],
  },
  trendReview: {
    title: '체험단 리뷰 안내',
    description: [
      `· ${pink('체험 기간 안에')} 리뷰를 남겨 주세요.`,
      '· 체험단 리뷰는 고칠 수 있지만 삭제할 수 없어요.',
      honest,
    ],
  },
  shopReview: {
    title: '구매 리뷰 포인트 안내',
    description: [
      `· ${pink('구매확정한 상품')}의 리뷰에는 포인트를 드려요.`,
      '· 구매 리뷰는 삭제할 수 없어요.',
      honest,
    ],
  },
  questionReview: {
    title: '간편 리뷰 안내',
    description: [
      `· 간편 리뷰는 ${pink('옵션마다 한 번')} 남길 수 있어요.`,
      '· 등록한 답변은 고칠 수 없어요.',
    ],
  },
};
