/**
 * Exports an object without entries, so no text comes from here.
 */
export const texts = {};
