import * as Haptics from 'expo-haptics';

type HapticKind = 'impactLight' | 'impactMedium' | 'impactHeavy';

const strengths = {
  impactLight: Haptics.ImpactFeedbackStyle.Light,
  impactMedium: Haptics.ImpactFeedbackStyle.Medium,
  impactHeavy: Haptics.ImpactFeedbackStyle.Heavy,
};

/** A short tap that the finger feels. Devices without an engine for it do nothing. */
export function playHaptic(kind: HapticKind) {
  Haptics.impactAsync(strengths[kind]).catch(() => {});
}
