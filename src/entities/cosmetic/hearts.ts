import { isDone, updateCosmeticLike } from '@/api/rest';
import { createRecordState } from '@/store/hooks/recordState';

/** A row of a list that shows a cosmetic with its heart. */
export interface LikedCosmetic {
  shopId: number;
  goodsNo: number;
  chasu: number;
  isLike: boolean;
}

interface Heart {
  /** What the person sees and wants. */
  isOn: boolean;
  /** What the server was told last, and what it last said it holds. */
  sent: boolean;
  held: boolean;
}

const WAIT = 700;

const hearts = createRecordState<LikedCosmetic, Heart>(({ isLike }) => ({
  isOn: isLike,
  sent: isLike,
  held: isLike,
}));
const change = (item: LikedCosmetic, part: Partial<Heart>) =>
  hearts.set(item, { ...hearts.get(item), ...part });

async function send(item: LikedCosmetic, isOn: boolean, onLiked: () => void) {
  if (hearts.get(item).sent === isOn) return;
  change(item, { isOn, sent: isOn });
  if (isDone(await updateCosmeticLike(item, isOn))) {
    change(item, { held: isOn });
    if (isOn) onLiked();
    return;
  }
  const { sent, held } = hearts.get(item);
  if (sent === isOn) change(item, { isOn: held, sent: held });
}

/** Runs until the fingers have left a heart alone for a moment. */
const resting = new Map<LikedCosmetic, ReturnType<typeof setTimeout>>();

/** Sends the first press at once, and after further quick ones only what they come to. */
function sendSparingly(item: LikedCosmetic, sendNow: () => void) {
  const isFirst = !resting.has(item);
  if (isFirst) sendNow();
  clearTimeout(resting.get(item));
  const timer = setTimeout(() => {
    resting.delete(item);
    if (!isFirst) sendNow();
  }, WAIT);
  resting.set(item, timer);
}

export const useHeart = (item: LikedCosmetic) => hearts.use(item).isOn;

/** Turns a heart over and gives its new state. `onLiked` runs when the server has taken a like. */
export function pressHeart(item: LikedCosmetic, onLiked: () => void) {
  const isOn = !hearts.get(item).isOn;
  change(item, { isOn });
  sendSparingly(item, () => void send(item, isOn, onLiked));
  return isOn;
}

/** Another screen has liked or unliked the cosmetic and told the server itself. */
export const followHeart = (item: LikedCosmetic, isOn: boolean) =>
  hearts.set(item, { isOn, sent: isOn, held: isOn });
