import { createHmac } from 'node:crypto';
import { settings } from '../../src/config/settings';
import { now } from '../world';

const hmac = (key: string | Buffer, text: string) => createHmac('sha256', key).update(text).digest();

type Form = Record<string, unknown>;

/** Says why a form may not store its file, or nothing. */
export function findFormFault(bucket: string, form: Form): string | undefined {
  const [keyId, ...scope] = String(form['x-amz-credential']).split('/');
  if (keyId !== settings.STORAGE_KEY_ID) return 'InvalidAccessKeyId';

  const policy = String(form.policy);
  const key = scope.reduce<string | Buffer>(hmac, `AWS4${settings.STORAGE_SECRET_KEY}`);
  if (hmac(key, policy).toString('hex') !== form['x-amz-signature']) return 'SignatureDoesNotMatch';

  const { expiration, conditions } = JSON.parse(Buffer.from(policy, 'base64').toString()) as {
    expiration: string;
    conditions: Form[];
  };
  // The app may not know yet that this world's clock was moved on.
  if (Date.parse(expiration) < Math.min(Date.now(), now())) return 'Policy expired';

  const allowed: Form = Object.assign({}, ...conditions);
  const given: Form = { ...form, bucket };
  const unsigned = new Set(['policy', 'x-amz-signature', 'file']);
  const wrong = Object.keys({ ...allowed, ...given }).find(
    (name) => !unsigned.has(name) && allowed[name] !== given[name],
  );
  return wrong && `Policy condition failed: ${wrong}`;
}

const signPath = (path: string, expires: string) =>
  hmac(settings.STORAGE_SECRET_KEY, `PUT ${path} ${expires}`).toString('hex');

/** An address at which anyone may store one file within the next quarter of an hour. */
export function signAddress(origin: string, bucket: string, key: string) {
  const path = `/storage/${bucket}/${key}`;
  const expires = String(now() + 15 * 60_000);
  return `${origin}${path}?expires=${expires}&signature=${signPath(path, expires)}`;
}

export const isSignedPath = (path: string, { expires = '', signature }: Record<string, string>) =>
  Number(expires) > now() && signature === signPath(path, expires);
