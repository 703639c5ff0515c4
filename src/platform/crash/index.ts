import { collect } from '../analytics/collector';

/** Reports an error that the app survived. */
export const recordError = (error: Error) =>
  collect('crash', { name: error.name, message: error.message, stack: error.stack });
