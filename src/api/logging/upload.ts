import { isStaging } from '@/config/environment';
import { settings } from '@/config/settings';
import { ask } from '../ask';
import { optPost } from '../rest/options';
import { logFile } from './logFile';

const BATCH = 20;

let isUploading = false;

/** Sends the oldest records. They leave the file once the server has them; until then they are sent again. */
export async function uploadLogs(): Promise<void> {
  if (isUploading) return;
  isUploading = true;
  try {
    const eventList = (await logFile.read()).slice(0, BATCH);
    if (!eventList.length) return;
    // Nobody is asked to sign in for a log.
    const { ok } = await ask(`${settings.API_V4_URL}/api/v4/log`, optPost({ eventList }));
    if (ok) await logFile.removeFirst(BATCH);
  } catch {
    // A log that can't be delivered is no news for the log.
  } finally {
    isUploading = false;
  }
}

let timer: ReturnType<typeof setInterval> | undefined;

/** Uploads a batch from time to time, for as long as the app runs. */
export function startLogUpload(): void {
  timer ??= setInterval(() => void uploadLogs(), (isStaging() ? 60 : 300) * 1000);
}
