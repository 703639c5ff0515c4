/**
 * Exports an empty object, without a text for these pages.
 */
export const texts = {};
