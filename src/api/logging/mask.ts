const MASK = '***';

const SECRET =
  'tokens?|passwords?|passwd|pwd|secrets?|authorization|cookies?|credentials?|api[-_]?keys?|access[-_]?keys?|(?:auth|sign|phone|sms|pin|verify|verification|authorization|certification)[-_]?codes?';

const secretName = new RegExp(`(?:${SECRET})$`, 'i');
// Between a name and its value, in JSON (also inside other JSON), a query, a header or a GraphQL document.
const IS = String.raw`\\*["']?\s*[:=]\s*\\*["']?`;
const secretPair = new RegExp(`((?:${SECRET})${IS}(?:(?:bearer|basic|apikey)\\s+)?)[^\\s"'\\\\&,;})]+`, 'gi');
const codePair = new RegExp(`(\\bcode${IS})(?:\\d{4,8}\\b|[\\w.-]{20,})`, 'gi');
const scheme = /\b(bearer|basic|apikey)\s+[\w.~+/=-]{8,}/gi;
// Signed tokens tell themselves apart wherever they stand.
const signedToken = /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g;

export const maskText = (text: string) =>
  text
    .replace(signedToken, MASK)
    .replace(scheme, `$1 ${MASK}`)
    .replace(secretPair, `$1${MASK}`)
    .replace(codePair, `$1${MASK}`);

// "code" names a secret (of a phone, of a sign-in) or why something failed: "auth/weak-password", "C2010", 404.
const reason = /^([a-z]+\/[a-z-]+|[A-Z]\d{1,5}|[A-Z][A-Z_]+|-?\d{1,3})$/;
const isSecretCode = (name: string, value: unknown) =>
  name.toLowerCase() === 'code' &&
  (typeof value === 'string' || typeof value === 'number') &&
  !reason.test(String(value));

// The numbers of somebody's contacts belong to other people.
const ADDRESS_BOOK = 'phoneNumbers';

function maskEntry(name: string, value: unknown): unknown {
  if (value instanceof Error) return maskText(String(value));
  if ((value ?? '') === '' || typeof value === 'boolean') return value;
  if (name === ADDRESS_BOOK || secretName.test(name) || isSecretCode(name, value)) return MASK;
  return typeof value === 'string' ? maskText(value) : value;
}

/** The JSON text of a value, as it may be written into a log: without tokens, codes and passwords. */
export const maskedJson = (value: unknown): string => JSON.stringify(value, maskEntry);
