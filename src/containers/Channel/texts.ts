/**
 * An empty table: this folder brings no texts of its own.
 */
export const texts = {};
