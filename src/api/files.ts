import { ask, fetchWithin, TIME_LIMIT } from './ask';

const options: RequestInit = {
  cache: 'no-store',
  headers: {
    'Content-Type': 'application/json; charset=utf-8',
    'Accept-Encoding': 'gzip',
    'Cache-Control': 'public, max-age=1800',
    Pragma: 'no-cache',
    Expires: '0',
  },
};

/** A settings file of the content network, or nothing when it can't be had in time. */
export async function downloadJson<Content = unknown>(
  url: string,
  ms = TIME_LIMIT,
): Promise<Content | undefined> {
  try {
    const { ok, body } = await ask(url, options, ms);
    return ok ? (body as Content) : undefined;
  } catch {
    return undefined;
  }
}

export async function webFileExists(url: string): Promise<boolean> {
  try {
    return await fetchWithin(url, options, async ({ ok }) => ok);
  } catch {
    return false;
  }
}
