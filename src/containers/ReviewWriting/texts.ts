/**
 * An empty table: no text keys are defined here.
 */
export const texts = {};
