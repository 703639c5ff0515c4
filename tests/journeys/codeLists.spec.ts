/*
 * Starts the app while its code lists fail, are dropped, come from storage or are held back. The
 * rule or hold is set before the start it is to disturb, and the outcome is read from the first
 * tab, the alert and the headings. A rule with `times` is spent after that many answers; one
 * without it lasts until `clearRules`.
 */
import { world } from '../../backend/world';
import { contentCode } from '../../src/store/constants/codes';
import { expect, test } from './fixture';

const path = '/api/v3/share/codeList';

test('the tabs open though the code lists failed twice', async ({ phone, backend }) => {
  await backend.rule({ path, times: 2, status: 500, json: {} });
  await phone.openAs('long-time member');
  await expect(phone.tabBar.getByRole('tab').first()).toBeEnabled();
  await expect(phone.alert).toBeHidden();
});

test('who waits for code lists that stay away is told, and can try again', async ({ phone, backend }) => {
  await backend.rule({ path, drop: true });
  await phone.openAs('long-time member');
  await expect(phone.alert).toBeVisible();
  await expect(phone.tabBar.getByRole('tab').first()).toBeDisabled();

  await backend.clearRules();
  await phone.alert.getByRole('button').click();
  await expect(phone.tabBar.getByRole('tab').first()).toBeEnabled();
});

test('who has been here before goes in with the lists of the last visit, and soon gets the new ones', async ({
  phone,
  page,
  backend,
}) => {
  const heading = (name: string) => page.getByRole('heading', { name });
  await phone.openAs('long-time member');
  await expect(heading('수부건성 큅플이')).toBeVisible();
  await page.waitForFunction(() => 'codeLists' in localStorage);

  // The rename lets the two sources be told apart: the stored lists still say '수부건성 큅플이', while
  // the server now says '새 수부건성 큅플이'. It has to come after the wait above, or the new name could
  // be what gets stored.
  for (const { id, cdEtc2 } of world.codes.where('group', contentCode.skinType))
    world.codes.update(id, { cdEtc2: `새 ${cdEtc2}` });
  await backend.rule({ path, status: 500, json: {} });
  await phone.reload();
  await expect(phone.tabBar.getByRole('tab').first()).toBeEnabled();
  await expect(heading('수부건성 큅플이')).toBeVisible();
  await backend.clearRules();
  // Playwright matches a name as a substring, so the locator without 새 would fit this heading too.
  // Only this line proves that the new lists arrived, and without a second reload.
  await expect(heading('새 수부건성 큅플이')).toBeVisible();
});

test('while the code lists are on their way, nobody is invited to a test that they have taken', async ({
  phone,
  page,
  backend,
}) => {
  const release = await phone.hold('codeList');
  await phone.open();
  await page.evaluate(() => window.device.signIn('member@example.com'));
  await phone.shows('Matching');
  await release();
  await expect(page.getByRole('heading', { name: /수부건성 큅플이/ })).toBeVisible();
  const cards = await backend.requests('/api/v4/widget');
  expect(cards.filter(({ query }) => query.type === 'CARD_TYPE_ARTICLE')).toEqual([]);
});
