/*
 * Checks how a preview turns into a request for a short link, and how its card is remembered. The
 * tracking service and the share sheet are mocked, while the factories and share.ts run for real.
 */
import { requestTrackingLink } from '@/api/partners/trackingLinks';
import { share } from '@/platform/share';
import { previewFactories, type Preview } from './previews';
import { generateUri, getPreview, shareSystem } from './share';

jest.mock('@/api/partners/trackingLinks', () => ({ requestTrackingLink: jest.fn() }));
jest.mock('@/platform/share', () => ({ share: jest.fn() }));

const request = jest.mocked(requestTrackingLink);
const { eventDetail, cosmetics, personalColor, feed } = previewFactories;

// Each row holds a preview and then the arguments expected after the channel: campaign, app
// address, card and redirect. The first image address gets its Korean letters encoded, the second
// is encoded already and must not be encoded twice. A missing subtitle is sent as one space.
test.each<[Preview, ...unknown[]]>([
  [
    eventDetail(3, 'https://a.example/여름.png', '여름 & 립'),
    { campaign: 'share_event', ad_group: '여름 & 립', ad_creative: '여름 & 립' },
    'vellumix://share?qiv_link=eventdetail&qiv_idx=3',
    { title: '여름 & 립', description: ' ', imageUri: 'https://a.example/%EC%97%AC%EB%A6%84.png' },
    undefined,
  ],
  [
    cosmetics(1, 2, 'https://a.example/%EB%B4%84.png', '틴트', '봄', { id: 3 }),
    { campaign: 'internal' },
    'vellumix://share?qiv_link=product&qiv_shopId=1&qiv_goodsNo=2&qiv_selectedOpt=3',
    { title: '틴트', description: '봄', imageUri: 'https://a.example/%EB%B4%84.png' },
    undefined,
  ],
  [
    personalColor('https://a.example/color', '', '봄 웜톤'),
    { campaign: 'share_colormatch', ad_group: 'share_colormatch', ad_creative: 'share_colormatch' },
    undefined,
    { title: '봄 웜톤', description: ' ', imageUri: '' },
    'https://a.example/color',
  ],
])('the short link of %j', async (preview, ...asked) => {
  request.mockResolvedValueOnce({ data: { trackingLink: { shortURL: 'https://s.example/1' } } });
  expect(await generateUri(preview)).toBe('https://s.example/1');
  expect(request).toHaveBeenLastCalledWith('internal_uri', ...asked);
});

test('without the service there is no link', async () => {
  // `generateUri` catches the rejection, so callers get undefined and need no catch of their own.
  request.mockRejectedValueOnce(new Error('offline'));
  expect(await generateUri(feed(1))).toBeUndefined();
});

test('a shared card is remembered, also when the sheet was closed', async () => {
  // The rejected sheet counts as not shared, yet the card is stored under its address.
  jest.mocked(share).mockRejectedValueOnce(new Error('closed'));
  await shareSystem('질문', 'https://s.example/2', feed(1));
  expect(getPreview('https://s.example/2')).toEqual(feed(1));
  expect(getPreview('https://s.example/3')).toBeUndefined();
});
