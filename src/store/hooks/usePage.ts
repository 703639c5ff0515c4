import { useState } from 'react';
import { createPageCounter } from './pager';

/** A page counter that lives as long as its screen. */
export function usePage(forward = true) {
  const [counter] = useState(() => createPageCounter(forward));
  return counter;
}
