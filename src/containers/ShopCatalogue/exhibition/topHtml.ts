import { parseHtml, type HtmlNode } from '@/platform/html';

/** Children before their parent, so that pictures and texts come in the order of the document. */
function foreachTree(node: HtmlNode, visit: (node: HtmlNode) => void) {
  for (const child of node.children) foreachTree(child, visit);
  visit(node);
}

export function toHtmlContent(html: string, wanted: 'images' | 'texts') {
  const found: string[] = [];
  foreachTree(parseHtml(html), (node) => {
    // Line breaks between the tags are no texts.
    const value =
      wanted === 'texts' ? node.value?.trim() && node.value : node.tagName === 'img' && node.attributes.src;
    if (value) found.push(value);
  });
  return found;
}
