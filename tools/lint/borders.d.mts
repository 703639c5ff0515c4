export function crossing(fromFile: string, source: string): string | undefined;
