import { useQuery } from '@tanstack/react-query';
import { AgreeModal } from '@/components/AgreeModal';
import { hasAgreed, noteAgreement } from '@/entities/person/terms';
import { getUserId } from '@/store/session';
import { screenLayout } from './screenLayout';

/** Whoever closed the app in the middle of the sign-up is asked on the screen at which they arrive. */
function RequiredTerms() {
  const { data } = useQuery(hasAgreed);
  return data === false && <AgreeModal userId={getUserId()} onClose={noteAgreement} />;
}

type Layout = Parameters<typeof screenLayout>[0] & { route: { params?: object } };

/** Lies around every screen of those who are signed in. */
export const signedInLayout = (screen: Layout) => (
  <>
    {screenLayout(screen)}
    {/* The terms are read on a page of their own. */}
    {!('agreeParam' in (screen.route.params ?? {})) && <RequiredTerms />}
  </>
);
