/*
 * Draws the app's mascot in a given mood and size, in some pictures together with an emoji that
 * hints at the situation.
 */
import type { Pictures } from '../draw';
import { mascot, mascotWith } from '../mascot';

/**
 * The mood comes first and the size last; mascotWith takes the emoji's name between them.
 */
export const mascots: Pictures = {
  emoticon_02: mascot('happy', 120),
  emoticon_deactivation_2: mascot('asleep', 120),
  challenge_welcomePopup_mascot: mascotWith('proud', 'party-popper', 120),
  icon_smile_comment: mascot('happy', 60),
  icon_sorry: mascot('sorry', 90),
  icon_graphic_sorry: mascot('sorry', 90),
  icon_bc_sorry_emoji: mascot('sad', 200),
  error_image: mascotWith('sorry', 'wrench', 140),
  icon_analy_fail_icon: mascotWith('curious', 'magnifying-glass-tilted-left', 120),
  icon_empty_review_black: mascotWith('curious', 'pencil', 80),
  recommed_emoticon: mascot('proud', 60),
};
