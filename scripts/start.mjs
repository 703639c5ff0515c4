// `npm start`: the local back end and the app, side by side, until Ctrl+C.
import { spawn } from 'node:child_process';
import { installPackages } from './setup.mjs';

// Comes first because both processes below run from `node_modules`.
installPackages();

const backendPort = process.env.BACKEND_PORT ?? '4000';
const appPort = process.env.APP_PORT ?? '8081';
/**
 * A back end address set from outside wins over the local one.
 */
const env = {
  ...process.env,
  BACKEND_PORT: backendPort,
  EXPO_PUBLIC_BACKEND_URL: process.env.EXPO_PUBLIC_BACKEND_URL || `http://localhost:${backendPort}`,
};

console.log(`
  Quorvel     http://localhost:${appPort}    (the first page takes some seconds)
  Back end    http://localhost:${backendPort}    (steer it under /__control)
  Sign in as  member@example.com, password sample-1234
`);

const parts = [
  spawn('node', ['--import', 'tsx', '--watch-path=backend', 'backend/index.mts'], { env, stdio: 'inherit' }),
  spawn('node', ['node_modules/vite/bin/vite.js', '--port', appPort, '--logLevel', 'warn'], {
    env,
    stdio: 'inherit',
  }),
];

/**
 * May run more than once, as each exit calls it; a signal to a process that has ended does
 * nothing.
 */
function stop() {
  for (const part of parts) part.kill('SIGTERM');
}
for (const part of parts) {
  // Neither is of use without the other.
  part.on('exit', (code) => {
    // The first code other than 0 stays. Code is null after a signal, which counts as 0.
    process.exitCode ||= code ?? 0;
    stop();
  });
}
// With a handler, Ctrl+C no longer ends this script at once: it lives until both parts have
// exited.
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
