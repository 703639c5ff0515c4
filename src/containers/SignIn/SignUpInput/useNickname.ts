/*
 * Keeps a nickname field together with its messages and the request that stores the name. A
 * suggestion from the server fills the field after mounting, typing replaces it and is judged
 * after a pause, and registering checks the name, sends it and then copies it into the store and
 * the session. Complaints about the name and a failed request are kept in separate states. A
 * caller goes on only when registerNickname gives true.
 */
import { useEffect, useRef, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { ActionTypes } from '@/store/actionTypes';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { dispatchStore } from '@/store/rootStore';
import { setNickname as rememberNickname } from '@/store/session';
import { limitNicknameLength, t } from '@/store/texts';
import { isValidNickName } from '@/store/validators';
import { getNicknameErrorMessage } from './rules';

/** How long after the last letter a nickname is judged, in milliseconds. */
const PAUSE = 300;

export function useNickname() {
  const [nickname, setNickname] = useState('');
  const [nicknameErrorMessage, setErrorMessage] = useState('');
  /** The request failed, which says nothing about the nickname. */
  const [failure, setFailure] = useState('');
  const check = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const suggest = async () => {
      const suggested = await graphqlApi.genNickname('');
      if (!suggested) logError('genNickname', 'no suggestion');
      // Whoever began to write keeps their own.
      setNickname((written) => written || (suggested ?? ''));
    };
    void suggest();
  }, []);

  function changeNickname(text: string) {
    // Cut first, so that the field and the delayed check work on the same text.
    const kept = text.slice(0, limitNicknameLength());
    setNickname(kept);
    // Each change restarts the wait; an older timer would bring up a message about text that is
    // gone.
    clearTimeout(check.current);
    check.current = setTimeout(() => setErrorMessage(getNicknameErrorMessage(kept)), PAUSE);
  }

  const resetNickname = () => {
    setNickname('');
    setErrorMessage('');
  };

  /** True once the nickname is the person's. */
  const registerNickname = useSingleRunCallback(async () => {
    // It would wipe out what the server says.
    clearTimeout(check.current);
    setFailure('');
    if (!isValidNickName(nickname)) {
      setErrorMessage(getNicknameErrorMessage(nickname));
      return false;
    }
    // The server gets lower case, while the store and the session below keep the letters as typed.
    const answer = await graphqlApi.updateNickname(nickname.toLowerCase());
    if (answer === undefined) {
      logError('updateNickname', 'no answer');
      setFailure(t('errorOffline'));
      return false;
    }
    // Zero, negative numbers and NaN all count as taken; undefined was dealt with above.
    if (!(answer > 0)) {
      setErrorMessage(t('duplicatedNick'));
      return false;
    }
    dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { nickname } });
    rememberNickname(nickname);
    return true;
  });

  return { nickname, nicknameErrorMessage, failure, changeNickname, resetNickname, registerNickname };
}
