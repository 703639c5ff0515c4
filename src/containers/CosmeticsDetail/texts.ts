/**
 * An empty table: no texts are defined here.
 */
export const texts = {};
