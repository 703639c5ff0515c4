import { loading } from './loading';
import { network } from './network';
import { sessionTexts } from './session';

/** Texts that the store, the servers' clients, the theme and shared widgets read, one file a topic. */
export const commonTexts: Record<string, string> = { ...loading, ...network, ...sessionTexts };
