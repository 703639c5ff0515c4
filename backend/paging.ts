/** Numbers of a query come as text. */
type Asked = number | string | undefined;

/** Pages count from 1. */
export const pageOf = <Row>(rows: readonly Row[], page: number, size: number) =>
  rows.slice((page - 1) * size, page * size);

/** For servers that forgive: the first twenty unless asked otherwise, and never more than `most`. */
export const askedPage = <Row>(rows: readonly Row[], page: Asked, size: Asked, most = 100) =>
  pageOf(rows, Math.max(1, Number(page) || 1), Math.min(most, Math.max(1, Number(size) || 20)));

/** Some servers leave an empty list out. */
export const unlessEmpty = <Row>(rows: Row[]) => (rows.length > 0 ? rows : null);
