/*
 * Starts the app's HTTP server on the loopback interface only, and exits with code 1 if the server
 * reports an error.
 */
import { serve } from '@hono/node-server';
import { app } from './app';

const port = Number(process.env.BACKEND_PORT ?? 4000);

const server = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, () => {
  console.log(`The local back end answers on http://localhost:${port}`);
});

server.on('error', (error) => {
  console.error(`The local back end can't start on port ${port}: ${error.message}`);
  process.exit(1);
});
