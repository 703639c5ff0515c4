import { showInTray } from '../browser/tray';

/** Long enough to type the code off, in milliseconds; it covers the way back. */
const SHOWN = 12_000;

export const showIncomingSms = (message: string) =>
  showInTray({ title: '문자 메시지', message }, () => {}, SHOWN);
