/**
 * Exports an empty object: no text is defined here.
 */
export const texts = {};
