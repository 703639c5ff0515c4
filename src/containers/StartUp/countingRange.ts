export const DEFAULT_SPLASH_COUNT_START = 1_000_000;
export const DEFAULT_SPLASH_COUNT_END = 2_923_161;

/** Between which numbers the sign-in screen counts. The file is written by hand, so its end may be text. */
export function countingRange({ startCount, endCount }: { startCount?: unknown; endCount?: unknown }) {
  const from = Number.isInteger(startCount) ? Math.abs(Number(startCount)) : DEFAULT_SPLASH_COUNT_START;
  const to = Math.abs(Number(endCount)) || DEFAULT_SPLASH_COUNT_END;
  return { start: Math.min(from, to), end: Math.max(from, to) };
}
