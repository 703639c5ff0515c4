/*
 * Checks which pages a frame listens to and which addresses they may lead to. The first two tests
 * only compare return values. The last one puts spies in place of the opener's methods, so nothing
 * really opens and the calls can be counted.
 */
import { opener } from '../opener';
import { isHeard, isTrusted, mayLoad } from './addresses';

// Sites match by scheme, host and port, so paths don't matter. An @ or backslash after the host
// leaves siteOf without a result, which refuses the sender.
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
  // Once trustedSites is given, the source's own address no longer counts.
  const frame = { source: { uri: 'https://opened.example' }, trustedSites: ['https://own.example/web'] };
  expect(isTrusted(sender, frame)).toBe(isHeard);
});

test('a page given as text is heard without a name, but not once it led elsewhere', () => {
  const frame = { source: { html: '', baseUrl: 'https://own.example' } };
  expect(isHeard('null', 'about:blank', frame)).toBe(true);
  expect(isHeard('null', 'https://own.example/', frame)).toBe(true);
  expect(isHeard('null', 'https://stranger.example/', frame)).toBe(false);
  expect(isHeard('null', 'about:blank', { source: { uri: 'https://own.example' } })).toBe(false);
});

test('only web pages load in a frame, and only a tap leads out; pages of others open no app link', async () => {
  const contact = jest.spyOn(opener, 'contact').mockResolvedValue(true);
  // Answering false for shopapp: makes mayLoad go on to openApp.
  const open = jest.spyOn(opener, 'open').mockImplementation(async (url) => !url.startsWith('shop'));
  const openApp = jest.spyOn(opener, 'openApp').mockResolvedValue(true);
  const trustedSites = ['https://own.example/web'];
  const untouched = { address: 'https://own.example', isTapped: false, trustedSites };
  expect(mayLoad('https://a.example', untouched)).toBe(true);
  expect(mayLoad('https://a.example', { ...untouched, onShouldLoad: () => false })).toBe(false);
  expect(mayLoad('javascript:alert(1)', { ...untouched, onShouldLoad: () => true })).toBe(false);
  for (const url of ['market://details', 'tel:0200000000']) expect(mayLoad(url, untouched)).toBe(false);
  expect(open).not.toHaveBeenCalled();
  expect(contact).not.toHaveBeenCalled();

  // From each of the three pages the store link and the phone number open; the two app links open
  // only from own.example, whose site is trusted.
  for (const address of ['https://a.example', 'null', 'https://own.example/event'])
    for (const url of ['market://details', 'vellumix://share', 'shopapp://coupon', 'tel:0200000000'])
      expect(mayLoad(url, { address, isTapped: true, trustedSites })).toBe(false);
  const store = 'market://details';
  expect(open.mock.calls.flat()).toEqual([store, store, store, 'vellumix://share', 'shopapp://coupon']);
  // The fallback to openApp resumes a microtask after open answers, so it has not run yet here.
  await Promise.resolve();
  expect(openApp.mock.calls).toEqual([['shopapp://coupon']]);
  expect(contact).toHaveBeenCalledTimes(3);
});
