/*
 * Loads the advertisement once per mount and turns the outcome into state. Loading ends on failure
 * too, with `adIntroInfo` unset, so a failed request can't hold up the intro.
 */
import { useEffect, useState } from 'react';
import type { Initiative } from '@/api/endpoints/events';
import { loadIntroAd } from './introAd';

interface IntroAdState {
  loading: boolean;
  adIntroInfo?: Initiative;
  error?: unknown;
}

/** The advertisement that the intro shows, if there is one. */
export function useStartUp(): IntroAdState {
  const [state, setState] = useState<IntroAdState>({ loading: true });
  useEffect(() => {
    loadIntroAd().then(
      (adIntroInfo) => setState({ loading: false, adIntroInfo }),
      (error: unknown) => setState({ loading: false, error }),
    );
  }, []);
  return state;
}
