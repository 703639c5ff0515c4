import type * as copies from './copies';

// A browser keeps them in the memory of the page alone.

export const dropCopy: typeof copies.dropCopy = () => {};
export const dropAllCopies: typeof copies.dropAllCopies = () => {};
