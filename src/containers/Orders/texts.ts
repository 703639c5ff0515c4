/**
 * An empty object: the order screens add no texts through it.
 */
export const texts = {};
