import { useCallback, useEffect, useState } from 'react';

interface Observer<Value> {
  next: (value: Value) => void;
}

/** One value that the screens of a flow edit together. It travels as a route parameter. */
export interface SharedContext<Value> {
  getValue: () => Value;
  setValue: (value: Value) => void;
  getSubject: () => { subscribe: (observer: Observer<Value>) => { unsubscribe: () => void } };
}

export function createSharedContext<Value>(value: Value): SharedContext<Value> {
  const observers = new Set<Observer<Value>>();
  return {
    getValue: () => value,
    setValue(next) {
      value = next;
      for (const observer of observers) observer.next(next);
    },
    getSubject: () => ({
      subscribe(observer) {
        observers.add(observer);
        return { unsubscribe: () => void observers.delete(observer) };
      },
    }),
  };
}

export const useCreateSharedContext = <Value>(initialValue: Value) =>
  useState(() => createSharedContext(initialValue))[0];

/** Like `useState`, but every screen that is bound to the context follows. */
export function useSharedState<Value>(context: SharedContext<Value>) {
  // In a box, so that the same list set again still redraws.
  const [{ value }, setBox] = useState(() => ({ value: context.getValue() }));
  useEffect(
    () => context.getSubject().subscribe({ next: (next) => setBox({ value: next }) }).unsubscribe,
    [context],
  );

  const set = useCallback(
    (next: Value | ((current: Value) => Value)) =>
      context.setValue(
        typeof next === 'function' ? (next as (current: Value) => Value)(context.getValue()) : next,
      ),
    [context],
  );
  return [value, set] as const;
}
