/*
 * Puts a seller's markup through `blockPage` into a page where requests to one outside site are
 * caught, then reads from the collected paths and from the title what that markup was able to do.
 */
import { expect, test } from '@playwright/test';
import { blockPage } from '../../src/platform/pageFrame/scripts';

const site = 'https://stranger.example';

// A phone shows it in a web view, which has no sandbox.
test("a seller's HTML shows its pictures, but runs no script, shows no other page and leads nowhere by itself", async ({
  page,
}) => {
  const asked: string[] = [];
  await page.route(`${site}/**`, (route) => {
    asked.push(new URL(route.request().url()).pathname);
    return route.fulfill({ contentType: 'text/html', body: '' });
  });
  await page.setContent(
    blockPage(`
      <IMG SRC = "//stranger.example/picture">
      <script>document.title = 'ran'</script>
      <img src="data:," onerror="document.title = 'ran'">
      <IFRAME SRC="${site}/frame"></IFRAME>
      <iframe srcdoc="<iframe src='${site}/inner'></iframe><script>top.document.title = 'ran'</script>"></iframe>
      <iframe src="javascript:top.document.title = 'ran'" name="named"></iframe>
      <a href="${site}/named" target="named">설명</a>
      <object data="${site}/object"></object>
      <META http-equiv="refresh" content="0;url=${site}/refresh">`),
  );
  await page.getByText('설명').click();
  // Closes the list: a request that a frame, the link or the refresh had made earlier would stand
  // between '/picture' and '/last'.
  await page.evaluate((url) => fetch(url, { mode: 'no-cors' }), `${site}/last`);
  expect(asked).toEqual(['/picture', '/last']);
  // Each script above would write 'ran' here if it ran.
  expect(await page.title()).toBe('');
});
