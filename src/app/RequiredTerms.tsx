import { useQuery } from '@tanstack/react-query';
import { AgreeModal } from '@/components/AgreeModal';
import { hasAgreed, noteAgreement } from '@/entities/person/terms';
import { useOnShow } from '@/store/hooks/useOnShow';
import { queryClient } from '@/store/queryCache';
import { getUserId } from '@/store/session';

/** Whoever closed the app in the middle of the sign-up is asked over whichever screen they see. */
export default function RequiredTerms({ screen }: { screen: { key: string; params?: object } | undefined }) {
  const { data } = useQuery(hasAgreed);
  // For after a failure.
  useOnShow(() => void queryClient.prefetchQuery(hasAgreed), screen?.key);
  // The terms are read on a page of their own.
  const isReading = 'agreeParam' in (screen?.params ?? {});
  return data === false && <AgreeModal userId={getUserId()} isShown={!isReading} onClose={noteAgreement} />;
}
