const OPENED = ['http', 'https', 'market', 'vellumix'];

/**
 * The scheme of an address that may be opened, in lower case; nothing for any other. Addresses come from
 * links, push messages and web pages, so only kinds that can't run or read anything are let through.
 */
export function openableScheme(url: string): string | undefined {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  return scheme && OPENED.includes(scheme) ? scheme : undefined;
}

/** Whether an address names somebody to call or write to. */
export const isContact = (url: string) => /^(tel|mailto|sms):/i.test(url);
