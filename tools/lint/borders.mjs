// Imports point one way through the house, and no screen family knows another.
import path from 'node:path';

/**
 * Lowest first: a room may import from its own row and from those listed before it. So api at 3
 * may take from store at 2, but not the other way round, while config and platform share a row and
 * may import each other.
 */
const LEVELS = [
  ['config', 'platform'],
  ['theme'],
  ['store'],
  ['api'],
  ['shared'],
  ['components'],
  ['video-player'],
  ['entities'],
  ['containers'],
  ['app'],
];
/**
 * A room that stands in no row gets -1, which ranks below config.
 */
const levelOf = (room) => LEVELS.findIndex((rooms) => rooms.includes(room));

/** Where a file of src/ lives: its room and, for a screen, its family. */
function place(file) {
  const [room, family] = file.split('/');
  return { room, family: room === 'containers' ? family : undefined };
}

/**
 * Gives a path relative to src/, or undefined for a package name, which these rules leave alone.
 * From containers/Rank/RankScreen.tsx, ../Search/SearchScreen becomes
 * containers/Search/SearchScreen.
 */
function target(source, fromFile) {
  if (source.startsWith('@/')) return source.slice(2);
  if (source.startsWith('.'))
    return path.posix.normalize(path.posix.join(path.posix.dirname(fromFile), source));
  return undefined;
}

/** Says what is wrong with an import, or nothing. Both paths are relative to src/. */
export function crossing(fromFile, source, onlyTypes = false) {
  const to = target(source, fromFile);
  if (to === undefined) return undefined;
  // A path that still starts with .. after normalizing has left src/, as ../backend/world does,
  // and has no room to compare.
  if (to.startsWith('..')) return to.includes('backend/') ? 'The app never imports the back end.' : undefined;
  const here = place(fromFile);
  const there = place(to);
  // Stands before the exemption for types, so one family may not take even a type from another.
  if (here.family && there.family && there.family !== here.family) {
    return `Families meet by route name. What ${here.family} needs of ${there.family} moves down to entities/.`;
  }
  // Types skip the order of levels, except those of a family, which are held to it like values.
  if (onlyTypes && !there.family) return undefined;
  if (levelOf(there.room) > levelOf(here.room)) return `${here.room}/ must not import from ${there.room}/.`;
  return undefined;
}

const borders = {
  create(context) {
    const file = context.filename.split(path.sep).join('/');
    const start = file.lastIndexOf('/src/');
    if (start < 0 || /\.test\.tsx?$/.test(file)) return {};
    const fromFile = file.slice(start + '/src/'.length);
    const check = (node) => {
      // An export without from has no source, and import() may be given an expression; without a
      // plain string there is nothing to judge.
      const source = node.source?.value;
      const onlyTypes = (node.importKind ?? node.exportKind) === 'type';
      const message = typeof source === 'string' && crossing(fromFile, source, onlyTypes);
      if (message) context.report({ node: node.source, message });
    };
    return {
      ImportDeclaration: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      ImportExpression: check,
    };
  },
};

export default { meta: { name: 'house' }, rules: { borders } };
