import { ElementType, parseDocument } from 'htmlparser2';

/** An element has a `tagName`, a text a `value`; the document has neither. */
export interface HtmlNode {
  /** In lower case. */
  tagName?: string;
  attributes: Record<string, string>;
  /** With its entities decoded and its white space kept. */
  value?: string;
  children: HtmlNode[];
}

type Parsed = ReturnType<typeof parseDocument>['children'][number];

function toNodes(parsed: Parsed): HtmlNode[] {
  if (parsed.type === ElementType.Text) return [{ value: parsed.data, attributes: {}, children: [] }];
  if (parsed.type !== ElementType.Tag) return [];
  return [{ tagName: parsed.name, attributes: parsed.attribs, children: parsed.children.flatMap(toNodes) }];
}

/** The tree of any markup, however broken. Comments, scripts and style sheets are left out. */
export const parseHtml = (html: string): HtmlNode => ({
  attributes: {},
  children: parseDocument(html).children.flatMap(toNodes),
});
