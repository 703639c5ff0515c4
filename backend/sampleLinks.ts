/*
 * Collects the links and routes that one person can meet in the sample world. sampleLinks hands
 * the tables of `world`, the settings files and the answers made for this person to targetsIn.
 * That one and targetsInText call each other, so links are found in nested objects and in JSON
 * kept as text. Codes with a route in `cdNote` are read apart, because there the route is a bare
 * name.
 */
import { CARD_ID } from '../src/api/endpoints/widget';
import type { PushLink } from '../src/shared/links/pushLink';
import { safeJsonParse } from '../src/store/utils/parse';
import { app } from './app';
import { createAccessToken } from './caller';
import { resolvers } from './graphql/resolvers';
import { settingsFiles } from './pictures/settingsFiles';
import { world } from './world';
import { bannerCodes } from './world/codes/banners';
import { templateOf } from './world/events/pages';
import type { Person } from './world/people';
import { isTable } from './world/table';

/** A link by its name, or a route by its own, as the older forms have it. */
type Target = { link: PushLink } | { page: string; params?: object };
export type SampleLink = Target & { source: string };

const SEARCH_KEYWORDS = 10064;
/** Buttons of the attendance whose `link` is only a word for analytics. */
const OWN_BUTTONS: unknown[] = ['eventChallenge', 'alarm'];

function targetsInText(text: string): Target[] {
  const [, link, query = ''] = /^(?:app|vellumix):\/\/(\w+)\??(.*)/.exec(text) ?? [];
  // The query is spread after `link` and may replace it: `share` with the query
  // `qiv_link=rank&qiv_id=1` ends as link `rank` with id `1`.
  if (link)
    return [{ link: { link, ...Object.fromEntries(new URLSearchParams(query.replaceAll('qiv_', ''))) } }];
  // Parses just what starts like an object or a nested list, so ordinary texts are passed over.
  return /^\[*\{"|^\[\[/.test(text) ? targetsIn(safeJsonParse(text)) : [];
}

/** However deep they lie, and also in JSON that travels as text. */
function targetsIn(value: unknown): Target[] {
  if (typeof value === 'string') return targetsInText(value);
  if (typeof value !== 'object' || !value) return [];
  const { link, type, page, name, params } = value as Record<string, unknown>;
  if (type === 'navigation') return [{ page: String(page) }];
  if (name === 'navigate' && Array.isArray(params)) return [{ page: params[0], params: params[1] }];
  // A link's name is a single word; a web address in `link` fails the pattern, and the search goes
  // on inside the object.
  const isLink = typeof link === 'string' && /^\w+$/.test(link) && !OWN_BUTTONS.includes(type);
  // A found link is returned whole, with its parameters beside the name, and is not searched
  // further.
  return isLink ? [{ link: value as PushLink }] : Object.values(value).flatMap(targetsIn);
}

/** What is made up only when somebody asks. */
async function answersTo(me: Person) {
  // The token makes the requests below run as this person, like the resolvers that get `me`
  // directly.
  const headers = { 'x-access-token': createAccessToken(me.id) };
  const paths = [
    'card-view',
    ...world.features.where('kind', 'story').map(({ id }) => `page-view/${id}`),
    ...Object.values(CARD_ID).flatMap((id) => [`widget?id=${id}`, `widget?id=${id}&topic=TEXTURE`]),
  ];
  const read = async (path: string) => (await app.request(`/api/v4/${path}`, { headers })).json();
  return {
    ...Object.fromEntries(await Promise.all(paths.map(async (path) => [path, await read(path)] as const))),
    homeContents: resolvers.homeContents({ userId: String(me.id) }, me),
    feedsBanners: resolvers.feedsBanners({}, me),
    couponPages: resolvers.shopContents({ kind: 'coupon', template: 1 }, me),
    eventPages: world.events.all().map(templateOf),
  };
}

/** Everything in the sample world that leads somewhere, as this person gets it; each once a source. */
export async function sampleLinks(me: Person): Promise<SampleLink[]> {
  const sources = [
    ...Object.entries(world).flatMap(([kind, table]) =>
      isTable(table) ? [[kind, table.all()] as const] : [],
    ),
    ...Object.entries(settingsFiles).map(([name, file]) => [`${name}.json`, file()] as const),
    ...Object.entries(await answersTo(me)),
  ];
  const found = sources.flatMap(([source, data]) => targetsIn(data).map((target) => ({ source, ...target })));
  // Codes without a note are dropped. An empty `cdEtc1` stands for no parameters, while broken
  // JSON throws here.
  const paged = [...bannerCodes(), ...world.codes.where('group', SEARCH_KEYWORDS)]
    .filter(({ cdNote }) => cdNote)
    .map(({ id, cdNote, cdEtc1 }) => ({
      source: id,
      page: cdNote,
      params: JSON.parse(cdEtc1 || '{}') as object,
    }));
  // The JSON text is the key, source included, so the same link from two tables stays twice.
  return [...new Map([...found, ...paged].map((one) => [JSON.stringify(one), one])).values()];
}
