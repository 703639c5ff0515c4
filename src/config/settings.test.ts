/*
 * Loads the settings as found and with blank variables, and expects equal results; resetting the
 * modules makes the second load compute them anew.
 */
import type { settings } from './settings';

function read(): typeof settings {
  jest.resetModules();
  return require('./settings').settings;
}

test('a setting that is left blank counts as not set', () => {
  const unset = read();
  const blank = Object.keys(unset).map((name) => [`EXPO_PUBLIC_${name}`, '']);
  jest.replaceProperty(process, 'env', { ...process.env, ...Object.fromEntries(blank) });
  expect(read()).toEqual(unset);
});
