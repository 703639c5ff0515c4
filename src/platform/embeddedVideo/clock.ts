/*
 * Keeps the face of a pretend player and moves its time on with a timer. A component draws from
 * `listen` and `read`, and joins the orders of `window.device` with `attend`. Time passes only
 * while `run` is active and `setPlaying(true)` holds. Changes to the face go through `show`, which
 * tells the listeners. What should also hold for later players stays in `standing`, which new
 * clocks start from.
 */
import { registerDevice } from '../device';
import { createEmitter } from '../emitter';
import type { EmbeddedVideoError, EmbeddedVideoOrders, EmbeddedVideoState } from './contract';

/**
 * Milliseconds between two steps.
 */
const TICK = 100;

/** What a stand-in shows. */
interface Face {
  state: EmbeddedVideoState;
  error: EmbeddedVideoError | null;
  /** Seconds. */
  time: number;
  duration: number;
  isFullscreen: boolean;
}

interface ClockOptions {
  start?: number;
  end?: number;
  preventFullScreen: boolean;
}

const present = new Set<(orders: EmbeddedVideoOrders) => void>();
let standing: EmbeddedVideoOrders = {};

registerDevice({
  embeddedVideo(orders) {
    const { duration, buffering, error } = { ...standing, ...orders };
    // `time` and `fullscreen` are left out, as they concern only the players present now. A key
    // that the order lacks keeps its earlier value.
    standing = { duration, buffering, error };
    for (const obey of present) obey(orders);
  },
});

/** Plays nothing, but tells the time as a video of the video site does. */
export function createClock({ start = 0, end = Infinity, preventFullScreen }: ClockOptions) {
  let face: Face = {
    state: 'unstarted',
    error: standing.error ?? null,
    time: start,
    duration: standing.duration ?? 600,
    isFullscreen: false,
  };
  let isWanted = false;
  let rate = 1;
  const changes = createEmitter();

  function show(change: Partial<Face>) {
    // Replaced, never changed in place: `useSyncExternalStore` compares snapshots by identity and
    // would miss a change inside the same object.
    face = { ...face, ...change };
    changes.emit();
  }

  function tick() {
    // No order clears an error from a face, so a clock that has failed stands still for good.
    if (face.error || !isWanted || face.state === 'ended') return;
    if (standing.buffering) {
      if (face.state !== 'buffering') show({ state: 'buffering' });
      return;
    }
    const last = Math.min(end, face.duration);
    // At rate 2 a tick adds 100 / 1000 * 2 = 0.2 seconds. The cap makes `time` exactly equal to
    // `last` at the end, which the comparison below needs.
    const time = Math.min(last, face.time + (TICK / 1000) * rate);
    show({ time, state: time === last ? 'ended' : 'playing' });
  }

  function obey({ time, duration, error, fullscreen }: EmbeddedVideoOrders) {
    if (time !== undefined) clock.seekTo(time);
    if (duration !== undefined) show({ duration });
    if (error) show({ error });
    if (fullscreen !== undefined && !preventFullScreen) show({ isFullscreen: fullscreen });
  }

  const clock = {
    read: () => face,
    listen: changes.listen,
    attend() {
      present.add(obey);
      return () => void present.delete(obey);
    },
    run() {
      const timer = setInterval(tick, TICK);
      return () => clearInterval(timer);
    },
    setPlaying(plays: boolean) {
      isWanted = plays;
      // Starts over from `start`. The state has to leave 'ended' here, or the next tick would
      // return at once.
      if (plays && face.state === 'ended') show({ time: start, state: 'buffering' });
      else if (!plays && ['playing', 'buffering'].includes(face.state)) show({ state: 'paused' });
    },
    setRate(value: number) {
      rate = value;
    },
    seekTo: (seconds: number) => {
      // Clamped to the duration, not to `end`: a place past `end` is pulled back to it by the next
      // tick that moves the time.
      const time = Math.min(Math.max(seconds, 0), face.duration);
      show({ time, state: face.state === 'ended' ? 'buffering' : face.state });
    },
    leaveFullscreen: () => show({ isFullscreen: false }),
  };
  return clock;
}
