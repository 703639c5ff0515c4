// Serves a browser build of the app as a web host would: files, and the one page for every other address.
import path from 'node:path';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

export function appServer(folder: string) {
  const root = path.relative(process.cwd(), folder) || '.';
  return new Hono().use('*', serveStatic({ root })).get('*', serveStatic({ root, path: 'index.html' }));
}

if (process.argv[1]?.endsWith('serve.ts')) {
  const port = Number(process.env.APP_PORT ?? 8081);
  serve({ fetch: appServer(process.argv[2] ?? '.cache/app').fetch, port, hostname: '127.0.0.1' });
  console.log(`http://localhost:${port}`);
}
