import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { hasAgreed, TERMS_POPUP } from '@/entities/person/terms';
import { addPopup, clearAllPopups } from '@/shared/popups';
import { initialize, loadCommonCodes } from '@/shared/startUpData';
import { useScreen, type Screen } from '@/store/navigation/screen';
import { queryClient } from '@/store/queryCache';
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
    return !(await queryClient.fetchQuery(hasAgreed));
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
  const [isStarted, setStarted] = useState(false);
  const [isQueued, setQueued] = useState(false);

  async function queuePopups() {
    // First in the queue, so that all other popups wait until the app has asked.
    if (await lacksConsent(screen)) addPopup(TERMS_POPUP);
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

  return {
    isStarted,
    /** The popups that go first are known. */
    mayPopUp: isStarted && isQueued,
  };
}
