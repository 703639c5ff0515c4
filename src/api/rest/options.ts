import { getAccessToken, getSecureUserId } from '@/store/session';
import { languageCode } from '@/store/texts';
import { newPress } from '../press';

type RequestOptions = Omit<RequestInit, 'headers'> & { headers: Record<string, string> };

/** Made anew for every request, so that a sign-in or sign-out counts from the next one on. */
export const opt = (): RequestOptions => ({
  cache: 'no-cache',
  headers: {
    'Content-Type': 'application/json; charset=utf-8',
    'x-access-token': getAccessToken(),
    'x-user-id': getSecureUserId(),
    Authorization: `Bearer ${getAccessToken()}`,
    locale: 'ko',
    lang: languageCode(),
    'Accept-Encoding': 'gzip',
  },
});

export function optPost(body: unknown, press = newPress()): RequestOptions {
  const options = opt();
  const headers = { ...options.headers, ...press };
  return { ...options, headers, method: 'POST', body: JSON.stringify(body) };
}

export const optGet = (): RequestOptions => ({ ...opt(), method: 'GET' });

/** The platform writes the content type of a form itself, because it alone knows the boundary. */
export function optForm(form: FormData): RequestOptions {
  const { headers, ...options } = optPost(null);
  const { 'Content-Type': _, ...others } = headers;
  return { ...options, headers: others, body: form };
}
