// Links from addresses hold texts, links from servers numbers too, and links from strangers anything.

/** A decimal whole number; nothing when there is none. */
export function whole(value: unknown): number | undefined {
  const number = Number.parseInt(textOf(value), 10);
  return Number.isNaN(number) ? undefined : number;
}

export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
