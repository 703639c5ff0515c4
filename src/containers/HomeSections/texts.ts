/**
 * Exports an empty table, so no texts come from here.
 */
export const texts = {};
