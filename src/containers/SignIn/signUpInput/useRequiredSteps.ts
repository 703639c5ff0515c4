/*
 * Moves from the nickname to the code to the terms, with `next` choosing the action by the current
 * step. The hooks for the two inputs do the requests and keep the error texts; the step advances
 * after they answer true. An empty code goes straight to the terms, without a request.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { useAnimation } from './useAnimation';
import { useNickname } from './useNickname';
import { useRecommendCode } from './useRecommendCode';

type PageStep = 'nickname' | 'recommendCode' | 'agreement';

/** Leads through the nickname, the code and the terms. There is no way back. */
export function useRequiredSteps() {
  const [step, setStep] = useState<PageStep>('nickname');
  const [isBusy, whileBusy] = useBusyCallback((work: () => Promise<boolean | undefined>) => work());
  const nick = useNickname();
  const invite = useRecommendCode();
  const { startAnimation, ...motion } = useAnimation();

  async function completeNicknameSetting() {
    // On failure the step stays, and the message set by `useNickname` tells why.
    if (!(await whileBusy(nick.registerNickname))) return;
    setStep('recommendCode');
    startAnimation();
  }

  async function completeRecommendCodeSetting() {
    if (!(await whileBusy(invite.registerRecommendCode))) return;
    logEvent('Invite_referral_success', { referral_id: invite.recommendCode, type: 'code' });
    setStep('agreement');
  }

  const showConfirmAlertForRecommendCode = () =>
    selectionAlert(
      t('codeInput/ConfirmTitle', { code: invite.recommendCode }),
      t('codeInput/ConfirmNote'),
      t('cancel'),
      t('ok'),
      () => void completeRecommendCodeSetting(),
    );

  // The `failure` texts are left out on purpose of retrying: after a failed request the button
  // stays ready.
  const isValidButton = !nick.nicknameErrorMessage && !invite.recommendCodeErrorMessage;
  const next = useDebouncedPress(() => {
    if (!isValidButton) return;
    if (step === 'nickname') void completeNicknameSetting();
    else if (invite.recommendCode) showConfirmAlertForRecommendCode();
    else setStep('agreement');
  });
  // Emptying the code also clears its error, because an empty code passes the rule.
  const skipCode = () => {
    invite.changeRecommendCode('');
    setStep('agreement');
  };

  return { step, isBusy, nick, invite, motion, isValidButton, next, skipCode };
}
