/** Marks the 404 of a path that nothing answers, which is a fault; that of a missing record is an answer. */
export const UNKNOWN_PATH = 'x-unknown-path';
