import { createContext, use, useState } from 'react';

/** What people left behind in the rows of a list. */
export const RowStates = createContext<Map<string, unknown> | null>(null);

/**
 * For what a person did in a row of a `RecyclingList`, such as opening it: the list draws rows anew that come back
 * from far away, or goes on to another one in the same place. The key names the row and, where it has several, the
 * state.
 */
export function useRowState<Value>(key: string, initial: Value) {
  const states = use(RowStates);
  const recall = () => ({ key, value: states?.has(key) ? (states.get(key) as Value) : initial });
  const [known, setKnown] = useState(recall);
  const current = known.key === key ? known : recall();
  if (current !== known) setKnown(current);

  function change(value: Value) {
    states?.set(key, value);
    setKnown({ key, value });
  }
  return [current.value, change] as const;
}
