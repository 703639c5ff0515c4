import type { Cosmetic } from './cosmetics';
import type { Person } from './people';
import type { Review } from './reviews';

export type Notification = {
  id: number;
  userId: number;
  title: string;
  text: string;
  link: Record<string, unknown>;
  at: number;
  isRead: boolean;
};

const HOUR = 3_600_000;

/** News of the long-time member: what others did with their reviews, and what the house tells everyone. */
export function seedNotifications(
  people: Person[],
  reviews: Review[],
  cosmetics: Cosmetic[],
  start: number,
): Notification[] {
  const member = people[0]!;
  const friend = people[1]!;
  const nameOf = (review: Review) => cosmetics.find(({ id }) => id === review.cosmeticId)?.name ?? '';
  const liked = reviews.filter(({ userId }) => userId === member.id).slice(-4);

  const news = [
    {
      title: `${friend.nickname}님이 회원님을 팔로우해요`,
      text: '프로필을 구경해 보세요.',
      link: { link: 'yourqiv', yourId: friend.id },
    },
    ...liked.map((review) => ({
      title: '리뷰가 도움이 됐대요',
      text: `${nameOf(review)} 리뷰에 좋아요가 달렸어요.`,
      link: {
        link: 'product',
        shopId: Number(review.cosmeticId.split('_')[0]),
        goodsNo: Number(review.cosmeticId.split('_')[1]),
        cosmeticTab: 'review',
        reviewId: review.id,
      },
    })),
    { title: '이번 주 랭킹이 새로 나왔어요', text: '내 톤에 맞는 립 순위도 있어요.', link: { link: 'rank' } },
    {
      title: '찜한 제품이 할인 중이에요',
      text: '스토어에서 가격을 확인해 보세요.',
      link: { link: 'commerceHome' },
    },
  ];

  return news.map((entry, index) => ({
    id: 7001 + index,
    userId: member.id,
    at: start - (index * 9 + 1) * HOUR,
    isRead: index > 2,
    ...entry,
  }));
}
