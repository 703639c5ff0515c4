/** What the fields of an e-mail address hold. */
export interface Address {
  /** Before the "@"; a whole address while somebody writes one there. */
  id: string;
  domain: string;
  /** The domain is written by hand. */
  isDirect: boolean;
}

/** Stands in the list of domains for any other one. */
const DIRECT = 'direct';

/** An address of its two halves; nothing while one of them is missing. */
export function composeAddress({ id, domain }: Pick<Address, 'id' | 'domain'>): string {
  if (id.includes('@')) return id;
  return id && domain ? `${id}@${domain}` : '';
}

/** Moves a domain that was written into the first half to where it belongs, if it may stand there. */
export function takeApart(address: Address, offered: readonly string[]): Address {
  const [id = '', written, ...more] = address.id.split('@');
  if (written === undefined || more.length > 0) return address;
  if (!written) return { ...address, id };
  const domain = written.toLowerCase();
  const isDirect = domain === DIRECT || !offered.includes(domain);
  return isDirect && !offered.includes(DIRECT) ? address : { id, domain, isDirect };
}
