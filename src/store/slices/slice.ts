import { storeData } from '../storage';

/** The changes that most actions make, typed for the slice at hand. */
const common = <State>() => ({
  /** Lays the members of `data` over the old record. */
  merge: (state: State, data: Partial<State>): State => ({ ...state, ...data }),
  replace: (_: State, data: State): State => data,
  /** Puts `data` in the place of one member. */
  put:
    <Name extends keyof State>(name: Name) =>
    (state: State, data: State[Name]): State => ({ ...state, [name]: data }),
  /** Lays the members of `data` over one member that is a record itself. */
  mergeInto:
    <Name extends keyof State>(name: Name) =>
    (state: State, data: Partial<State[Name]>): State => ({ ...state, [name]: { ...state[name], ...data } }),
});

/** What one action does: the old value and the action's `data` give the new value. */
type Change<State> = (state: State, data: never, action: never) => State;

type ActionFor<Type, Rest> = Rest extends []
  ? { type: Type }
  : Rest extends [infer Data]
    ? { type: Type; data: Data }
    : Rest extends [(infer Data)?]
      ? { type: Type; data?: Data }
      : Rest extends [infer Data, infer More]
        ? { type: Type; data: Data } & More
        : never;

type ActionsFor<Changes> = {
  [Type in keyof Changes]: Changes[Type] extends (state: never, ...rest: infer Rest) => unknown
    ? ActionFor<Type, Rest>
    : never;
}[keyof Changes];

interface Slice<State, Action> {
  (state: State | undefined, action: { type: unknown }): State;
  /** The actions that the slice answers to: a type only, there is no value. */
  action?: Action;
}

/**
 * A part of the store: its first value, then `on` which actions it changes and how. All others leave it as it is.
 */
export const slice = <State>(initial: State) => ({
  on<Changes extends Record<string | number, Change<State>>>(
    describe: (changes: ReturnType<typeof common<State>>) => Changes,
  ): Slice<State, ActionsFor<Changes>> {
    const changes = new Map(Object.entries(describe(common())));
    return (state = initial, action) => {
      const { type, data } = action as { type: unknown; data: never };
      const change = changes.get(String(type));
      return change ? change(state, data, action as never) : state;
    };
  },
});

/** A change whose result is kept on the device too, under a key of its own. */
export const keeping =
  <State, Data extends unknown[]>(key: string, change: (state: State, ...data: Data) => State) =>
  (state: State, ...data: Data): State => {
    const next = change(state, ...data);
    void storeData(key, next);
    return next;
  };
