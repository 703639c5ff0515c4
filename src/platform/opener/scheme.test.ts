/*
 * Table test of openableScheme: web, store and vellumix addresses give their scheme in lower case,
 * every other row gives undefined.
 */
import { openableScheme } from './scheme';

// A leading space or inner newline fails the anchored pattern, so no scheme is found.
test.each([
  ['https://shop.example/a?b=한글', 'https'],
  ['HTTP://shop.example', 'http'],
  ['market://details?id=app.quorvel.android', 'market'],
  ['vellumix://share?qiv_link=product', 'vellumix'],
  ['javascript:alert(1)', undefined],
  [' javascript:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['blob:https://shop.example/1', undefined],
  ['file:///data/secret', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['//shop.example', undefined],
  ['', undefined],
])('%j opens as %s', (url, scheme) => {
  expect(openableScheme(url)).toBe(scheme);
});
