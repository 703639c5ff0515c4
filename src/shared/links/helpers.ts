import type { CosmeticId } from '@/entities/cosmetic/identity';
import { useStopwatch } from '@/store/hooks/useStopwatch';
import { isMe } from '@/store/session';
import { movesOf, type Navigator } from './navigator';

/** Opens another person's profile; one's own name leads nowhere. */
export function goToYourQiv(navigator: Navigator, userId: number | string): void {
  const yourId = Number(userId);
  if (!isMe(yourId)) movesOf(navigator).push('YourQiv', { yourId });
}

type Person = { id: number | string; isCreator?: boolean };

/** Opens a creator's channel or another person's profile. */
export function gotoUserProfile({ isCreator, id }: Person, navigator: Navigator): void {
  if (isCreator) movesOf(navigator).navigate('BCMain', { bcId: id });
  else goToYourQiv(navigator, id);
}

/** `from` names the place that led there, for analytics. */
export function gotoCosmeticsDetail(
  { shopId, goodsNo, chasu }: CosmeticId,
  navigator: Navigator,
  from?: string,
): void {
  movesOf(navigator).push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: chasu, from });
}

type ReviewTarget = ReactNavigation.RootParamList['MediaReview'];

export const gotoReviewInput = (target: ReviewTarget, navigator: Navigator): void =>
  movesOf(navigator).push('MediaReview', target);

/** Lets the first tap act; further ones within the quiet time do nothing. */
export function usePushThrottle(quietTime = 500) {
  const { startStopwatch, isFinishStopwatch } = useStopwatch(quietTime);
  return function pushWithThrottle(push: () => void) {
    if (!isFinishStopwatch()) return;
    startStopwatch();
    push();
  };
}
