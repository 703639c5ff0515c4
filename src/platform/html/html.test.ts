/*
 * Checks that `parseHtml` copes with unclosed tags, lowers names, decodes entities and drops style
 * sheets and comments.
 */
import { parseHtml } from '.';

test('markup that is never closed keeps its pictures and texts, and loses what nobody reads', () => {
  expect(parseHtml('<style>p{}</style><!-- 메모 --><P><IMG SRC="a.png"> 1 &lt; 2').children).toMatchObject([
    { tagName: 'p', children: [{ tagName: 'img', attributes: { src: 'a.png' } }, { value: ' 1 < 2' }] },
  ]);
});
