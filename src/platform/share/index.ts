import { Share as System } from 'react-native';
import { appState } from '../appState';
import type { Share } from './contract';

/** Milliseconds within which the sheet covers the app, if it does. */
const OPENING = 1000;

/** Resolves when the app shows again. */
const comeBack = () =>
  new Promise<void>((resolve) => {
    const end = appState.onChange((state) => {
      if (state !== 'active') return;
      end();
      resolve();
    });
    setTimeout(() => {
      if (appState.current() !== 'active') return;
      end();
      resolve();
    }, OPENING);
  });

export const share: Share = async ({ title, url }) => {
  const { action } = await System.share({ title, message: url });
  if (action === System.dismissedAction) return 'dismissed';
  // Android answers as soon as the sheet opens.
  await comeBack();
  return 'shared';
};
