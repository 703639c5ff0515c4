/**
 * Holds records in memory by id and answers questions about other fields from groups that are
 * built when first asked for. The rows are the truth and the groups a cache: adding, updating or
 * removing a record drops all groups, and the next `where` builds the one it needs. Records are
 * kept by reference, so a field changed without `update` can leave a group stale.
 */
type Id = number | string;

/** The records of one kind, found by id or by the value of any field. */
export class Table<T extends { id: Id }> {
  private rows = new Map<Id, T>();
  /**
   * Field first, then value, then the records that have it.
   */
  private groups = new Map<keyof T, Map<unknown, T[]>>();

  constructor(rows: Iterable<T> = []) {
    for (const row of rows) this.rows.set(row.id, row);
  }

  get size() {
    return this.rows.size;
  }

  get(id: Id): T | undefined {
    return this.rows.get(id);
  }

  /** All records whose field has this value, in the order in which they came. */
  where<Field extends keyof T>(field: Field, value: T[Field]): readonly T[] {
    let group = this.groups.get(field);
    if (!group) {
      group = groupBy(this.rows.values(), field);
      this.groups.set(field, group);
    }
    // This is the cached array itself, hence readonly for the caller. Values match as Map keys do:
    // 1 and '1' differ.
    return group.get(value) ?? [];
  }

  find(test: (row: T) => boolean): T | undefined {
    for (const row of this.rows.values()) if (test(row)) return row;
    return undefined;
  }

  filter(test: (row: T) => boolean): T[] {
    return this.all().filter(test);
  }

  all(): T[] {
    return [...this.rows.values()];
  }

  add(row: T): T {
    // A record with a known id replaces the old one and keeps its place in the order.
    this.rows.set(row.id, row);
    this.groups.clear();
    return row;
  }

  /** Changes go through here, so that `where` finds the record under its new values. */
  update(id: Id, changes: Partial<Omit<T, 'id'>>): T | undefined {
    const row = this.rows.get(id);
    // Changes the record in place, so whoever already holds it sees the new values too.
    if (row) Object.assign(row, changes);
    this.groups.clear();
    return row;
  }

  remove(id: Id): boolean {
    this.groups.clear();
    return this.rows.delete(id);
  }

  nextId(): number {
    // Text ids are passed over: 3, 7 and 'a' give 8, and an empty table gives 1. Nothing is
    // reserved, so two calls without an `add` between them return the same number.
    return Math.max(0, ...[...this.rows.keys()].filter((id) => typeof id === 'number')) + 1;
  }

  [Symbol.iterator]() {
    return this.rows.values();
  }

  toJSON() {
    return this.all();
  }
}

type Records = Record<string, { id: Id }[]>;

/**
 * The cast restores the record type of each kind, which `Object.fromEntries` loses.
 */
export const toTables = <Kinds extends Records>(records: Kinds) =>
  Object.fromEntries(Object.entries(records).map(([kind, rows]) => [kind, new Table(rows)])) as unknown as {
    [Kind in keyof Kinds]: Table<Kinds[Kind][number]>;
  };

export const isTable = (value: unknown): value is Table<{ id: Id }> => value instanceof Table;

function groupBy<T>(rows: Iterable<T>, field: keyof T): Map<unknown, T[]> {
  const groups = new Map<unknown, T[]>();
  for (const row of rows) {
    const group = groups.get(row[field]);
    if (group) group.push(row);
    else groups.set(row[field], [row]);
  }
  return groups;
}
