import { useState } from 'react';

/** Which rows of a list stand open: the list draws those anew that come back from far away. */
export const useOpenRows = () => useState(() => new Set<number>())[0];

export function useOpenRow(openRows: Set<number>, id: number) {
  const [isOpen, setOpen] = useState(openRows.has(id));
  function toggle() {
    if (isOpen) openRows.delete(id);
    else openRows.add(id);
    setOpen(!isOpen);
  }
  return [isOpen, toggle] as const;
}
