/*
 * Draws the in-app rating as a dialog, or opens the store page when that isn't preferred. The
 * dialog answers true however it is left, so no fallback to the store is needed.
 */
import { openDialog } from '../browser/dialog';
import { button, element } from '../browser/element';
import type { RateInStore } from './contract';
import { openStorePage } from './storePage';

export type { StoreRatingOptions } from './contract';

function rateInApp() {
  return new Promise<boolean>((resolve) => {
    const done = () => resolve(true);
    openDialog({ look: 'alert', title: '쿼벨에 별점을 남겨 주세요', onBack: done }, (close) => {
      const leave = () => {
        close();
        done();
      };
      // The count reaches only the label: every star closes the dialog just as the button below
      // does.
      const stars = [1, 2, 3, 4, 5].map((count) => {
        const star = button('★', leave, 'star');
        star.ariaLabel = `별점 ${count}점`;
        return star;
      });
      return [
        element('div', { className: 'stars' }, ...stars),
        element('footer', {}, button('나중에', leave)),
      ];
    });
  });
}

export const rateInStore: RateInStore = (options) =>
  options.preferInApp ? rateInApp() : openStorePage(options);
