import { shopEventMoney } from '@/api/rest/orders';
import { onUserChange } from '@/store/session';
import type { AttendanceEventMeta, PrizeButton } from './settings';

export const GRANTED = 1;
export const FAILED = -1;

/** The server's answers, by the key of a stamp. */
const claims = new Map<string, Promise<number>>();
onUserChange(() => claims.clear());

async function ask(key: string, { value, message }: NonNullable<PrizeButton['shoppingMoneyInfo']>) {
  const answer = await shopEventMoney(key, value, message || undefined).catch(() => undefined);
  const code = Number(answer?.code ?? FAILED);
  if (code === FAILED) claims.delete(key);
  return code;
}

/** Asks for a stamp's shopping money, once until that fails: the server grants each key one time. */
export function claimMoney(
  eventId: AttendanceEventMeta['id'],
  stamp: number,
  { type, shoppingMoneyInfo }: PrizeButton = {},
): Promise<number> | undefined {
  if (type !== 'shoppingMoney' || !shoppingMoneyInfo) return undefined;
  const key = `daily:${eventId}:${stamp}`;
  const claim = claims.get(key) ?? ask(key, shoppingMoneyInfo);
  claims.set(key, claim);
  return claim;
}

/** Asks for what the stamps so far have earned and nobody has answered yet. */
export function claimEarned({ id, popup }: AttendanceEventMeta, stamps: number) {
  for (let stamp = 1; stamp <= stamps; stamp += 1) void claimMoney(id, stamp, popup.prizeButtonInfo?.[stamp]);
}
