import { useRef, useState } from 'react';
import { INVITE_CODE_LENGTH } from '@/entities/person/inviteCode';
import { registerInviter } from '@/entities/person/inviter';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { getRecommendCodeErrorMessage } from './rules';

/** The code of whoever invited the person: written by hand, or brought by the link that opened the app. */
export function useRecommendCode() {
  const brought = useAppSelector(({ deeplink }) => deeplink.inviteCode);
  const [recommendCode, setCode] = useState(brought);
  const [isEditableCode, setEditable] = useState(!brought);
  const [recommendCodeErrorMessage, setErrorMessage] = useState('');
  /** The request failed, which says nothing about the code. */
  const [failure, setFailure] = useState('');
  const isLinked = useRef(false);

  function changeRecommendCode(text: string) {
    if (text.length > INVITE_CODE_LENGTH) return;
    setCode(text);
    setErrorMessage(getRecommendCodeErrorMessage(text));
  }

  /** True once the server has linked the person to the inviter, which it does a single time. */
  const registerRecommendCode = useSingleRunCallback(async () => {
    if (isLinked.current) return false;
    setFailure('');
    const registered = await registerInviter(recommendCode);
    if (registered === undefined) {
      setFailure(t('error/unknown'));
      return false;
    }
    isLinked.current = registered !== '';
    if (isLinked.current) return true;
    setErrorMessage(t('invite/invalidCode'));
    // A code that came with a link can be wrong too, and must not hold anybody up.
    setEditable(true);
    return false;
  });

  return {
    recommendCode,
    recommendCodeErrorMessage,
    failure,
    /** The server knows nobody with this code. */
    isRefused: recommendCodeErrorMessage === t('invite/invalidCode'),
    isEditableCode,
    changeRecommendCode,
    registerRecommendCode,
  };
}
