/*
 * Holds the ticks of the consent rows, starting from none.
 */
import { useState } from 'react';
import { allConsents, hasAll, noConsents, type TermName } from './consents';

/** What a person has ticked so far. */
export function useConsents() {
  const [consents, setConsents] = useState(noConsents);
  return {
    consents,
    toggle: (name: TermName) => setConsents((now) => ({ ...now, [name]: !now[name] })),
    agreeToAll: () => setConsents(allConsents),
    // Two or three ticks out of four become four; only a full set is cleared.
    toggleAll: () => setConsents((now) => (hasAll(now) ? noConsents : allConsents)),
  };
}
