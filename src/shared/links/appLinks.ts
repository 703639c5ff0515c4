import { isRecord, safeJsonParse } from '@/store/utils/parse';
import { findLink } from './findLink';
import type { LinkTableEntry } from './linkTable';
import { appNavigator, moveTo } from './navigator';
import type { PushLink } from './pushLink';

const SCHEME = 'app://';
/** How long a burst of taps may last, in milliseconds. */
const BURST = 250;

type Params = Record<string, unknown>;
type ParsedLink = { page: LinkTableEntry['page']; params: Params };
type NavigationKind = 'push' | 'navigate';

function resolve(name: string, fields: PushLink): ParsedLink | undefined {
  const entry = findLink(name);
  return (
    entry && { page: entry.page, params: { ...entry.onCreateNavigationOption?.(undefined, fields, '') } }
  );
}

/** Where an "app://" text leads; nothing for any other text. Its values are not encoded. */
export function parseLink(text: string | null | undefined): ParsedLink | undefined {
  if (!text?.startsWith(SCHEME)) return undefined;
  const [name = '', query = ''] = text.slice(SCHEME.length).split('?');
  const pairs = query.split('&').map((pair) => pair.split('='));
  return resolve(name, Object.fromEntries(pairs.filter((pair) => pair.length === 2)));
}

const mergeDeep = (base: Params, over: Params): Params => ({
  ...base,
  ...Object.fromEntries(
    Object.entries(over).map(([key, value]) => {
      const old = base[key];
      return [key, isRecord(old) && isRecord(value) ? mergeDeep(old, value) : value];
    }),
  ),
});

const moveOf = (kind: string) => (kind === 'navigate' ? 'navigate' : 'push');

type MoveArguments = [extra?: Params, kind?: NavigationKind] | [kind: NavigationKind, extra?: Params];

function move(text: string, ...[first, second]: MoveArguments) {
  const [kind, extra] = typeof first === 'string' ? [first, second] : [second, first];
  const target = parseLink(text);
  if (!target) return;
  const params = mergeDeep(target.params, isRecord(extra) ? extra : {});
  moveTo(appNavigator, moveOf(String(kind)), target.page, params);
}

let waiting: ReturnType<typeof setTimeout> | undefined;

/** Opens an "app://" link. Of a burst of taps, wherever they fall, only the last one counts. */
export function moveToLink(text: string, ...rest: MoveArguments): void {
  clearTimeout(waiting);
  waiting = setTimeout(() => move(text, ...rest), BURST);
}

/** Opens a link by its name alone: no version check, no special names. */
export function moveToPushLink_legacy({ link, ...fields }: PushLink, kind: NavigationKind = 'push'): void {
  const target = resolve(link ?? '', fields);
  if (target) moveTo(appNavigator, moveOf(kind), target.page, target.params);
}

/** The same for a link kept as JSON text. */
export function moveToStringifiedPushLink_legacy(text: string, kind?: NavigationKind): void {
  const link = safeJsonParse<PushLink | undefined>(text);
  if (isRecord(link)) moveToPushLink_legacy(link, kind);
}
