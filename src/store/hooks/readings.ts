// Presses and readings in their order. A clock won't do: what a press sets off begins in the same millisecond.
let latest = 0;
const begun = new WeakMap<object, number>();

export const nextMoment = () => (latest += 1);

/** When the reading began that brought a record; 0 if nobody noted it. */
export const readingOf = (record: object) => begun.get(record) ?? 0;

function note(data: unknown, moment: number) {
  if (typeof data !== 'object' || data === null || begun.has(data)) return;
  begun.set(data, moment);
  for (const part of Object.values(data)) note(part, moment);
}

/** Reads, and notes for each record that comes how new it is. */
export async function dated<Data>(read: () => Promise<Data>): Promise<Data> {
  const moment = nextMoment();
  const data = await read();
  note(data, moment);
  return data;
}
