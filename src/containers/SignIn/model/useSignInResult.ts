import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/store/hooks/state';
import { nextStep, type NextStep } from './nextStep';

/** Tells the screen in front what became of a sign-in, also of one from before it opened. */
export function useSignInResult(onResult: (step: NextStep, userId: number) => void) {
  const navigation = useNavigation();
  const auth = useAppSelector((state) => state.auth);

  const answer = useEffectEvent(() => {
    const step = nextStep(auth);
    if (step && navigation.isFocused()) onResult(step, Number(auth.userId));
  });
  useEffect(() => answer(), [auth]);
}
