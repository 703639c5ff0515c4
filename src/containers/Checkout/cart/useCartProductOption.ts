import { useRef, useState } from 'react';
import { writingCart } from '@/api/shop';
import type { CartOptionEntry } from '@/entities/cart/convert';
import { modifyCart } from '@/entities/cart/service';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import type { CartFunction } from './cartState';
import { countAfter } from './rules';

/** In milliseconds after the last press. */
const WRITE_DELAY = 500;
const SPINNER_DELAY = 100;

export const confirmDeletion = (remove: () => unknown) =>
  selectionAlert(t('cart/deletion/alert'), '', t('cancel'), t('ok'), () => void remove());

/** A count shows at once and is written when the presses stop, also if the screen is left before. */
export function useCartProductOption(line: CartOptionEntry, cartFunction: CartFunction) {
  const [isCountLoading, setCountLoading] = useState(false);
  const presses = useRef(0);
  // One write after the other, or a slow one could overwrite a later count.
  const writes = useRef(Promise.resolve(true));

  function step(change: 1 | -1) {
    const count = countAfter(line, change);
    if (!count) return;
    const press = ++presses.current;
    const isLast = () => press === presses.current;

    async function write() {
      const isTaken = !isLast() || (await modifyCart(line.cartNo, count!)).isOk();
      if (isLast()) await cartFunction.getCountChangedCartFromServer();
      if (isLast()) setCountLoading(false);
      return isTaken;
    }
    const written = yieldFor(WRITE_DELAY).then(() => (writes.current = writes.current.then(write)));
    void writingCart(written);
    setCountLoading(false);
    cartFunction.handleOptionCount(line.cartNo, count, written);
    setTimeout(() => setCountLoading(true), SPINNER_DELAY);
  }

  return {
    isCountLoading,
    handleAddCount: () => step(1),
    handleSubtractCount: () => step(-1),
    handleRemoveOption: () => confirmDeletion(() => cartFunction.onPressSingleDeletion(line.cartNo)),
  };
}
