import { textOf } from './fields';
import { linkTable, type LinkTableEntry } from './linkTable';
import { readRoute, routeNamed } from './navigator';

/** Where a link's name leads. Servers have names that the app never gave: those are the routes' own. */
export function findLink(given: unknown): LinkTableEntry | undefined {
  const name = textOf(given);
  const page = routeNamed(name);
  return (
    linkTable.get(name) ??
    (page && { page, onCreateNavigationOption: (_auth, link) => readRoute(page, link) ?? {} })
  );
}
