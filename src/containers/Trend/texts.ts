/**
 * An empty table: no texts are defined in this module.
 */
export const texts = {};
