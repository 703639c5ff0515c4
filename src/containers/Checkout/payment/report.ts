import { isDone } from '@/api/rest/isDone';
import { shopPostOrder } from '@/api/rest/orders';
import { getUserId } from '@/store/session';
import { yieldFor } from '@/store/utils/wait';

/** The longest that somebody who has paid waits for the report, in milliseconds. */
const PATIENCE = 3000;
/** Before each further try. */
const PAUSES = [5000, 30_000, 120_000];

/**
 * Tells our own back end of an order, so that its reviews earn points. The order stands whatever becomes of the
 * report, which is repeated in the background.
 */
export async function reportOrder(...order: Parameters<typeof shopPostOrder>) {
  const userId = getUserId();
  const tell = async () => isDone(await shopPostOrder(...order).catch(() => undefined));

  async function repeat() {
    for (const pause of PAUSES) {
      await yieldFor(pause);
      if (getUserId() !== userId || (await tell())) return;
    }
  }
  const told = tell();
  void told.then((isTold) => (isTold ? undefined : repeat()));
  await Promise.race([told, yieldFor(PATIENCE)]);
}
