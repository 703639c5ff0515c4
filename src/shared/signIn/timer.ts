import { app } from '@/platform/restart';

const LIMIT = 5000;

let heard = false;
let timer: ReturnType<typeof setTimeout> | undefined;

/** The sign-in service has told who is signed in, or that nobody is. */
export function noteAuthState() {
  heard = true;
}

/** Starts the app anew when the sign-in service still hasn't said a word some time after a sign-in. */
export function setupSignInTimer() {
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (!heard) app.restart();
  }, LIMIT);
}
