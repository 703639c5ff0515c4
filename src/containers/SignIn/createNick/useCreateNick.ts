/*
 * Runs a sign-up form that takes a nickname and consents together. updateProfile checks the name
 * locally, save claims it, credits the inviter and stores the consents, and goOn shows a toast and
 * moves on. Failures travel as text, so an empty string means success from save up to the message
 * in the form.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { saveAgree } from '@/api/rest';
import { hasRequired, toFlags, useConsents } from '@/components/AgreeModal';
import { commonToast, showToast } from '@/shared/toasts';
import { completeAuthentication } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { isCreatedUser } from '@/store/session';
import { t } from '@/store/texts';
import { makeToastMsg } from '@/store/utils/text';
import { yieldFor } from '@/store/utils/wait';
import { getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { claimNickname, getNicknameErrorMessage, suggestNickname } from '../model/nickname';

/**
 * Shorter than the pause below, so the toast has had its 1300 ms before the next screen comes at
 * 1500.
 */
const TOAST_TIME = 1300;
/** Lets the toast be read before the next screen comes. */
const PAUSE = 1500;

/** Only an account that this very sign-in created can have been invited. */
async function thankInviter(inviteCode: string) {
  if (!inviteCode || !isCreatedUser()) return;
  const answer = await graphqlApi.setInviter(inviteCode);
  // Only code 0 is logged as a success. No answer or another code is passed over, and the sign-up
  // goes on.
  if (answer?.code === 0) logEvent('Invite_referral_success', { referral_id: inviteCode, type: 'deeplink' });
}

export function useCreateNick(accountType: string) {
  const navigation = useNavigation();
  const userId = useAppSelector(({ auth }) => Number(auth.userId));
  const inviteCode = useAppSelector(({ deeplink }) => deeplink.inviteCode);
  const choice = useConsents();
  const screen = useScreen();
  const [nickname, setNickname] = useState('');
  const [message, setMessage] = useState('');
  const [loading, setLoading] = useState(false);
  const { consents } = choice;

  // The updater sees the text as it is when the suggestion arrives, so anything typed meanwhile
  // wins.
  useEffect(
    () => void suggestNickname().then((suggested) => setNickname((written) => written || suggested)),
    [],
  );

  // The old message was about the old text, so it goes; the new text is judged only when the form
  // is sent.
  const changeNickname = (text: string) => {
    setNickname(text);
    setMessage('');
  };

  /** What went wrong, or nothing. */
  async function save(): Promise<string> {
    // The name comes first because it can be refused: a taken name or a lost connection returns
    // before the inviter or the consents are touched. Another press after a failure runs all the
    // steps from the start.
    const claimed = await claimNickname(nickname);
    if (claimed !== 'done') return t(claimed === 'taken' ? 'duplicatedNick' : 'errorOffline');
    await thankInviter(inviteCode);
    return (await saveAgree(userId, toFlags(consents))) ? '' : t('agreement/notSaved');
  }

  async function goOn() {
    const title = makeToastMsg(consents.reqPush ? '2Y' : '2N');
    const customStyle = { height: 'auto', paddingVertical: unit2x(12) } as const;
    // Above the button.
    const bottomOffset = unit2x(76) + getBottomSpaceForIPhoneX();
    showToast(commonToast({ title, customStyle, bottomOffset, visibilityTime: TOAST_TIME }));
    logEvent('Join_signup_success', { account_type: accountType });
    amplitudeLogger.setUserProfile({ account_type: accountType });
    await yieldFor(PAUSE);
    // Whoever was invited has no code left to enter.
    if (inviteCode) dispatchStore(completeAuthentication());
    else if (await screen.isBack()) navigation.navigate('InviteCode', { nickname: nickname.toLowerCase() });
  }

  const updateProfile = useSingleRunCallback(async () => {
    const wrong = getNicknameErrorMessage(nickname);
    setMessage(wrong);
    // Missing consents end the run without a message; isReady is false in that case too.
    if (wrong || !hasRequired(consents)) return;
    setLoading(true);
    const failure = await save();
    setMessage(failure);
    // Awaited, so loading stays on during the pause for the toast and ends after the move to the
    // next screen was started.
    if (!failure) await goOn();
    setLoading(false);
  });

  // isReady is a coarse test for the button: one letter is too short and two are enough, though
  // updateProfile may still refuse them.
  return {
    ...choice,
    nickname,
    message,
    loading,
    isReady: nickname.length > 1 && hasRequired(consents),
    changeNickname,
    updateProfile,
  };
}
