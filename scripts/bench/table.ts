/**
 * Lines the benchmarks' rows up as columns of plain text, with the heads measured and padded like
 * any other row.
 */
export interface Row {
  what: string;
  blank?: string;
  app: string;
  note?: string;
}

export const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
export const milliseconds = (time: number) => `${Math.round(time)} ms`;

export function printTable(rows: Row[]) {
  const heads = { what: 'on a processor slowed four times', blank: 'blank page', app: 'the app' };
  // The longest text plus three spaces. Notes come last and need no width.
  const width = (column: 'what' | 'blank' | 'app') =>
    Math.max(...[heads, ...rows].map((row) => row[column]?.length ?? 0)) + 3;
  const [first, second, third] = [width('what'), width('blank'), width('app')];
  for (const { what, blank = '', app, note = '' } of [heads, ...rows] as Row[]) {
    console.log(`${what.padEnd(first)}${blank.padEnd(second)}${app.padEnd(third)}${note}`.trimEnd());
  }
}
