/** A text with styled runs: "[[name=value]]" opens one and "[[/name]]" closes it. Runs may nest. */
export type RichTextMarkup = string;

type TextNode = { type: 'text'; name: string };
export type TagNode = { type: 'tag'; name: string; value: TagValue; children: RichNode[] };
export type RichNode = TextNode | TagNode;
type TagValue = string | number | boolean | undefined;

type Token = { text: string; isTag: boolean };

/** Splits into tags, "[[" to "]]" without a "]" between, and what lies between them. Reads each character once. */
function tokenize(text: string) {
  const tokens: Token[] = [];
  let done = 0;
  let from = 0;
  const take = (end: number, isTag: boolean) => {
    if (end > done) tokens.push({ text: text.slice(done, end), isTag });
    done = end;
  };
  while (from < text.length) {
    const start = text.indexOf('[[', from);
    const end = start < 0 ? -1 : text.indexOf(']', start + 2);
    if (end < 0) break;
    from = end + 1;
    if (text[end + 1] === ']') {
      take(start, false);
      take(end + 2, true);
      from = done;
    }
  }
  take(text.length, false);
  return tokens;
}

function readValue(value: string | undefined): TagValue {
  if (value === undefined) return undefined;
  if (value === 'true' || value === 'false') return value === 'true';
  const number = Number(value);
  return Number.isNaN(number) ? value : number;
}

function readTag(tag: string) {
  const [name = '', value] = tag.split('=').map((part) => part.replace(/[[\]/]/g, '').trim());
  return { name, value: readValue(value) };
}

/**
 * Reads "[[color=#F917F9]]좋아할 매칭템[[/color]]" into nodes.
 * Throws when a tag isn't closed by its own closing tag.
 */
export function parseText(text: RichTextMarkup | null | undefined): RichNode[] {
  const root: RichNode[] = [];
  const open: TagNode[] = [];
  for (const token of tokenize(text ?? '')) {
    const siblings = open.at(-1)?.children ?? root;
    if (!token.isTag) {
      siblings.push({ type: 'text', name: token.text });
      continue;
    }
    const { name, value } = readTag(token.text);
    if (!token.text.includes('/')) {
      const node: TagNode = { type: 'tag', name, value, children: [] };
      siblings.push(node);
      open.push(node);
    } else if (open.pop()?.name !== name) {
      throw new Error(errorInvalidTag(text));
    }
  }
  if (open.length > 0) throw new Error(errorInvalidTag(text));
  return root;
}

export const errorInvalidTag = (text: string | null | undefined) =>
  `Invalid tags in rich text. The original text is [${text}]`;
