import { shopPostOrder } from '@/api/rest/orders';
import { yieldFor } from '@/store/utils/wait';

/** The longest that somebody who has paid waits for the report, in milliseconds. */
const PATIENCE = 3000;

/**
 * Tells our own back end of an order, so that its reviews earn points. That happens once: the order stands whatever
 * becomes of the report.
 */
export async function reportOrder(...order: Parameters<typeof shopPostOrder>) {
  await Promise.race([shopPostOrder(...order), yieldFor(PATIENCE)]);
}
