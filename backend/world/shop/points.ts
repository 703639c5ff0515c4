import { DAY } from '../../time';
import type { Person } from '../people';

/** The app's own points that came or, below 0, went. A balance is the sum of a person's entries. */
type PointEntry = {
  id: number;
  userId: number;
  amount: number;
  /** A word that the app knows, such as "image" or "exchange", or a text to be shown. */
  reason: string;
  at: number;
  /** What earned them, where it may earn only once. */
  source?: string;
};

export const POINT_LIFE = 365 * DAY;

/** Amount, days ago, reason: 1,250 are left, the oldest end tomorrow, and the earned ones fill a page exactly. */
const history = [
  [300, 364, '가입 축하'],
  [100, 330, 'text'],
  [500, 290, '친구 초대'],
  [300, 250, 'image'],
  [50, 220, 'question'],
  [600, 190, 'video'],
  [200, 160, 'event'],
  [100, 140, 'text'],
  [-2000, 120, 'exchange'],
  [300, 84, 'image'],
  [-100, 70, 'admin'],
  [50, 61, 'question'],
  [100, 45, 'review'],
  [250, 20, '출석체크'],
  [100, 14, 'text'],
  [100, 9, 'event'],
  [300, 3, 'image'],
] as const;

/** The 2,000 that the long-time member exchanged are among their shopping money. */
export const seedPoints = ([member]: Person[], start: number): PointEntry[] =>
  history.map(([amount, days, reason], index) => ({
    id: index + 1,
    userId: member!.id,
    amount,
    reason,
    at: start - days * DAY,
  }));
