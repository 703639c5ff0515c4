import { fetchText } from '../ask';

/** Both partners are asked directly, without the back end in between. */
export const postToPartner = (url: string, authorization: string, body: object) =>
  fetchText(url, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json; charset=utf-8',
      Authorization: authorization,
      Accept: 'application/json',
    },
    body: JSON.stringify(body),
  });
