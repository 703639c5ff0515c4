import { collect } from '../analytics/collector';
import { vendors } from '../vendors';

/** Reports an error that the app survived. */
export const recordError =
  vendors.recordError ??
  ((error: Error) => collect('crash', { name: error.name, message: error.message, stack: error.stack }));
