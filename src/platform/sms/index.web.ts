/*
 * Shows recipients and text in a dialog that plays the composer. Nothing is sent: the way a person
 * leaves it decides the answer.
 */
import { openDialog } from '../browser/dialog';
import { button, element } from '../browser/element';
import type { ComposeSms } from './contract';

export const composeSms: ComposeSms = ({ recipients, body }) =>
  new Promise((resolve) => {
    const message = `받는 사람: ${recipients.join(', ')}`;
    openDialog({ look: 'sheet', title: '새 메시지', message, onBack: () => resolve(false) }, (close) => {
      // Makes a handler for each button, differing only in the answer.
      const end = (isSent: boolean) => () => {
        close();
        resolve(isSent);
      };
      return [
        element('p', { className: 'address' }, body),
        button('보내기', end(true), 'main'),
        button('취소', end(false)),
      ];
    });
  });
