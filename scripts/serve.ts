import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import headers from '../tools/vite/headers.json';

/** Answers on a free port of this machine. */
export const listen = (fetch: (request: Request) => Response | Promise<Response>) =>
  new Promise<{ url: string; close: () => void }>((resolve) => {
    const server = serve({ fetch, port: 0, hostname: '127.0.0.1' }, ({ port }: AddressInfo) =>
      resolve({ url: `http://127.0.0.1:${port}`, close: () => server.close() }),
    );
  });

/**
 * Serves a browser build as a web host would: files, which browsers may keep, and the one page for every other
 * address. At `/blank` the app's storage can be reached while the app doesn't run.
 */
export function serveBuild(folder: string) {
  const root = path.relative(process.cwd(), folder) || '.';
  const app = new Hono()
    .get('/blank', (c) => c.html('<!doctype html>'))
    .use(async (c, proceed) => {
      await proceed();
      for (const [name, value] of Object.entries(headers)) c.res.headers.set(name, value);
      const isPage = c.res.headers.get('content-type')?.startsWith('text/html');
      if (!isPage) c.res.headers.set('cache-control', 'max-age=3600, immutable');
    })
    .use('*', serveStatic({ root }))
    .get('*', serveStatic({ root, path: 'index.html' }));
  return listen(app.fetch);
}
