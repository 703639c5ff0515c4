// `npm run monkey -- --seed=7 --minutes=3 --as=member`: random presses and keys, with a back end that is slow, refuses
// and cuts. `--as`: member, fresh, newcomer or visitor. `--only=order,cart` sets out from the tour's rows of those names.
import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { FOLDER, letLoose, persons } from './monkey/letLoose';

const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: String(Date.now() % 10_000) },
    minutes: { type: 'string', default: '3' },
    as: { type: 'string', default: 'member' },
    only: { type: 'string', default: '' },
  },
});
const person = persons[values.as];
if (!person) {
  console.error(`The monkey can be: ${Object.keys(persons).join(', ')}.`);
  process.exit(1);
}

rmSync(FOLDER, { recursive: true, force: true });
// Not minified: a stack must name its functions.
const build = ['run', '--silent', 'build', '--', '--minify=false', `--outDir=${FOLDER}/app`];
if (spawnSync('npm', build, { stdio: 'inherit' }).status !== 0) process.exit(1);

console.log(`Seed ${values.seed}, as ${person}, for ${values.minutes} minutes.`);
const faults = await letLoose({
  person,
  seed: Number(values.seed),
  minutes: Number(values.minutes),
  words: values.only.toLowerCase().split(','),
});
process.exit(faults ? 1 : 0);
