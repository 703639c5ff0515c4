import {
  useIsFocused,
  useNavigation,
  usePreventRemove,
  type NavigationAction,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { navigationRef } from '.';
import { t } from '../texts';
import { askFor } from '../utils/alerts';
import { isUnasked, useScreen } from './screen';

const askToStop = () => askFor(t('feed/cancel/alert'), '', t('cancel'), t('rozozaReview/cancelAlertTitle'));

interface Guard {
  /** Ends with the person's answer whether to leave. */
  ask?: () => Promise<boolean>;
  /** While something is on its way nobody leaves. A link opens when it has arrived: see `useScreen().finish`. */
  isSending?: boolean;
  /** It takes so long that people may leave after all. A link from before still waits for the answer. */
  isSlow?: boolean;
  /** Closes this screen and the steps to it, which don't ask as well before a link opens. */
  close?: () => void;
}

/**
 * Asks before this screen closes with what the person has entered, whatever closes it: the back key, the header's
 * arrow, a notification. `useScreen().goBack()` and `replace()` close it unasked.
 */
export function useLeaveGuard(
  hasEntries: boolean,
  { ask = askToStop, isSending = false, isSlow = false, close }: Guard = {},
) {
  const navigation = useNavigation();
  const screen = useScreen();
  const isFocused = useIsFocused();
  const held = useRef<NavigationAction>(undefined);
  const isAsking = useRef(false);
  const isHeld = isSending && !isSlow;

  function goOn(action = held.current) {
    held.current = undefined;
    // The back key closes what is on top, which by now may be another screen. `navigation` makes it close this one.
    if (action?.type === 'GO_BACK') navigation.dispatch(action);
    else if (action) {
      close?.();
      navigationRef.dispatch(action);
    }
  }

  usePreventRemove(hasEntries || isHeld, ({ data: { action } }) => {
    if (isUnasked(action)) {
      navigationRef.dispatch(action);
      return;
    }
    if (screen.isFinished()) {
      goOn(action);
      return;
    }
    // The back key does nothing yet, and takes the place of no link.
    if (isHeld && action.type === 'GO_BACK') return;
    // Of several links the last one opens.
    held.current = action;
    // The form shows what the link waits for.
    if (isHeld) screen.comeForward();
    if (isHeld || isAsking.current) return;
    isAsking.current = true;
    void ask().then((mayLeave) => {
      isAsking.current = false;
      if (mayLeave) goOn();
      else held.current = undefined;
    });
  });

  // What could not be sent is still here, and who has gone on to another screen since wants to stay there.
  useEffect(() => {
    if (!(isSending && isFocused) && !isAsking.current) held.current = undefined;
  }, [isSending, isFocused]);
  const onClosed = useEffectEvent(() => goOn());
  useEffect(() => () => onClosed(), []);
}

/** For a screen that draws the question itself: it shows while there is an answer to give. */
export function useOwnQuestion() {
  const screen = useScreen();
  const [answer, setAnswer] = useState<(mayLeave: boolean) => void>();
  const ask = () =>
    new Promise<boolean>((resolve) => {
      screen.comeForward();
      setAnswer(() => (mayLeave: boolean) => {
        setAnswer(undefined);
        resolve(mayLeave);
      });
    });
  return [answer, ask] as const;
}
