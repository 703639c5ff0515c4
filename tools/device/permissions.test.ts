import { existsSync, readFileSync } from 'node:fs';
import { expo } from '../../app.json';
import { dependencies } from '../../package.json';

/** Granted with the app, for the network and for push messages; the last comes with the right to read before Android 13. */
const UNASKED = ['INTERNET', 'ACCESS_NETWORK_STATE', 'WAKE_LOCK', 'WRITE_EXTERNAL_STORAGE'];

test("no library's manifest adds a permission that the app neither names nor blocks", () => {
  const { permissions, blockedPermissions } = expo.android;
  const known = [...permissions, ...UNASKED].map((name) => `android.permission.${name}`);
  const declared = Object.keys(dependencies)
    .map((library) => `node_modules/${library}/android/src/main/AndroidManifest.xml`)
    .filter((file) => existsSync(file))
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/<uses-permission[^>]*?name="([^"]+)"/g)])
    .map(([, name = '']) => name);

  expect(declared).toContain('android.permission.CAMERA');
  expect(declared.filter((name) => !known.includes(name) && !blockedPermissions.includes(name))).toEqual([]);
});
