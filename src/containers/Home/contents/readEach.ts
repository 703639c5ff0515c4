import { homeCriticalError } from '@/api/logging/errors';

/** What the rows become. One that can't be read is reported and left out; the others still show. */
export const readEach = <Row, Made>(rows: readonly Row[], read: (row: Row, index: number) => Made): Made[] =>
  rows.flatMap((row, index) => {
    try {
      return [read(row, index)];
    } catch (error) {
      homeCriticalError('HOME_EXTRACTING_ERROR', error);
      return [];
    }
  });
