/*
 * Lists the tour's stops around a creator's channel, each a route with the params it is opened by;
 * where a route comes up again, a `name` tells the stops apart, among them one for an unknown id.
 */
import { tour } from './guide';

const creator = { bcId: 10_002, name: '온유한톤' };

tour([
  { route: 'Channel' },
  { route: 'BCMain', name: 'without tags', params: { bcId: 10_012 } },
  {
    route: 'Channel',
    name: 'pouch',
    params: { bcId: 10_002 },
    step: ({ page }) => page.getByRole('tab', { name: '파우치' }).click(),
  },
  { route: 'Channel', name: 'unknown', params: { bcId: 7 } },
  { route: 'BCPouchDetail', params: { ...creator, cateId: 4000, cateNm: '스킨케어' } },
  { route: 'CreatorManage', params: creator },
  { route: 'BCEditManage', params: { memId: 10_001 } },
  { route: 'RelativeGoods', params: { title: '요즘 뜨는 립', themeId: 2000 } },
]);
