/**
 * Exports an empty object, so no texts come from here.
 */
export const texts = {};
