/*
 * Gathers the packed animation files in one table whose keys double as their names. `satisfies`
 * checks each entry against `AnimationData` but keeps the exact keys, which a plain
 * `Record<string, AnimationData>` annotation would widen to any string. The imports are static, so
 * loading this module brings in all the files, even for a screen that plays one.
 */
import type { AnimationData } from '@/components/VectorAnimation';
import challenge_top_100 from '../../../asset/animations/challenge_top_100.json';
import finger_pointer from '../../../asset/animations/finger_pointer.json';
import matchOnboarding from '../../../asset/animations/matchOnboarding.json';
import matchOnboardingBg from '../../../asset/animations/matchOnboardingBg.json';
import pc_bc_flowerpowder from '../../../asset/animations/pc_bc_flowerpowder.json';
import round1 from '../../../asset/animations/round1.json';
import social_login_top_lottie from '../../../asset/animations/social_login_top_lottie.json';
import sticker_confetti from '../../../asset/animations/sticker_confetti.json';
import sticker_hand from '../../../asset/animations/sticker_hand.json';
import sticker_off from '../../../asset/animations/sticker_off.json';
import sticker_twinkle from '../../../asset/animations/sticker_twinkle.json';
import white_splash from '../../../asset/animations/white_splash.json';
import zzim_motion from '../../../asset/animations/zzim_motion.json';

/** The vector animations that the app packs; `npm run animations` draws them. */
export const lottieSources = {
  sticker_hand,
  sticker_off,
  sticker_twinkle,
  sticker_confetti,
  challenge_top_100,
  pc_bc_flowerpowder,
  round1,
  zzim_motion,
  social_login_top_lottie,
  white_splash,
  finger_pointer,
  matchOnboarding,
  matchOnboardingBg,
} satisfies Record<string, AnimationData>;

/**
 * Follows the table by itself: a new entry extends the union, and removing one turns the remaining
 * uses of its name into type errors.
 */
export type AnimationName = keyof typeof lottieSources;
