import { openDialog } from '../browser/dialog';
import { button, element } from '../browser/element';
import { clipboard } from '../clipboard';
import type { Share } from './contract';

// Browsers on a desk have no share sheet, so one is drawn; copying is what it can share to.
export const share: Share = ({ title, url }) =>
  new Promise((resolve) => {
    const dismiss = () => resolve('dismissed');
    openDialog({ look: 'sheet', title: '공유하기', message: title, onBack: dismiss }, (close) => {
      const copy = button(
        '링크 복사',
        async () => {
          if (!(await clipboard.copy(url))) {
            copy.textContent = '복사하지 못했어요. 다시 시도해 주세요';
            return;
          }
          close();
          resolve('shared');
        },
        'main',
      );
      const leave = () => {
        close();
        dismiss();
      };
      return [element('p', { className: 'address' }, url), copy, button('닫기', leave)];
    });
  });
