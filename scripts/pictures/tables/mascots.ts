import type { Pictures } from '../draw';
import { pombi, pombiWith } from '../mascot';

export const mascots: Pictures = {
  emoticon_02: pombi('happy', 120),
  emoticon_deactivation_2: pombi('asleep', 120),
  challenge_welcomePopup_pombi: pombiWith('proud', 'party-popper', 120),
  icon_smile_comment: pombi('happy', 60),
  icon_sorry: pombi('sorry', 90),
  icon_graphic_sorry: pombi('sorry', 90),
  icon_bc_sorry_emoji: pombi('sad', 200),
  error_image: pombiWith('sorry', 'wrench', 140),
  icon_analy_fail_icon: pombiWith('curious', 'magnifying-glass-tilted-left', 120),
  icon_empty_review_black: pombiWith('curious', 'pencil', 80),
  recommed_emoticon: pombi('proud', 60),
};
