/*
 * Loads the member's consents and changes them one at a time, showing each change before it is
 * saved. There are two copies: the state is what the screen shows, and the ref is the last set
 * known to be stored. A change goes to the state first, then to saveSoon, whose answer either
 * moves the ref forward or takes the change back.
 */
import { useRef, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { stickerAction } from '@/entities/mission/stickers';
import { fetchNotification, saveSoon, type ConsentKey, type Consents } from '@/entities/person/consents';
import { push } from '@/platform/push';
import { commonToast, showToast } from '@/shared/toasts';
import { useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';
import { makeToastMsg } from '@/store/utils/text';
import { unit2x } from '@/theme';
import { toastNotSaved } from '../parts/saving';

/**
 * Runs on every switch without waiting for the save, so its effects are not undone when the save
 * is refused.
 */
function registerLog(key: ConsentKey, isOn: boolean) {
  logEvent(isOn ? 'Push_on' : 'Push_off', { push_type: key });
  // Turning service off also cancels what is already scheduled; turning it on schedules nothing
  // here.
  if (key === 'service' && !isOn) push.cancelScheduled().catch(logError);
  if (isOn && (key === 'marketing' || key === 'follow')) void stickerAction('market_alarm');
  if (key === 'marketing')
    showToast(
      commonToast({
        title: makeToastMsg(isOn ? '2Y' : '2N'),
        visibilityTime: 1500,
        bottomOffset: unit2x(18),
        customStyle: { minHeight: unit2x(92) },
      }),
    );
}

export function useConsents() {
  const screen = useScreen();
  const [consents, setConsents] = useState<Consents>();
  const stored = useRef<Consents>(undefined);

  useOnMount(() => {
    fetchNotification().then(
      (loaded) => {
        stored.current = loaded;
        setConsents(loaded);
      },
      (error) => {
        logError('ServiceNotification_loadAgree', error);
        alertAndClose(screen, t('error'));
      },
    );
  });

  // Asks the server again, since it knows best what it holds; if that fails too, the last stored
  // set is used.
  async function takeBack(refused: Consents) {
    void screen.isBack().then(toastNotSaved);
    const held = await fetchNotification().catch(() => stored.current);
    // Compares by identity: if the member has flipped another switch meanwhile, shown is a newer
    // object and stays, so a late refusal can't wipe out that change.
    setConsents((shown) => (shown === refused ? held : shown));
  }

  function updateFlag(key: ConsentKey, isOn: boolean) {
    // Before loading has finished there is no full set to build on, so the change is dropped.
    if (!consents) return;
    const next = { ...consents, [key]: isOn };
    setConsents(next);
    // Only the changed key is sent, while next holds the whole set and becomes the new stored
    // copy.
    saveSoon({ [key]: isOn }, (isSaved) => {
      if (isSaved) stored.current = next;
      else void takeBack(next);
    });
    registerLog(key, isOn);
  }

  return { consents, updateFlag };
}
