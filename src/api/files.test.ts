/*
 * Checks both readers of a web file against the same answers: failures give undefined or false
 * instead of rejecting, and broken JSON still counts as an existing file.
 */
import { downloadJson, webFileExists } from './files';

const network = jest.spyOn(globalThis, 'fetch');

test.each([
  ['there', () => Promise.resolve(new Response('{"a":1}')), { a: 1 }, true],
  ['missing', () => Promise.resolve(new Response('{"a":1}', { status: 404 })), undefined, false],
  ['out of reach', () => Promise.reject(new TypeError('offline')), undefined, false],
  ['broken', () => Promise.resolve(new Response('{"a"')), undefined, true],
])('a settings file that is %s', async (_, answer, content, exists) => {
  // Makes a new Response per request, since a body can be read only once.
  network.mockImplementation(answer);
  expect(await downloadJson('https://content.example/settings.json')).toEqual(content);
  expect(await webFileExists('https://content.example/settings.json')).toBe(exists);
});
