/**
 * Exports an empty table, so no text keys come from here.
 */
export const texts = {};
