/**
 * An empty table: there are no entries to look up.
 */
export const tasteTexts = {};
