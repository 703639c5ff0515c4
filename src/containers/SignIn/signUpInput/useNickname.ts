import { useEffect, useRef, useState } from 'react';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { limitNicknameLength, t } from '@/store/texts';
import { isValidNickName } from '@/store/validators';
import { claimNickname, getNicknameErrorMessage, suggestNickname } from '../model/nickname';

/** How long after the last letter a nickname is judged, in milliseconds. */
const PAUSE = 300;

export function useNickname() {
  const [nickname, setNickname] = useState('');
  const [nicknameErrorMessage, setErrorMessage] = useState('');
  /** The request failed, which says nothing about the nickname. */
  const [failure, setFailure] = useState('');
  const check = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // Whoever began to write keeps their own.
    void suggestNickname().then((suggested) => setNickname((written) => written || suggested));
  }, []);

  function changeNickname(text: string) {
    const kept = text.slice(0, limitNicknameLength());
    setNickname(kept);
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
    const answer = await claimNickname(nickname);
    if (answer === 'taken') setErrorMessage(t('duplicatedNick'));
    if (answer === 'offline') setFailure(t('errorOffline'));
    return answer === 'done';
  });

  return { nickname, nicknameErrorMessage, failure, changeNickname, resetNickname, registerNickname };
}
