import { useEffect, useState } from 'react';
import { createCart, initialCart } from './cartState';

export function useCart(isFocused: boolean, logType: string) {
  const [state, setState] = useState(initialCart);
  const [cartFunction] = useState(() => createCart(setState, logType));
  useEffect(() => {
    if (isFocused) void cartFunction.read();
  }, [isFocused, cartFunction]);
  return { ...state, cartFunction };
}
