import { useState } from 'react';

let begun = 0;

/** How many actions people have begun in this run of the app: it tells whether somebody has pressed since. */
export const actionsBegun = () => begun;

/** Lets one run of an action through at a time; while it lasts, further calls do nothing. */
export function createSingleRun() {
  let current: symbol | undefined;
  return {
    withSingleRun:
      <Args extends unknown[], Result>(action: (...args: Args) => Result) =>
      async (...args: Args): Promise<Awaited<Result> | undefined> => {
        if (current) return undefined;
        const mine = Symbol('run');
        current = mine;
        begun += 1;
        try {
          return await action(...args);
        } finally {
          if (current === mine) current = undefined;
        }
      },
    /** Lets the next call through though the run has not ended. */
    finishSingleRun: () => {
      current = undefined;
    },
  };
}

export default function useSingleRun() {
  const [singleRun] = useState(createSingleRun);
  return singleRun;
}

export const useSingleRunCallback = <Args extends unknown[], Result>(action: (...args: Args) => Result) =>
  useSingleRun().withSingleRun(action);
