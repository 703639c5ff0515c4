/** Where `window.device.settings` keeps what the next start reads. */
export const OVERRIDES_KEY = 'device.settings';

export const steerable = __DEV__ || process.env.EXPO_PUBLIC_STEERABLE === '1';

function stored(): Record<string, string> {
  if (!steerable) return {};
  try {
    return JSON.parse(globalThis.localStorage?.getItem(OVERRIDES_KEY) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

export const overrides = stored();
