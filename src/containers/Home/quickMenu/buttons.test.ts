/*
 * Checks how code rows become the quick menu's buttons and its tooltip picture. Two small builders
 * make rows with only the fields a case needs, and the results of `getQuickMenu` and
 * `getToolTipUrl` are compared directly.
 */
import type { CommonCodeRow } from '@/store/constants/codes';
import { getQuickMenu, getToolTipUrl } from './buttons';

const row = (fields: Partial<CommonCodeRow>) => fields as CommonCodeRow;
const shortcut = (title: string, ord: number, { link = 'rank', isServer = false } = {}) =>
  row({ ord, cdItem: JSON.stringify({ title, pushLink: { link }, redDot: { isServer, key: 'a@1' } }) });

test('the matching discount shows as the server names it, or not at all', () => {
  const [first] = getQuickMenu([row({ ord: 1, useYn: 'Y', cdNm: '할인', cdEtc1: '{"idx":3}' })], []);
  expect(first).toMatchObject({ title: '할인', page: 'EventDetail', params: { idx: 3 }, highlight: true });
  // With `useYn` 'N' the discount drops out. The daily event is missing as well, so the expected
  // list holds only while no such event is open.
  expect(getQuickMenu([row({ ord: 1, useYn: 'N' })], []).map(({ page }) => page)).toEqual([
    'Feed',
    'Trend',
    'EventBoard',
  ]);
});

test("the server's shortcuts stand at their order, and those that can't be read are skipped", () => {
  const rows = [
    shortcut('early', 0),
    shortcut('last', 99),
    shortcut('later', 0),
    shortcut('server dot', 0, { isServer: true }),
    shortcut('unknown', 0, { link: 'nowhere' }),
    row({ cdItem: '{' }),
  ];
  const titles = getQuickMenu([], rows).map(({ title, page }) => (page === 'Rank' ? title : '-'));
  // 'early' goes to the front, 'last' with 99 to the end, then 'later' goes in at 0 and pushes
  // 'early' to second place. The three dashes are the built-in buttons; the last three rows add
  // nothing.
  expect(titles).toEqual(['later', 'early', '-', '-', '-', 'last']);
});

test('a tooltip is the first picture that this person may see', () => {
  const rows = [
    row({ ord: 3, cdId: 'c' }),
    row({ ord: 1, cdId: 'a', cdEtc1: '{"showType":"new"}' }),
    row({ ord: 2, cdId: 'b' }),
  ];
  // 'a' has the lowest `ord` but is meant for new members, so 'b' at 2 wins over 'c' at 3.
  expect(getToolTipUrl(rows).imageName).toBe('b');
  expect(getToolTipUrl(rows.slice(1, 2))).toMatchObject({ isAvailable: true, imagePath: '' });
});
