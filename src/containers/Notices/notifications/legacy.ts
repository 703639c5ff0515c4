import type { NotificationRecord } from '@/api/endpoints/notices';
import { moveTo, type Navigator } from '@/shared/links/navigator';

/** Opens a row that has no link, by its numbered columns. */
export function navigateByLegacyPacket({ categ, C03, C04, C06 }: NotificationRecord, navigation: Navigator) {
  const push = (page: string, params?: object) => moveTo(navigation, 'push', page, params);
  switch (categ) {
    case 'MV':
      return push('VideoDetail', { item: { memId: Number(C03), movId: Number(C04) }, fromPush: C06 === '1' });
    case 'BC':
      return push('Channel', { bcId: Number(C03) });
    case 'GD':
      return push('CosmeticsDetail', { shopId: Number(C03), goodsNo: Number(C04) });
    case 'S':
      return push('StampEventMain2');
    case 'NT':
      return push('Announce', { idx: C03 });
    case 'EV':
      return C03 ? push('EventDetail', { idx: C03 }) : push('EventBoard');
    case 'VC':
      return String(C03).length === 8 ? moveTo(navigation, 'navigate', 'EventBoard') : undefined;
    default:
      // A tab can't be pushed.
      return moveTo(navigation, 'navigate', 'Home');
  }
}
