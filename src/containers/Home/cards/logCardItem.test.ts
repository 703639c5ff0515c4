/*
 * Checks which links let an item be logged and which fields the event then carries, with the
 * logging module mocked.
 */
import { logEvent } from '@/api/logging/analytics';
import { logCardItem } from './logCardItem';

jest.mock('@/api/logging/analytics');

// Shop 12 and goods 345 join to 12345, with option 0 when the link names none. An id of 0 stops a
// product but not a content.
test.each([
  ['Product', 'product?shopId=12&goodsNo=345', { goods_option_id: '12345_0', option_name: '20' }],
  ['Product', 'product?shopId=12&goodsNo=0', undefined],
  ['Product', 'productDetail?productId=5', undefined],
  ['Commodity', 'productDetail?productId=5', { product_id: 5, price: 0 }],
  ['UserContent', 'pageView?contentId=0', { title: '제목' }],
] as const)('%s with the link %s logs %j', (kind, link, fields) => {
  // Calls add up over the cases, so each has to start from none.
  jest.mocked(logEvent).mockClear();
  logCardItem[kind]({
    type: '',
    title: '제목',
    link: `app://${link}`,
    tagList: [{ text: '20' }, { text: '12,900' }],
  })('tap');
  expect(jest.mocked(logEvent).mock.calls).toEqual(fields ? [['tap', expect.objectContaining(fields)]] : []);
});
