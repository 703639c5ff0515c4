import { challenge, pouch } from '.';
import { now, world } from '..';
import { DAY } from '../../time';
import type { Person } from '../people';

export const countOf = (me: Person, step: string) => world.missionSteps.get(`${me.id}_${step}`)?.count ?? 0;

/** Counts a step up to its goal; false when it was there already. */
export function takeStep(me: Person, step: string, goal: number) {
  const count = countOf(me, step) + 1;
  if (count <= goal) world.missionSteps.add({ id: `${me.id}_${step}`, userId: me.id, count });
  return count <= goal;
}

/** Adds shopping money, once a key; false when it was given before. */
export function reward({ id: userId }: Person, key: string, amount: number, reason: string) {
  const id = `${userId}_${key}`;
  if (world.eventPrizes.get(id)) return false;
  world.eventPrizes.add({ id, userId, key });
  const at = now();
  world.moneyEntries.add({
    id: world.moneyEntries.nextId(),
    userId,
    amount,
    reason,
    at,
    expiresAt: at + 365 * DAY,
  });
  return true;
}

const onSale = (categoryId: number) =>
  world.cosmetics.where('categoryId', categoryId).filter(({ isDiscontinued }) => !isDiscontinued);

export const brandNameOf = ({ brandId }: { brandId: number }) => world.brands.get(brandId)?.name ?? '';

export function prizeOf(round: number) {
  const choice = onSale(challenge.prizes[round % challenge.prizes.length]!);
  return choice[round % choice.length]!;
}

/** The two cosmetics between which a new member chooses, for each place of the pouch. */
export const pouchCandidates = () => pouch.categories.map((categoryId) => onSale(categoryId).slice(0, 2));
