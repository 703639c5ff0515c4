/**
 * Exports an empty table, so it adds no texts.
 */
export const texts = {};
