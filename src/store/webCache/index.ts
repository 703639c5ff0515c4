/** How the image view keeps a picture: by its address for good, or as the server's cache headers say. */
type WebCached<Source> = Source extends object ? Source & { cache: 'web' } : Source;

/** For pictures that change behind the same address. Packaged images, which are numbers, stay as they are. */
export function attachWebCache<Source>(source: Source): WebCached<Source>;
export function attachWebCache(source: unknown) {
  return typeof source === 'object' && source ? { ...source, cache: 'web' } : source;
}
