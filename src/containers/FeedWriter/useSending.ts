import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { logError } from '@/api/logging/errors';
import type { FeedsRegister } from '@/entities/post/FeedsRegister';
import { showAlert } from '@/platform/alert';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';

/** The id of the post once the server has it, new or edited; else 0. */
async function store(register: FeedsRegister) {
  try {
    const answer = await (register.feedId ? register.modify() : register.submit());
    if (answer && answer > 0) return register.feedId ?? answer;
    throw new Error('The post was not stored');
  } catch (error) {
    logError('feedInput_uploadImageVersus', error);
    return 0;
  }
}

/** Asks, then sends. After a failure the form stays as it is; `onStored` may navigate only while `isInFront`. */
export function useSending() {
  const navigation = useNavigation();
  type OnStored = (feedId: number, isInFront: boolean) => void;

  const [isSending, send] = useBusyCallback(async (register: FeedsRegister, onStored: OnStored) => {
    const feedId = await store(register);
    if (feedId) onStored(feedId, navigation.isFocused());
    else if (navigation.isFocused()) alertWithOK(t('feed/upload/alert/title'), t('feed/alert/retry'));
  });

  function askAndSend(question: string, register: FeedsRegister, onStored: OnStored) {
    Keyboard.dismiss();
    showAlert(t(question), '', [
      { text: t('cancel'), style: 'cancel' },
      { text: t('alert/button/upload'), onPress: () => void send(register, onStored) },
    ]);
  }

  return [isSending, askAndSend] as const;
}
