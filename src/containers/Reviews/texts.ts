/**
 * Exports an empty object, so importing it brings in no texts.
 */
export const texts = {};
