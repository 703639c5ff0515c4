import { getRootStoreState } from '@/store/rootStore';

/** Whether the person has reviewed every option of a cosmetic. */
export function hasWrittenAllReview(
  reviewMeta: { myOptions?: readonly unknown[] | null } | null | undefined,
  optionList: readonly unknown[],
) {
  const written = reviewMeta?.myOptions?.length ?? 0;
  return written > 0 && (optionList.length === 0 || optionList.length === written);
}

/** Reviews and applications need a saved beauty profile. */
export const onCheckCompletedUserProfile = () => getRootStoreState()?.auth.savedProfile === 'Y';
