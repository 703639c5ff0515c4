/** Shapes that many endpoints share. */

export type ColumnValue = string | number;

/** A row with positional columns; what each holds is fixed per endpoint. */
export type ColumnRow = { [column: `C${number}`]: ColumnValue | undefined };

/** What most endpoints answer. `result` is true when the server handled the call. */
export interface ColumnResponse<Row = ColumnRow> {
  result?: boolean;
  response?: Row[];
}

/** What answers a change when nobody reads it: anything, or nothing at all. */
export type Unread = object | null;

/** An answer whose `response` is one record. */
export interface RecordResponse<Fields> {
  result?: boolean;
  response?: Fields;
}

/** The body of the share endpoints: what each position means is fixed per endpoint, "" where it is unused. */
export interface ShareParams {
  p0?: string | number;
  p1: string | number;
  p2: string | number;
  p3: string | number;
  p4?: string | number;
  p5?: string | number;
  p6?: string | number;
  p7?: string | number;
  p8?: string | number;
  p9?: string | number;
}

/** "A" a creator's video, "B" a creator, "C" a cosmetic option, "D" a brand or a seller. */
export type LikeKind = 'A' | 'B' | 'C' | 'D';

export interface Paged {
  page: number;
  size: number;
  userId: number;
}

/** Fields that a server may leave out, or send as null. */
export type Gaps<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type Id = number | string;
export type Nothing = Record<string, never>;
