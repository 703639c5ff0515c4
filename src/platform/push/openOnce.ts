import { storage } from '../storage';

const KEY = 'push.opened';
/** So many the device remembers. */
const MOST = 20;

const opened = new Set<string>();

/**
 * For a notification that the person has opened. After each restart the libraries name the one that launched the app
 * again, and by then somebody else may have signed in.
 */
export async function openOnce(id: string | undefined, open: () => void) {
  // Nothing tells a message without an id from another.
  if (!id) {
    open();
    return;
  }
  if (opened.has(id)) return;
  opened.add(id);
  const known = (await storage.getItem(KEY).catch(() => null))?.split(' ') ?? [];
  if (known.includes(id)) return;
  await storage.setItem(KEY, [id, ...known].slice(0, MOST).join(' ')).catch(() => {});
  open();
}
