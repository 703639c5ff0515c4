import type { Context, MiddlewareHandler } from 'hono';
import { type GraphqlCall, readGraphqlCall } from './graphqlCall';

export type JournalEntry = {
  n: number;
  at: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** 0 while the answer is on its way, and for good when the connection was cut. */
  status: number;
  graphql?: GraphqlCall;
};

const LONGEST = 5000;

let entries: JournalEntry[] = [];
let next = 1;

/** Reads the body in the form that later handlers ask for, because it can be read only once. */
async function readBody(c: Context): Promise<unknown> {
  if (c.req.method === 'GET' || c.req.method === 'HEAD') return undefined;

  const type = c.req.header('content-type') ?? '';
  if (type.startsWith('multipart/form-data')) {
    const form = await c.req.formData();
    return Object.fromEntries([...form].map(([name, value]) => [name, describePart(value)]));
  }
  if (/^(image|video|audio)\b|octet-stream/.test(type)) {
    return { bytes: (await c.req.arrayBuffer()).byteLength };
  }

  const text = await c.req.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const describePart = (value: string | File) =>
  typeof value === 'string' ? value : { name: value.name, type: value.type, bytes: value.size };

const record: MiddlewareHandler = async (c, proceed) => {
  const body = await readBody(c).catch((error: unknown) => ({ unreadable: String(error) }));
  const entry: JournalEntry = {
    n: next++,
    at: new Date().toISOString(),
    method: c.req.method,
    path: c.req.path,
    query: c.req.query(),
    headers: c.req.header(),
    body,
    status: 0,
    graphql: c.req.path.endsWith('/graphql') ? readGraphqlCall(body) : undefined,
  };

  entries.push(entry);
  // Cut in blocks: moving 5,000 entries at every request would be felt.
  if (entries.length > LONGEST * 1.2) entries = entries.slice(-LONGEST);

  c.set('journalEntry', entry);
  await proceed();
  entry.status = c.get('connectionCut') ? 0 : c.res.status;
};

export const journal = {
  record,
  since: (n: number) => ({ next, entries: entries.slice(-LONGEST).filter((entry) => entry.n >= n) }),
};

declare module 'hono' {
  interface ContextVariableMap {
    journalEntry: JournalEntry;
    connectionCut: boolean;
  }
}
