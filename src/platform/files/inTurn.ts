import type { Files } from './contract';

/** Runs each call when the one before has ended, well or not. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(call: () => Promise<Result>): Promise<Result> => {
    const result = last.then(call);
    last = result.catch(() => {});
    return result;
  };
}

/** No write falls into the middle of another. */
export function inTurn(files: Files): Files {
  const after = createQueue();
  return {
    read: (name) => after(() => files.read(name)),
    write: (name, text) => after(() => files.write(name, text)),
    append: (name, text) => after(() => files.append(name, text)),
    remove: (name) => after(() => files.remove(name)),
  };
}
