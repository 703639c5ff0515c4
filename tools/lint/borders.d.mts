/**
 * Declares the import check of borders.mjs for TypeScript callers, with undefined meaning allowed.
 */
export function crossing(fromFile: string, source: string, onlyTypes?: boolean): string | undefined;
