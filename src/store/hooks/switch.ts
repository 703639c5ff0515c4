import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import { onUserChange } from '@/store/session';

interface SwitchOptions<Thing> {
  /** Records with one key show one switch, on whichever screen they stand. */
  keyOf: (thing: Thing) => string | number;
  /** What a record said when it was loaded. It counts until the switch is pressed or set. */
  isOn: (thing: Thing) => boolean;
  /** Tells the server. True when it took the change; a rejection is a refusal. */
  send: (thing: Thing, isOn: boolean) => Promise<boolean>;
  /** The first press is sent at once; further ones wait until the finger has rested for so many milliseconds. */
  rest?: number;
}

interface SwitchOutcomes {
  /** The server has taken a change: the time for a toast or an event. */
  onTaken?: (isOn: boolean) => void;
  /** The server has refused what the person wanted, and the switch went back. */
  onRefused?: () => void;
}

interface State {
  /** What the person sees, */
  wanted: boolean;
  /** and what the server holds. */
  held: boolean;
  isSending?: boolean;
  /** Runs while the finger rests after a press. */
  resting?: ReturnType<typeof setTimeout>;
  outcomes?: SwitchOutcomes;
}

/**
 * A heart, a wish or a follow: it turns at once, sends one request at a time for each thing, and ends as the
 * finger left it, or after a refusal as the server holds it.
 */
export function createSwitch<Thing>({ keyOf, isOn, send, rest = 0 }: SwitchOptions<Thing>) {
  const states = new Map<string, State>();
  const { listen: subscribe, emit: announce } = createEmitter();

  const stateOf = (thing: Thing) => states.get(String(keyOf(thing)));
  const get = (thing: Thing) => stateOf(thing)?.wanted ?? isOn(thing);
  function keep(thing: Thing) {
    const state = stateOf(thing) ?? { wanted: isOn(thing), held: isOn(thing) };
    states.set(String(keyOf(thing)), state);
    return state;
  }

  async function settle(thing: Thing, state: State) {
    if (state.isSending || state.wanted === state.held) return;
    const { wanted, outcomes } = state;
    state.isSending = true;
    const isTaken = await send(thing, wanted).catch(() => false);
    state.isSending = false;
    // Somebody else has signed in meanwhile.
    if (stateOf(thing) !== state) return;

    if (isTaken) {
      state.held = wanted;
      if (!state.resting) void settle(thing, state);
      outcomes?.onTaken?.(wanted);
    } else if (state.wanted !== state.held) {
      state.wanted = state.held;
      announce();
      state.outcomes?.onRefused?.();
    }
  }

  onUserChange(() => {
    for (const state of states.values()) clearTimeout(state.resting);
    states.clear();
    announce();
  });

  return {
    get,
    use: (thing: Thing) => useSyncExternalStore(subscribe, () => get(thing)),
    /** Those of several things whose switch is on. */
    useThoseOn: (things: readonly Thing[]) => {
      const sides = useSyncExternalStore(subscribe, () => things.map((thing) => Number(get(thing))).join(''));
      return things.filter((_thing, index) => sides[index] === '1');
    },

    /** Turns the switch over and gives its new side. */
    press: (thing: Thing, outcomes?: SwitchOutcomes) => {
      const state = keep(thing);
      state.wanted = !state.wanted;
      state.outcomes = outcomes;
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
    set: (thing: Thing, held: boolean) => {
      const state = keep(thing);
      // What is known already must not undo a press that is still on its way.
      if (state.held !== held) Object.assign(state, { wanted: held, held });
      announce();
    },
  };
}

/** The number beside a switch: that of the record, with the person's own change since it was loaded. */
export const countWith = (count: number, wasOn: boolean, isOn: boolean) =>
  Math.max(0, count + Number(isOn) - Number(wasOn));
