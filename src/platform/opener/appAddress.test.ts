/*
 * Checks which addresses a page's call for an app leads to. The order counts, as the app itself
 * comes before its store page, and an empty list means that nothing is opened.
 */
import { appAddresses } from './appAddress';

test.each([
  ['cardapp://pay?id=1', ['cardapp://pay?id=1']],
  [
    'intent://pay?id=1#Intent;scheme=cardapp;package=app.card;component=app.card/.Secret;end',
    ['cardapp://pay?id=1', 'market://details?id=app.card'],
  ],
  ['intent:cardapp://pay#Intent;end', ['cardapp://pay']],
  ['intent://x#Intent;SEL;scheme=cardapp;package=app.other;end', []],
  ['intent:///data/secret#Intent;scheme=file;end', []],
  ['JavaScript:alert(1)', []],
  [' javascript:alert(1)', []],
  ['data:text/html,x', []],
  ['blob:https://pay.example/1', []],
])('%j leads to %j', (url, addresses) => {
  expect(appAddresses(url)).toEqual(addresses);
});
