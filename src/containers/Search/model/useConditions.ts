import { useCallback, useState } from 'react';

/**
 * What a search looks for. Without `changes` it starts from the defaults again. The record stays the same one
 * while its content does, so asking the same twice loads nothing.
 */
export function useConditions<Conditions extends { keyword: string; type: readonly string[] }>(
  defaults: Conditions,
) {
  const [conditions, setConditions] = useState(defaults);
  const search = useCallback(
    (type: Conditions['type'], keyword: string, changes?: Partial<Conditions>) =>
      setConditions((current) => {
        const next = { ...(changes ? current : defaults), ...changes, keyword, type };
        return JSON.stringify(next) === JSON.stringify(current) ? current : next;
      }),
    [defaults],
  );
  return [conditions, search] as const;
}
