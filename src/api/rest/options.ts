import { getAccessToken, getSecureUserId } from '@/store/session';
import { languageCode } from '@/store/texts';

type RequestOptions = RequestInit & { headers: Record<string, string> };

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

export const optPost = (body: unknown): RequestOptions => ({
  ...opt(),
  method: 'POST',
  body: JSON.stringify(body),
});

export const optGet = (): RequestOptions => ({ ...opt(), method: 'GET' });

/** The platform writes the content type of a form itself, because it alone knows the boundary. */
export function optForm(form: FormData): RequestOptions {
  const { 'Content-Type': _, ...headers } = opt().headers;
  return { ...opt(), headers, method: 'POST', body: form };
}
