import type { Properties } from '../analytics/collector';

/** For calls whose failure changes nothing. The libraries throw at once over some things, and later over others. */
export async function quietly(call: () => unknown) {
  try {
    await call();
  } catch {
    // Nobody could do anything about it.
  }
}

export const codeOf = (error: unknown) => (error as { code?: unknown } | null)?.code;

/** Firebase and Facebook take texts and numbers, and drop a value or the whole event over anything else. */
export const flatten = (properties: Properties = {}): Record<string, string | number> =>
  Object.fromEntries(
    Object.entries(properties)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [
        name,
        typeof value === 'string' || typeof value === 'number' ? value : JSON.stringify(value),
      ]),
  );
