let startedAt: number | undefined;
let watched = 0;

/** Counts the time that videos play. One timer serves the app: only one video plays. */
export function startMovieTimer() {
  startedAt ??= Date.now();
}

export function stopMovieTimer() {
  if (startedAt !== undefined) watched += Date.now() - startedAt;
  startedAt = undefined;
}

export const watchedSeconds = () =>
  Math.floor((watched + (startedAt === undefined ? 0 : Date.now() - startedAt)) / 1000);
