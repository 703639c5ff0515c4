/** The tap that the finger feels with a like or a chosen option. */
export const hapticImpact = 'impactLight';

export const hapticFeedbackOptions = {
  enableVibrateFallback: true,
  ignoreAndroidSystemSettings: false,
} as const;
