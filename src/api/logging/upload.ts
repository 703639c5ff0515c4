import { isStaging } from '@/config/environment';
import { apiV4Client } from '../v4/client';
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
    await apiV4Client.post('/log', { eventList });
    await logFile.removeFirst(BATCH);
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
