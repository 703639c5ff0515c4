/*
 * Registers the code of whoever invited a person. A submitted code passes a confirmation and a
 * comparison with the person's own code before it goes to the server, and the answer ends in a
 * refusal toast or in the accepted state. During the sign-up, success also stores the code and a
 * deep link, then completes the authentication after a short delay. An inviter loaded from the
 * server and a code accepted just now feed the same `registered` value.
 */
import { useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { generateInviteCode } from '@/entities/person/inviteCode';
import { registerInviter } from '@/entities/person/inviter';
import { tellRefusal } from '@/shared/toasts';
import { completeAuthentication, setDeepLink } from '@/store/actions';
import { dispatchUserChecking } from '@/store/dispatchers';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { setInviteCode } from '@/store/session';
import { t } from '@/store/texts';
import { alertWithOK, selectionAlert } from '@/store/utils/alerts';
import { myInviteCode } from './invitation';

/**
 * Milliseconds from the accepted code to the end of the sign-up. `isHandingOver` is already true
 * in this time, so the screen can show its success first.
 */
const HAND_OVER = 1000;

export const finishSignUp = () => void dispatchStore(completeAuthentication());

/** A person names their inviter once; `registered` is the code that the server has taken. */
export function useInviteCode(isSigningUp: boolean) {
  const screen = useScreen();
  const inviter = useLoad(graphqlApi.getInviter);
  const [accepted, setAccepted] = useState('');
  const [isInvalid, setInvalid] = useState(false);

  const [isSending, register] = useBusyCallback(async (code: string) => {
    const registered = await registerInviter(code);
    // `undefined` is told apart from other falsy answers: it means an unknown error, while an
    // empty answer blames the code. `isInvalid` then stays set until a later code is accepted.
    if (registered === undefined) {
      tellRefusal(screen, t('error/unknown'));
      return;
    }
    if (!registered) {
      tellRefusal(screen, t('error/invalidInviteCode'), () => setInvalid(true));
      return;
    }
    setInvalid(false);
    setAccepted(registered);
    dispatchUserChecking();
    // The request may outlast the screen. The registration still stands then, but a closed screen
    // must not push the sign-up forward.
    if (isSigningUp && !screen.isClosed()) {
      setInviteCode(registered);
      dispatchStore(setDeepLink({ page: 'InviteFriend', inviteCode: registered }));
      setTimeout(finishSignUp, HAND_OVER);
    }
    logEvent('Invite_referral_success', { referral_id: registered, type: 'code' });
  });

  // The code accepted in this session goes before the loaded inviter, so `registered` is right
  // without loading the inviter again.
  return {
    isLoaded: !inviter.isLoading,
    /** There while nobody can tell whether an inviter is named. Whoever signs up has none yet. */
    retry: inviter.hasFailed && !isSigningUp && !accepted ? inviter.retry : undefined,
    registered: accepted || (inviter.data ? generateInviteCode(inviter.data) : ''),
    isInvalid,
    isSending,
    isHandingOver: isSigningUp && accepted !== '',
    // The own code is turned away after the person confirms, and no request is sent for it.
    submit: (code: string) =>
      selectionAlert(
        t('codeInput/ConfirmTitle', { code }),
        t('codeInput/ConfirmNote'),
        t('cancel'),
        t('ok'),
        () => (code === myInviteCode() ? alertWithOK(t('codeInput/alert/isMycode')) : void register(code)),
      ),
  };
}
