import { useSyncExternalStore } from 'react';

type Kept<Value> = { value: Value; listeners: Set<() => void> };

/**
 * State that belongs to a record, not to the view that happens to draw it: the rows of a recycling list show
 * one record after the other. It goes when the record goes, so a newly loaded list starts afresh.
 */
export function createRecordState<Owner extends object, Value>(initial: (owner: Owner) => Value) {
  const all = new WeakMap<Owner, Kept<Value>>();

  function keptFor(owner: Owner) {
    let kept = all.get(owner);
    if (!kept) {
      kept = { value: initial(owner), listeners: new Set() };
      all.set(owner, kept);
    }
    return kept;
  }

  const get = (owner: Owner) => keptFor(owner).value;
  return {
    get,
    set(owner: Owner, value: Value) {
      const kept = keptFor(owner);
      kept.value = value;
      for (const listener of kept.listeners) listener();
    },
    use: (owner: Owner) =>
      useSyncExternalStore(
        (listener) => {
          const { listeners } = keptFor(owner);
          listeners.add(listener);
          return () => void listeners.delete(listener);
        },
        () => get(owner),
      ),
  };
}
