/*
 * Relies on the browser's Web Crypto, whose `randomUUID` and `subtle` exist only in secure
 * contexts, such as HTTPS or localhost.
 */
import type { PlatformCrypto } from './contract';

export const platformCrypto: PlatformCrypto = {
  randomUUID: () => crypto.randomUUID(),
  sha256: async (bytes) => new Uint8Array(await crypto.subtle.digest('SHA-256', bytes)),
};
