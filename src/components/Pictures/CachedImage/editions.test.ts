/*
 * Checks, with a faked clock and server, when a picture's edition gets a new `since`.
 */
import { editionOf, revalidate } from './editions';

test('a picture is fetched anew when its time is up and the server has another', async () => {
  jest.useFakeTimers();
  let etag = 'a';
  const server = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      async () =>
        new Response(null, { headers: { etag, 'cache-control': 'max-age=60', 'content-length': '4711' } }),
    );
  const sinceAfter = async (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    await revalidate('face.jpg');
    return editionOf('face.jpg').since;
  };

  const first = await sinceAfter(0);
  expect(await sinceAfter(61)).toBe(first);
  etag = 'b';
  expect(await sinceAfter(30)).toBe(first);
  expect(await sinceAfter(31)).toBeGreaterThan(first);
  // The calls fall at 0, 61, 91 and 122 seconds; the one at 91 is within the 60 seconds granted at
  // 61, so it asks nothing.
  expect(server).toHaveBeenCalledTimes(3);
});
