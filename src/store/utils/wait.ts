/** How long a promise waits, in milliseconds, before it looks again. */
const POLL_INTERVAL = 100;

export const yieldFor = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Rejects after the time; race it against a request that may be slow. */
export const timeOut = (ms: number) =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error(`Timed out after ${ms} ms`)), ms);
  });

/** Polls until the predicate holds or the tries are spent, and tells which of both it was. */
export async function waitFor(tries: number, predicate: () => unknown, interval = POLL_INTERVAL) {
  for (let attempt = 0; attempt < tries; attempt += 1) {
    if (predicate()) return true;
    await yieldFor(interval);
  }
  return false;
}
