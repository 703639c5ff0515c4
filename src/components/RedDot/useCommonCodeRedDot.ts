import { safeJsonParse } from '@/store/utils/parse';
import { redDotNames } from './names';
import { useRedDot } from './useRedDot';

const nameOf = (key: string) => key.split('@')[0];

/** The seen keys once `key` was seen: a newer version of a name takes the place of the older one. */
const withSeen = (seen: string[], key: string) => [
  ...seen.filter((entry) => nameOf(entry) !== nameOf(key)),
  key,
];

/** Whether the news named `key` ("name@version") was seen, and how to say that it was. */
export function useCommonCodeRedDot(key: string): [seen: boolean, markSeen: () => void] {
  const [stored, store] = useRedDot(redDotNames.commonCodeRedDot, '[]');
  const known = safeJsonParse<unknown>(stored, []);
  // It lay on the device, and every start draws the tabs with it.
  const list = Array.isArray(known) ? known.map(String) : [];
  const seen = key !== '' && list.includes(key);
  function markSeen() {
    if (key !== '' && !seen) store(JSON.stringify(withSeen(list, key)));
  }
  return [seen, markSeen];
}
