/*
 * Chooses between the introduction and the home of matching, and passes the route's parameters on
 * to the home.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/components/screens';
import { CosmeticMatchingHome } from './Home';
import { CosmeticMatchingIntroduction } from './Introduction';

/** The introduction shows once in a run of the app. */
const introduction = { wasShown: false };

export default function CosmeticMatching({ route }: ScreenProps<'CosmeticMatching'>) {
  const [isHome, setHome] = useState(introduction.wasShown);
  // The module's object outlives the screen, so later visits start at home; the state switches the
  // one now open.
  function showHome() {
    introduction.wasShown = true;
    setHome(true);
  }
  return isHome ? (
    <CosmeticMatchingHome {...route.params} />
  ) : (
    <CosmeticMatchingIntroduction showHome={showHome} />
  );
}
