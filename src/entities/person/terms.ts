import { isDone } from '@/api/rest/isDone';
import { loadAgree } from '@/api/rest/profile';
import { leavePopups } from '@/shared/popups';
import { queryClient, screenRead } from '@/store/queryCache';

/** The place of the question among Home's popups. */
export const TERMS_POPUP = 'AGREE';

/** Whether the person has given the consents that the service needs. What failed is asked again by the next screen. */
export const hasAgreed = {
  ...screenRead,
  staleTime: Infinity,
  gcTime: Infinity,
  queryKey: ['person', 'terms'],
  async queryFn() {
    const consent = await loadAgree();
    if (!isDone(consent)) throw new Error('The consents can not be read');
    return consent.exists === true;
  },
};

export function noteAgreement() {
  queryClient.setQueryData(hasAgreed.queryKey, true);
  leavePopups(TERMS_POPUP);
}
