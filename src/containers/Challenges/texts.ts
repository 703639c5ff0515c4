/**
 * An empty object, so no key has an entry here.
 */
export const texts = {};
