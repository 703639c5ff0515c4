/** A random name for a device; nothing secret hangs on it. */
export const newId = () =>
  Array.from({ length: 4 }, () => Math.random().toString(16).slice(2, 10).padEnd(8, '0')).join('');
