/*
 * Takes both functions from the native module and wraps the digest's ArrayBuffer as bytes.
 */
import { CryptoDigestAlgorithm, digest, randomUUID } from 'expo-crypto';
import type { PlatformCrypto } from './contract';

export const platformCrypto: PlatformCrypto = {
  randomUUID,
  sha256: async (bytes) => new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, bytes)),
};
