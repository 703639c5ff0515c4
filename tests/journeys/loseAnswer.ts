import type { Phone } from './fixture';

/** The back end does what is next written there, but the line breaks before its answer. */
export async function loseAnswer({ page, backend }: Phone, word: string) {
  let isLost = false;
  await page.route(`${backend.url}/**`, async (route, request) => {
    const isMeant = request.method() !== 'GET' && `${request.url()} ${request.postData()}`.includes(word);
    if (isLost || !isMeant) return route.fallback();
    isLost = true;
    await route.fetch();
    return route.abort('connectionreset');
  });
}
