import { settings } from '@/config/settings';

export type Quadrant = 'NW' | 'NE' | 'SW' | 'SE';

/** Counts the taps that followed a sequence so far; answers true with the last one, and begins anew. */
export function createTapSequence(sequence = settings.HIDDEN_TAPS.split(',')) {
  let count = 0;
  return (tapped: Quadrant) => {
    count = sequence[count] === tapped ? count + 1 : 0;
    if (count < sequence.length) return false;
    count = 0;
    return true;
  };
}
