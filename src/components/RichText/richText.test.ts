/*
 * Tests which nodes `parseText` makes of markup, which markup it refuses, which links
 * `splitByRules` finds, and that both stay quick on long input. `text` and `tag` build the
 * expected nodes, and `found` keeps just the pieces that a rule matched.
 */
import { splitByRules } from './links';
import { parseText } from './markup';
import type { ParseRule } from './ParsedText';

const text = (name: string) => ({ type: 'text', name });
const tag = (name: string, value: unknown, ...children: object[]) => ({ type: 'tag', name, value, children });

// "[[a=]]" has an empty value, which reads as the number 0, while "[[b]]" has none and stays
// undefined. In the last case a single "]" follows the "[[", so no tag forms and the text stays in
// one piece.
test.each([
  ['', []],
  ['그냥 글', [text('그냥 글')]],
  ['[[color=#F917F9]]매칭템[[/color]]', [tag('color', '#F917F9', text('매칭템'))]],
  [
    '앞 [[color=#23b3ff]][[fontWeight=bold]]이름[[/fontWeight]](뜻)[[/color]] 뒤',
    [
      text('앞 '),
      tag('color', '#23b3ff', tag('fontWeight', 'bold', text('이름')), text('(뜻)')),
      text(' 뒤'),
    ],
  ],
  ['[[fontSize=12]]a[[/fontSize]]', [tag('fontSize', 12, text('a'))]],
  ['[[a=]]1[[/a]][[b]]2[[/b]]', [tag('a', 0, text('1')), tag('b', undefined, text('2'))]],
  ['[한 겹] [[두] 겹]', [text('[한 겹] [[두] 겹]')]],
])('%j', (markup, nodes) => expect(parseText(markup)).toEqual(nodes));

// A tag left open, one closed without being opened, and two closed in the wrong order.
test.each(['[[color=red]]열림', '닫힘[[/color]]', '[[a=1]][[b=2]]엇갈림[[/a]][[/b]]'])(
  '%j is invalid',
  (markup) => expect(() => parseText(markup)).toThrow(`[${markup}]`),
);

const url: ParseRule = { type: 'url' };
const mention: ParseRule = { pattern: /@\S+/ };
const found = (words: string) =>
  splitByRules(words, [url, mention]).flatMap((piece) => (piece.rule ? piece.text : []));

test.each([
  ['www.a.example에서 봤어요', ['www.a.example']],
  ['(HTTPS://a.example/b?c=1,2).', ['HTTPS://a.example/b?c=1,2']],
  ['https://a.example/@soyeon @소연 님', ['https://a.example/@soyeon', '@소연']],
  ['@ 혼자, http:// 도, www. 도 아니에요', []],
])('links of %j', (words, links) => expect(found(words)).toEqual(links));

test('long texts of nothing but beginnings are read at once', () => {
  const start = performance.now();
  // At 200,000 repeats, a search that ran to the end anew from each beginning would take time by
  // the square of the length and overrun the limit.
  for (const bait of ['[[', '[[a]', '@', 'www.', 'http://', '.', 'https://a.', '[[/']) {
    const long = bait.repeat(200_000);
    found(long);
    try {
      parseText(long);
    } catch {}
  }
  expect(performance.now() - start).toBeLessThan(3000);
});
