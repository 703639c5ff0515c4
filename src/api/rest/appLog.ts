import { fetchText } from '../ask';
import { address } from '../endpoints/address';
import { reports } from '../endpoints/reports';
import { optPost } from './options';

/** Stores an error record. Goes past the logging client: a log that fails must not become the next log. */
export async function appLog(level: number, title: string, message: string): Promise<void> {
  const { url, rest } = address(reports.appLog, { level, title, message });
  await fetchText(url, optPost(rest)).catch(() => {});
}
