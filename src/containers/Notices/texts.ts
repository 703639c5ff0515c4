/**
 * Exports an empty object, so it adds no texts.
 */
export const texts = {};
