/** An address of its two halves; nothing while one of them is missing. */
export const composeAddress = (id: string, domain: string) => (id && domain ? `${id}@${domain}` : '');
