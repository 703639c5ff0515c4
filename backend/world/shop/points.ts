import type { Person } from '../people';

/** The app's own points that came or, below 0, went. A balance is the sum of a person's entries. */
export type PointEntry = { id: number; userId: number; amount: number; reason: string; at: number };

const DAY = 24 * 3_600_000;

/** The 2,000 that the long-time member exchanged are among their shopping money. */
export const seedPoints = ([member]: Person[], start: number): PointEntry[] =>
  (
    [
      [3000, 200, '친구 초대'],
      [-2000, 120, '쇼핑머니 교환'],
      [250, 20, '출석 체크'],
    ] as const
  ).map(([amount, days, reason], index) => ({
    id: index + 1,
    userId: member!.id,
    amount,
    reason,
    at: start - days * DAY,
  }));
