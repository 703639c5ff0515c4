import { settings } from '@/config/settings';
import { platformCrypto } from '@/platform/crypto';
import { trueNow } from '@/store/dates';

const REGION = 'ap-northeast-2';
const ALGORITHM = 'AWS4-HMAC-SHA256';
/** When a fast clock is set right, the app is as slow as it was fast until it hears the time again. */
const VALID_FOR = 45 * 60_000;
const BLOCK = 64;

const bytesOf = (text: string) => new TextEncoder().encode(text);

/** HMAC for keys of up to 64 bytes, which all keys here are. */
async function hmac(key: Uint8Array, text: string) {
  const hash = (mask: number, content: Uint8Array) => {
    const all = new Uint8Array(BLOCK + content.length).fill(mask, 0, BLOCK);
    key.forEach((byte, index) => (all[index] = byte ^ mask));
    all.set(content, BLOCK);
    return platformCrypto.sha256(all);
  };
  return hash(0x5c, await hash(0x36, bytesOf(text)));
}

const hex = (bytes: Uint8Array) => [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('');

// The storage reads the policy as base64, which takes plain letters only.
const base64Json = (value: object) =>
  btoa(
    JSON.stringify(value).replace(
      /[^ -~]/g,
      (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
    ),
  );

/** The fields of a form that may store one file, under this key, in this bucket, within the next minutes. */
export async function signForm(bucket: string, key: string, contentType: string) {
  const now = trueNow();
  const date = new Date(now).toISOString().replace(/[-:]|\.\d+/g, '');
  const day = date.slice(0, 8);
  const fields = {
    key,
    'Content-Type': contentType,
    success_action_status: '201',
    'x-amz-algorithm': ALGORITHM,
    'x-amz-credential': `${settings.STORAGE_KEY_ID}/${day}/${REGION}/s3/aws4_request`,
    'x-amz-date': date,
  };
  const policy = base64Json({
    expiration: new Date(now + VALID_FOR).toISOString(),
    conditions: [{ bucket }, ...Object.entries(fields).map(([name, value]) => ({ [name]: value }))],
  });

  let signature: Uint8Array = bytesOf(`AWS4${settings.STORAGE_SECRET_KEY}`);
  // Each word is signed with what came out of the one before.
  for (const word of [day, REGION, 's3', 'aws4_request', policy]) signature = await hmac(signature, word);
  return { ...fields, policy, 'x-amz-signature': hex(signature) };
}
