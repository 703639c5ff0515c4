/*
 * Keeps one cart for as long as the component is mounted, mirrors its changes into React state and
 * reads it on each show.
 */
import { useState } from 'react';
import { useOnShow } from '@/store/hooks/useOnShow';
import { createCart, initialCart } from './cartState';

export function useCart(logType: string) {
  const [state, setState] = useState(initialCart);
  const [cartFunction] = useState(() => createCart(setState, logType));
  useOnShow(() => void cartFunction.read());
  return { ...state, cartFunction };
}
