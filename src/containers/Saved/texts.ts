/**
 * Exports an empty object: there are no entries here.
 */
export const texts = {};
