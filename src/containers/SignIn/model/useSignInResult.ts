import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/store/hooks/state';
import { useScreen } from '@/store/navigation/screen';
import type { AuthState } from '@/store/slices/user';
import { nextStep, type NextStep } from './nextStep';

const told = new WeakSet<AuthState>();

/** Tells the screen in front what became of a sign-in, also of one from before it opened. */
export function useSignInResult(onResult: (step: NextStep, userId: number) => void) {
  const navigation = useNavigation();
  const screen = useScreen();
  const auth = useAppSelector((state) => state.auth);

  const answer = useEffectEvent((found: AuthState) => {
    const step = nextStep(found);
    if (!step || !screen.isShown()) return;
    told.add(found);
    onResult(step, Number(found.userId));
  });
  useEffect(() => answer(auth), [auth]);

  // It may have come while a screen that doesn't listen was in front.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (!told.has(auth)) answer(auth);
      }),
    [auth, navigation],
  );
}
