/** How the sample library behaves. */
export const libraryState = {
  /** So many of the next reads fail. */
  failures: 0,
  /** Shows a phone without photos. */
  empty: false,
};
