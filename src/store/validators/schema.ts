/** Dotted paths, each with a type's name, the very value, or a schema of its own. */
export type Schema = readonly (readonly [path: string, expectation: string | number | boolean | Schema])[];

const typeNames = new Set<unknown>(['string', 'number', 'boolean', 'object']);

const valueAt = (record: unknown, path: string) =>
  path
    .split('.')
    .reduce((value, key) => (value as Record<string, unknown> | null | undefined)?.[key], record);

/** Whether a parsed record holds all that the schema names. It may hold more. */
export const validate = (record: unknown, schema: Schema): boolean =>
  schema.every(([path, expectation]) => {
    const value = valueAt(record, path);
    if (value == null) return false;
    if (typeof expectation === 'object') return validate(value, expectation);
    return typeNames.has(expectation) ? typeof value === expectation : value === expectation;
  });
