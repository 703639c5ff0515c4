import { useEffect, useEffectEvent } from 'react';
import { dispatchStore } from '../rootStore';
import { useAppSelector } from './state';

const write = (key: string, value: unknown) =>
  void dispatchStore({ type: 'UPDATE_KV', data: { [key]: value } });

export const clearSyncKeyValue = (key: string) => void dispatchStore({ type: 'REMOVE_KV', data: key });

function useKey<Value>(key: string, fallback: Value) {
  const stored = useAppSelector((state) => state.kv[key]);
  return {
    getKV: () => (stored || fallback) as Value,
    setKV: (value: Value) => write(key, value),
    clearKV: () => clearSyncKeyValue(key),
    hasKV: () => stored !== undefined,
  };
}

/** A value that all components with the same key share. The one that came last says what it begins with. */
export function useSyncKeyValue<Value>(key: string, initial: Value) {
  const register = useEffectEvent((name: string) => write(name, initial));
  useEffect(() => register(key), [key]);
  return useKey(key, initial);
}

/** Changes fields of a shared value, if somebody shows it. */
export function useNotifySyncKeyValue<Value extends object>(key: string) {
  const shared = useKey<Partial<Value>>(key, {});
  const setKV = (fields: Partial<Value>) => {
    if (shared.hasKV()) shared.setKV({ ...shared.getKV(), ...fields });
  };
  return { ...shared, setKV };
}
