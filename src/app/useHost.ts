import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { backKey } from '@/platform/backKey';
import { orientation } from '@/platform/orientation';
import { ActionTypes } from '@/store/actionTypes';
import { loadlocalData } from '@/store/storage';
import { waitFor } from '@/store/utils/wait';
import { resetDimensions } from '@/theme';
import { createAppStateHandler } from './appState';
import { initBackgroundHandler } from './background';
import { onHandleBackPress } from './backKey';
import store from './store';

function keepPortrait() {
  void orientation.lock('PORTRAIT');
  return orientation.onChange((turned) => {
    // Some phones lift the lock when a video leaves its full screen.
    if (turned === 'PORTRAIT') void orientation.lock('PORTRAIT');
    resetDimensions();
  });
}

/** What the app answers to the phone: its back key, its app state, its turning, and the word it starts with. */
export function useHost(pass?: string) {
  useEffect(() => {
    if (pass) store.dispatch({ type: ActionTypes.LOAD_SCREEN, data: pass });
  }, [pass]);

  useEffect(() => {
    initBackgroundHandler();
    const handleAppState = createAppStateHandler(appState.current());
    const ends: (() => void)[] = [];
    let gone = false;

    async function attach() {
      await waitFor(10, () => gone);
      if (gone) return;
      ends.push(appState.onChange(handleAppState), backKey.addHandler(onHandleBackPress));
      await loadlocalData(store);
      if (!gone) ends.push(keepPortrait());
    }

    void attach();
    return () => {
      gone = true;
      for (const end of ends) end();
    };
  }, []);
}
