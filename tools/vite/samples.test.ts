/*
 * Builds the web versions of camera, contacts and photos with Vite in a child process, writes no
 * files, and looks for sample modules among those in the output. The child prints one module path
 * per line, which the pattern relies on to match names at a line's end.
 */
import { execFileSync } from 'node:child_process';

/** The files with our samples that the camera, the contacts and the photos bring into a build of this mode. */
const samplesIn = (mode: string) =>
  execFileSync(
    'node',
    [
      '--input-type=module',
      '--eval',
      `import { build } from 'vite';
       const input = ['camera/index.web.tsx', 'contacts/index.web.ts', 'photos/index.web.ts'];
       const { output } = await build({
         mode: '${mode}',
         logLevel: 'silent',
         build: {
           write: false,
           rolldownOptions: {
             input: input.map((file) => 'src/platform/' + file),
             preserveEntrySignatures: 'strict',
           },
         },
       });
       console.log(output.flatMap(({ modules = {} }) => Object.keys(modules)).join('\\n'));`,
    ],
    { encoding: 'utf8', stdio: 'pipe' },
  )
    .match(/(paintPhoto|sampleBook|sampleFace)(?=\.ts$)/gm)
    ?.sort();

test('only a build to try the app with has samples in place of a camera, contacts and photos', () => {
  expect(samplesIn('steerable')).toEqual(['paintPhoto', 'sampleBook', 'sampleFace']);
  // Without any match, match() gives null and samplesIn() therefore undefined, not an empty list.
  expect(samplesIn('production')).toBeUndefined();
});
