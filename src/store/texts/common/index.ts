import { loading } from './loading';

/** Texts that the store, the servers' clients, the theme and shared widgets read, one file a topic. */
export const commonTexts: Record<string, string> = { ...loading };
