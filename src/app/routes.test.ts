/*
 * Tries the pages against `readRoute`: hostile values in a link must leave only plain ones in the
 * parameters, and pages that act or belong to a longer course must not open at all. Importing
 * `./routes` matters beyond its names, for it hands the pages to the links as it loads.
 */
import { readRoute } from '@/shared/links/navigator';
import { routes, tabs } from './routes';

/** Holds the same thing under every name that a route may ask for. */
const everywhere = (thing: unknown): object => new Proxy({}, { get: () => thing });

const hostile = [
  'javascript:alert(1)',
  'file:///data/data/app/databases/session',
  '../../profile?x#y',
  '\ud800',
  Number.POSITIVE_INFINITY,
  Number.NaN,
  null,
  [{ uri: 'file:///secret' }],
  () => 'called',
  { toString: () => 'called', uri: 'file:///secret' },
  JSON.parse('{"__proto__": {"isAdmin": true}, "constructor": 1}'),
];

const leavesOf = (value: unknown): unknown[] =>
  typeof value === 'object' && value ? Object.values(value).flatMap(leavesOf) : [value];

const isPlain = (value: unknown) => ['string', 'boolean'].includes(typeof value) || Number.isFinite(value);

test.each(Object.keys({ ...routes, ...tabs }))(
  '%s takes from a link nothing but texts, numbers and marks',
  (page) => {
    // Each value is tried as the parameter itself and once more a level deeper, in an object that
    // gives it under whatever name is read.
    for (const thing of hostile.flatMap((one) => [one, everywhere(one)])) {
      const leaves = leavesOf(readRoute(page, everywhere(thing)) ?? {});
      expect(leaves.filter((leaf) => !isPlain(leaf))).toEqual([]);
    }
  },
);

test.each<[why: string, ...pages: string[]]>([
  ['would send, pay or tell of something done', 'FaceAnalyser', 'Payment', 'PaymentResult', 'MatchResult'],
  ['stands in the middle of something', 'OrderSheet', 'FeedEditor', 'UnSubscribe', 'UsingFriendList'],
  ['is no screen, or not for everybody', 'TabNavigation', 'Showroom', 'constructor', '__proto__', ''],
])('no link opens what %s', (_, ...pages) => {
  expect(pages.filter((page) => readRoute(page, {}))).toEqual([]);
});
