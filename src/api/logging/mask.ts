import { isRecord, safeJsonParse } from '@/store/utils/parse';

const MASK = '***';

const SECRET =
  'tokens?|passwords?|passwd|pwd|secrets?|authorization|cookies?|credentials?|api[-_]?keys?|access[-_]?keys?|(?:auth|sign|phone|sms|pin|verify|verification|authorization|certification)[-_]?codes?';
/** Who somebody is and where they live or can be reached. */
const PERSON =
  '(?:nick|user|member|address|receiver|orderer|first|last|full|real)[-_]?(?:name|nm)|nick|e?mail|(?:phone|mobile|contact|tel)(?:[-_]?(?:numbers?|no))?\\d?|(?<!ip_?)addr(?:ess)?\\d?|zip[-_]?(?:code|cd)|post[-_]?(?:code|no)|birth[-_]?\\w*|customsidnumber|keyword';

const hiddenName = new RegExp(`(?:${SECRET}|${PERSON})$`, 'i');
// Between a name and its value, in JSON (also inside other JSON), a query, a header or a GraphQL document.
const IS = String.raw`\\*["']?\s*[:=]\s*\\*["']?`;
const secretPair = new RegExp(`((?:${SECRET})${IS}(?:(?:bearer|basic|apikey)\\s+)?)[^\\s"'\\\\&,;})]+`, 'gi');
// Names and addresses have blanks and commas: they end where their quotes do.
const personPair = new RegExp(
  String.raw`((?:${PERSON})(?:\\*["'])?\s*[:=]\s*)(?:(\\*["'])[^"'\\]+|[^\s"'\\&,;})]+)`,
  'gi',
);
const codePair = new RegExp(`(\\bcode${IS})(?:\\d{4,8}\\b|[\\w.-]{20,})`, 'gi');
const scheme = /\b(bearer|basic|apikey)\s+[\w.~+/=-]{8,}/gi;
// These tell themselves apart wherever they stand: signed tokens, mail addresses, phones, and Korean in an address.
const TELLING = [
  /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g,
  /[\w.+-]{1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)*\.[a-z]{2,}/gi,
  /(?:\+82[ -]?|\b0)1\d[ -]?\d{3,4}[ -]?\d{4}\b/g,
  /\b0\d{1,2}-\d{3,4}-\d{4}\b/g,
  /%e[a-d]%[89ab][^\s/?&=#"']*/gi,
  // The site's announcements want the access token at the end of their address.
  /(?<=\/announcement\/\w+\/\d+\/)[^\s/?#"'\\]+/g,
];

export const maskText = (text: string) =>
  TELLING.reduce((rest, telling) => rest.replace(telling, MASK), text)
    .replace(scheme, `$1 ${MASK}`)
    .replace(secretPair, `$1${MASK}`)
    .replace(personPair, `$1$2${MASK}`)
    .replace(codePair, `$1${MASK}`);

// "code" names a secret (of a phone, of a sign-in) or why something failed: "auth/weak-password", "C2010", 404.
const reason = /^([a-z]+\/[a-z-]+|[A-Z]\d{1,5}|[A-Z][A-Z_]+|-?\d{1,3})$/;
const isSecretCode = (name: string, value: unknown) =>
  name.toLowerCase() === 'code' &&
  (typeof value === 'string' || typeof value === 'number') &&
  !reason.test(String(value));

/** Fields that people fill in, "p5" among them; a letter or a number in one is a choice of the app's. */
const writtenName =
  /(?:names?|nm|title|text|contents?|note|memo|message|comments?|desc|description|intro|words?|term|tags?|reason|detail|answer|hint|param|p\d)$/i;
const isChoice = (text: string) => /^(?:[A-Z*]{0,2}|[\d.,:\s-]+)$/.test(text);
// No code or address has blanks or letters other than Latin ones.
const isWritten = (name: string, text: string) =>
  !isChoice(text) && (writtenName.test(name) || /[^!-~]/.test(text));

/** What was sent, also as JSON text, without what a person wrote. */
function withoutWords(sent: unknown, name = ''): unknown {
  if (typeof sent === 'string') {
    const inner = safeJsonParse<unknown>(sent);
    if (typeof inner === 'object') return JSON.stringify(withoutWords(inner));
    return isWritten(name, sent) ? MASK : sent;
  }
  if (Array.isArray(sent)) return sent.map((entry) => withoutWords(entry, name));
  if (!isRecord(sent) || sent instanceof Error) return sent;
  return Object.fromEntries(Object.entries(sent).map(([key, value]) => [key, withoutWords(value, key)]));
}

function maskEntry(name: string, value: unknown): unknown {
  if (value instanceof Error) return maskText(String(value));
  if ((value ?? '') === '' || typeof value === 'boolean') return value;
  if (hiddenName.test(name) || isSecretCode(name, value)) return MASK;
  const known = name === 'params' ? withoutWords(value) : value;
  return typeof known === 'string' ? maskText(known) : known;
}

/**
 * The JSON text of a value, as it may be written into a log: without tokens, codes and passwords, without what
 * names a person, and without what people wrote into a form that was sent (`params`).
 */
export const maskedJson = (value: unknown): string => JSON.stringify(value, maskEntry);
