import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Answers on a free port of this machine. */
export const listen = (fetch: (request: Request) => Response | Promise<Response>) =>
  new Promise<{ url: string; close: () => void }>((resolve) => {
    const server = serve({ fetch, port: 0, hostname: '127.0.0.1' }, ({ port }: AddressInfo) =>
      resolve({ url: `http://127.0.0.1:${port}`, close: () => server.close() }),
    );
  });

/** Serves a browser build as a web host would: files, and the one page for every other address. */
export function serveBuild(folder: string) {
  const root = path.relative(process.cwd(), folder) || '.';
  const app = new Hono().use('*', serveStatic({ root })).get('*', serveStatic({ root, path: 'index.html' }));
  return listen(app.fetch);
}
