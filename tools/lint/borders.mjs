// Imports point one way through the house, and a screen family is entered by its front door only.
import path from 'node:path';

const LEVELS = [
  ['platform', 'config'],
  ['theme', 'store', 'api'],
  ['components', 'shared', 'video-player'],
  ['containers'],
  ['app'],
];
const levelOf = (room) => LEVELS.findIndex((rooms) => rooms.includes(room));

/** Where a file of src/ lives: its room and, for a screen, its family. */
function place(file) {
  const [room, family, ...rest] = file.split('/');
  return { room, family: room === 'containers' ? family : undefined, inside: rest.join('/') };
}

function target(source, fromFile) {
  if (source.startsWith('@/')) return source.slice(2);
  if (source.startsWith('.'))
    return path.posix.normalize(path.posix.join(path.posix.dirname(fromFile), source));
  return undefined;
}

/** Says what is wrong with an import, or nothing. Both paths are relative to src/. */
export function crossing(fromFile, source) {
  const to = target(source, fromFile);
  if (to === undefined) return undefined;
  if (to.startsWith('..')) return to.includes('backend/') ? 'The app never imports the back end.' : undefined;
  const here = place(fromFile);
  const there = place(to);
  if (levelOf(there.room) > levelOf(here.room)) return `${here.room}/ must not import from ${there.room}/.`;
  const foreign = there.family && there.family !== here.family;
  // The app gathers routes and texts of every family without loading its screens.
  const gathered = here.room === 'app' && ['routes', 'texts'].includes(there.inside);
  if (foreign && there.inside && there.inside !== 'index' && !gathered) {
    return `Reach into ${there.family} through its index only.`;
  }
  return undefined;
}

const borders = {
  create(context) {
    const file = context.filename.split(path.sep).join('/');
    const start = file.lastIndexOf('/src/');
    if (start < 0 || /\.test\.tsx?$/.test(file)) return {};
    const fromFile = file.slice(start + '/src/'.length);
    const check = (node) => {
      const source = node.source?.value;
      const message = typeof source === 'string' && crossing(fromFile, source);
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
