// Addresses come from links, push messages and web pages: only kinds that can't run anything are opened.
const OPENED = ['http:', 'https:', 'market:', 'vellumix:'];

/** The address as it may be opened, or nothing when its kind is refused. */
export function allowedAddress(url: string): URL | undefined {
  try {
    const address = new URL(url.trim());
    return OPENED.includes(address.protocol) ? address : undefined;
  } catch {
    return undefined;
  }
}
