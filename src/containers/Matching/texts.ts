/**
 * Exports an empty object, with no texts of its own.
 */
export const texts = {};
