import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';

type Setter<Value> = (next: Value | ((current: Value) => Value)) => void;

/** Servers set flags under the same names: a flag is no list. */
const orFallback = <Value>(stored: unknown, fallback: Value) =>
  (Array.isArray(fallback) && !Array.isArray(stored) ? fallback : (stored ?? fallback)) as Value;

/** A value that this phone remembers under a name: a flag, a counter, a list. */
export function useRedDot<Value>(name: string, fallback: Value): [Value, Setter<Value>] {
  const stored = useAppSelector((state) => state.persistContent.redDot[name]);
  const setRedDot: Setter<Value> = (next) => {
    // Read afresh: two settings within one press build on each other.
    const current = orFallback(getRootStoreState()?.persistContent.redDot[name], fallback);
    const value = typeof next === 'function' ? (next as (current: Value) => Value)(current) : next;
    if (!Object.is(value, current)) dispatchStore({ type: 'SAVE_RED_DOT', data: { [name]: value } });
  };
  return [orFallback(stored, fallback), setRedDot];
}
