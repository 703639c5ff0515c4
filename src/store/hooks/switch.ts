import type { QueryKey } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import { outdate } from '../queryCache';
import { onUserChange } from '../session';
import { nextMoment, readingOf } from './readings';

/** `record`: the server's row, where the thing is only made of it while drawing. */
type Drawn<Thing> = Thing & { record?: object };

interface SwitchOptions<Thing> {
  /** Records with one key show one switch, on whichever screen they stand. */
  keyOf: (thing: Thing) => string | number;
  /** What a record said when it was loaded. It counts unless the switch was pressed or set since. */
  isOn: (thing: Thing) => boolean;
  /** Tells the server. True when it took the change; a rejection is a refusal. */
  send: (thing: Thing, isOn: boolean) => Promise<boolean>;
  /** Tells the person that the server refused it. */
  refusal?: () => void;
  /** What the change makes stale, also one that seems refused: only its answer may be missing. */
  outdates?: (thing: Thing) => QueryKey[];
  /** The first press is sent at once; further ones wait until the finger has rested for so many milliseconds. */
  rest?: number;
}

interface SwitchOutcomes {
  /** The server has taken what the person still wants: the time for a toast or an event. */
  onTaken?: (isOn: boolean) => void;
  /** The server has refused what the person wanted, and the switch went back. Stands in place of `refusal`. */
  onRefused?: () => void;
}

interface State {
  /** What the person sees, */
  wanted: boolean;
  /** and what the server holds. */
  held: boolean;
  /** Records that were asked for after this moment know better. */
  settled: number;
  isSending?: boolean;
  /** The server has taken a change that nobody has heard of. */
  isNews?: boolean;
  /** Runs while the finger rests after a press. */
  resting?: ReturnType<typeof setTimeout>;
  outcomes?: SwitchOutcomes;
}

/**
 * A heart, a wish or a follow: it turns at once, sends one request at a time for each thing, and ends as the
 * finger left it, or after a refusal as the server holds it.
 */
export function createSwitch<Thing extends object>({
  keyOf,
  isOn,
  send,
  refusal,
  outdates,
  rest = 0,
}: SwitchOptions<Thing>) {
  const states = new Map<string, State>();
  const { listen: subscribe, emit: announce } = createEmitter();

  const stateOf = (thing: Drawn<Thing>) => states.get(String(keyOf(thing)));
  const readAt = (thing: Drawn<Thing>) => readingOf(thing.record ?? thing);
  const isNewer = (thing: Drawn<Thing>, { isSending, wanted, held, settled }: State) =>
    !isSending && wanted === held && readAt(thing) > settled;

  function get(thing: Drawn<Thing>) {
    const state = stateOf(thing);
    return state && !isNewer(thing, state) ? state.wanted : isOn(thing);
  }

  /** The older records of a thing follow its newest one. */
  function learn(thing: Drawn<Thing>) {
    const state = stateOf(thing);
    if (!state || !isNewer(thing, state)) return;
    const held = isOn(thing);
    const isChanged = state.held !== held;
    Object.assign(state, { wanted: held, held, settled: readAt(thing) });
    if (isChanged) announce();
  }

  function keep(thing: Drawn<Thing>) {
    learn(thing);
    const state = stateOf(thing) ?? { wanted: isOn(thing), held: isOn(thing), settled: readAt(thing) };
    states.set(String(keyOf(thing)), state);
    return state;
  }

  function readAnew(thing: Thing) {
    for (const queryKey of outdates?.(thing) ?? []) void outdate(queryKey);
  }

  async function settle(thing: Thing, state: State) {
    if (state.isSending) return;
    const { wanted } = state;
    if (wanted !== state.held) {
      state.isSending = true;
      const isTaken = await send(thing, wanted).catch(() => false);
      state.isSending = false;
      state.settled = nextMoment();
      // Somebody else has signed in meanwhile.
      if (stateOf(thing) !== state) return;

      if (isTaken) Object.assign(state, { held: wanted, isNews: true });
      else if (state.wanted !== state.held) {
        const { outcomes } = state;
        Object.assign(state, { wanted: state.held, outcomes: undefined });
        announce();
        readAnew(thing);
        outcomes?.onRefused?.();
      }
    }
    if (state.wanted !== state.held) {
      if (!state.resting) void settle(thing, state);
    } else if (state.isNews) {
      state.isNews = false;
      readAnew(thing);
      state.outcomes?.onTaken?.(state.held);
    }
  }

  onUserChange(() => {
    for (const state of states.values()) clearTimeout(state.resting);
    states.clear();
    announce();
  });

  return {
    get,
    use: (thing: Drawn<Thing>) => {
      useEffect(() => learn(thing));
      return useSyncExternalStore(subscribe, () => get(thing));
    },
    /** Those of several things whose switch is on. */
    useThoseOn: (things: readonly Drawn<Thing>[]) => {
      useEffect(() => things.forEach(learn));
      const sides = useSyncExternalStore(subscribe, () => things.map((thing) => Number(get(thing))).join(''));
      return things.filter((_thing, index) => sides[index] === '1');
    },

    /** Turns the switch over and gives its new side. */
    press: (thing: Drawn<Thing>, outcomes?: SwitchOutcomes) => {
      const state = keep(thing);
      state.wanted = !state.wanted;
      state.outcomes = { onRefused: refusal, ...outcomes };
      announce();
      if (!state.resting) void settle(thing, state);
      if (rest > 0) {
        clearTimeout(state.resting);
        state.resting = setTimeout(() => {
          state.resting = undefined;
          void settle(thing, state);
        }, rest);
      }
      return state.wanted;
    },

    /** The server was changed in another way, and holds this now. */
    set: (thing: Drawn<Thing>, held: boolean) => {
      const state = keep(thing);
      // What is known already must not undo a press that is still on its way.
      if (state.held !== held) Object.assign(state, { wanted: held, held });
      state.settled = nextMoment();
      announce();
    },
  };
}

/** The number beside a switch: that of the record, with the person's own change since it was loaded. */
export const countWith = (count: number | null | undefined, wasOn: boolean, isOn: boolean) =>
  Math.max(0, (count ?? 0) + Number(isOn) - Number(wasOn));
