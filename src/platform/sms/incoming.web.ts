import { showInTray } from '../browser/tray';

export const showIncomingSms = (message: string) => showInTray({ title: '문자 메시지', message }, () => {});
