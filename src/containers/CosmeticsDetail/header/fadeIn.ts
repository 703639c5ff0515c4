/** The style of a view that appears softly. */
export const fadeIn = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 500,
} as const;
