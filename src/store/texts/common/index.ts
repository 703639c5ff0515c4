import { account } from './account';
import { agreement } from './agreement';
import { app } from './app';
import { commerce } from './commerce';
import { cosmetics } from './cosmetics';
import { loading } from './loading';
import { network } from './network';
import { photos } from './photos';
import { players } from './players';
import { sessionTexts } from './session';
import { toasts } from './toasts';
import { words } from './words';

/** Texts that the store, the servers' clients, the theme and shared widgets read, one file a topic. */
export const commonTexts: Record<string, string> = {
  ...account,
  ...agreement,
  ...app,
  ...commerce,
  ...cosmetics,
  ...loading,
  ...network,
  ...photos,
  ...players,
  ...sessionTexts,
  ...toasts,
  ...words,
};
