export type Answer = {
  status: number;
  ok: boolean;
  /** Undefined when it is empty or no JSON. */ body: unknown;
};

/** Sends a request and reads its JSON, both within the time limit. Rejects when no whole answer came. */
export async function askWithin(ms: number, url: string, init: RequestInit): Promise<Answer> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), ms);
  try {
    const answer = await fetch(url, { ...init, signal: limit.signal });
    return { status: answer.status, ok: answer.ok, body: parse(await answer.text()) };
  } finally {
    clearTimeout(timer);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
