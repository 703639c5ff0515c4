import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { isDone, loadAgree } from '@/api/rest';
import { addPopup, clearAllPopups, removePopup } from '@/shared/popups';
import { initialize, loadCommonCodes } from '@/shared/startUpData';
import { useScreen, type Screen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { getUserId, isLoadUserAll } from '@/store/session';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { waitFor, yieldFor } from '@/store/utils/wait';

/** Time for the first pictures to arrive behind the overlay. */
const SETTLE = 500;

/** Whether the person still has to give the consents that the service needs. */
async function lacksConsent(home: Screen) {
  try {
    const consent = await loadAgree();
    if (!isDone(consent)) throw new Error('The consents can not be read');
    return consent.exists !== true;
  } catch (error) {
    logError('Home_loadAgree', error);
    home.whenBack(() => alertWithOK(t('error')));
    return false;
  }
}

/** What happens once, when Home first opens: the consents, what the app needs to know, the contents. */
export function useStartUp(loadContents: () => Promise<void>) {
  const navigation = useNavigation();
  const screen = useScreen();
  const [asksConsent, setAsksConsent] = useState(false);
  const [isStarted, setStarted] = useState(false);
  const [isQueued, setQueued] = useState(false);

  async function queuePopups() {
    if (await lacksConsent(screen)) {
      // First in the queue, so that all other popups wait for it.
      addPopup('AGREE');
      setAsksConsent(true);
    }
    await initialize(dispatchStore);
    setQueued(true);
  }

  const start = useEffectEvent(async () => {
    clearAllPopups();
    await waitFor(80, isLoadUserAll);
    if (!getUserId()) {
      navigation.navigate('SocialLogin');
      return;
    }
    void queuePopups();
    await loadCommonCodes(dispatchStore);
    await loadContents();
    await yieldFor(SETTLE);
    setStarted(true);
  });
  useEffect(() => void start(), []);

  const closeConsent = () => {
    setAsksConsent(false);
    removePopup('AGREE');
  };
  return {
    isStarted,
    /** The popups that go first are known. */
    mayPopUp: isStarted && isQueued,
    asksConsent,
    closeConsent,
  };
}
