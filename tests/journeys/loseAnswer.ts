import type { Phone } from './fixture';

/** The back end does what is next written there, but the line breaks before its answer, so many times. */
export async function loseAnswer({ page, backend }: Phone, word: string, times = 1) {
  let lost = 0;
  await page.route(`${backend.url}/**`, async (route, request) => {
    const isMeant = request.method() !== 'GET' && `${request.url()} ${request.postData()}`.includes(word);
    if (lost >= times || !isMeant) return route.fallback();
    lost += 1;
    await route.fetch();
    return route.abort('connectionreset');
  });
}
