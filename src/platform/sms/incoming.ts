import { showAlert } from '../alert';

/** Shows a text message that no network delivers: the local back end can send none. */
export const showIncomingSms = (text: string) => showAlert('문자 메시지', text);
