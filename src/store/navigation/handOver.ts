/**
 * Stands among a route's parameters for something that only the app itself may give: a file to send, an order
 * to pay. The thing stays in memory, so no link can write one.
 */
export interface HandedOver<Value> {
  /** Known to the compiler only. */
  readonly value?: Value;
}

const values = new WeakMap<object, unknown>();

export function handOver<Value>(value: Value): HandedOver<Value> {
  const ticket = {};
  values.set(ticket, value);
  return ticket;
}

/** What was handed over; nothing for a ticket that isn't one of ours. */
export const received = <Value>(ticket: HandedOver<Value> | undefined) =>
  ticket && (values.get(ticket) as Value | undefined);
