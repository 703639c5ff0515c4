export interface PlatformCrypto {
  /** A name that nobody can guess. */
  randomUUID: () => string;
  sha256: (bytes: Uint8Array<ArrayBuffer>) => Promise<Uint8Array<ArrayBuffer>>;
}
