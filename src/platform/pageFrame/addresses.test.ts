import { opener } from '../opener';
import { isTrusted, mayLoad } from './addresses';

test.each([
  ['https://own.example', true],
  ['https://OWN.example/event?from=push', true],
  ['https://own.example.evil.example/', false],
  ['https://own.example@evil.example/', false],
  ['https://evil.example\\@own.example/', false],
  ['https://own.example:8443/', false],
  ['http://own.example/', false],
  ['https://opened.example/', false],
  ['null', false],
])('a page at %s is heard: %s', (sender, isHeard) => {
  const frame = { source: { uri: 'https://opened.example' }, trustedSites: ['https://own.example/web'] };
  expect(isTrusted(sender, frame)).toBe(isHeard);
});

test('only web pages load in a frame, and only a tap hands an address to the system', () => {
  const open = jest.spyOn(opener, 'open').mockResolvedValue(true);
  expect(mayLoad('https://a.example', false, undefined)).toBe(true);
  expect(mayLoad('https://a.example', true, () => false)).toBe(false);
  expect(mayLoad('javascript:alert(1)', false, () => true)).toBe(false);
  expect(mayLoad('market://details', false, undefined)).toBe(false);
  expect(open).not.toHaveBeenCalled();
  expect(mayLoad('market://details', true, undefined)).toBe(false);
  expect(open).toHaveBeenCalledWith('market://details');
});
