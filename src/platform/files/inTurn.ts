import type { Files } from './contract';

/** Lets each call wait for the one before, so that no write falls into the middle of another. */
export function inTurn(files: Files): Files {
  let last: Promise<unknown> = Promise.resolve();
  const after = <Result>(call: () => Promise<Result>): Promise<Result> => {
    const result = last.then(call);
    last = result.catch(() => {});
    return result;
  };
  return {
    read: (name) => after(() => files.read(name)),
    write: (name, text) => after(() => files.write(name, text)),
    append: (name, text) => after(() => files.append(name, text)),
    remove: (name) => after(() => files.remove(name)),
  };
}
