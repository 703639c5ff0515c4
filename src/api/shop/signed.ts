import { type Answer, ask, UNAUTHORIZED } from '../ask';
import { opt, shopAccessToken } from './session';
import { renewToken, TIME_LIMIT, waitForToken } from './token';

/** Sends a call with the token of the moment. One that the shop has ended before its time is renewed, once. */
export async function sendSigned(url: string, init: RequestInit, version?: string): Promise<Answer> {
  const send = () => {
    const headers = { ...opt(version), ...(init.headers as Record<string, string>) };
    // The platform writes the content type of a form itself: it alone knows the boundary.
    if (init.body instanceof FormData) delete headers['Content-Type'];
    return ask(url, { ...init, headers }, TIME_LIMIT);
  };
  await waitForToken();
  const token = shopAccessToken();
  const answer = await send();
  return answer.status === UNAUTHORIZED && (await renewToken(token)) ? send() : answer;
}
