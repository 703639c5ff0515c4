import type { Context } from 'hono';

/** The part of a file that "bytes=…" asks for: the end is exclusive. */
export function readRange(header: string, size: number): { start: number; end: number } | undefined {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header.trim()) ?? [];
  if (!from && !to) return undefined;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to) + 1, size) : size;
  return start < end ? { start, end } : undefined;
}

/** Answers with a file, or with the part of it that a player asks for. */
export function sendFile(c: Context, file: Uint8Array, type: string, maxAge = 0) {
  const headers = {
    'Content-Type': type,
    'Accept-Ranges': 'bytes',
    'Cache-Control': maxAge > 0 ? `public, max-age=${maxAge}` : 'no-cache',
  };
  const asked = c.req.header('range');
  if (!asked) return c.body(file as Uint8Array<ArrayBuffer>, 200, headers);

  const range = readRange(asked, file.length);
  if (!range) return c.body(null, 416, { ...headers, 'Content-Range': `bytes */${file.length}` });
  return c.body(file.subarray(range.start, range.end) as Uint8Array<ArrayBuffer>, 206, {
    ...headers,
    'Content-Range': `bytes ${range.start}-${range.end - 1}/${file.length}`,
  });
}
