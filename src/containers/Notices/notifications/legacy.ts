/*
 * Chooses the screen for a notification without link parameters, from its category and numbered
 * columns. The columns change meaning with the category, so each case converts its own.
 */
import type { NotificationRecord } from '@/api/endpoints/notices';
import navigation from '@/store/navigation';

/** Opens a row that has no link, by its numbered columns. */
export function navigateByLegacyPacket({ categ, C03, C04, C06 }: NotificationRecord) {
  switch (categ) {
    case 'MV':
      return navigation.push('VideoDetail', {
        item: { memId: Number(C03), movId: Number(C04) },
        fromPush: C06 === '1',
      });
    case 'BC':
      return navigation.push('Channel', { bcId: Number(C03) });
    case 'GD':
      return navigation.push('CosmeticsDetail', { shopId: Number(C03), goodsNo: Number(C04) });
    case 'NT':
      return navigation.push('Announce', { idx: C03 });
    case 'EV':
      return C03 ? navigation.push('EventDetail', { idx: C03 }) : navigation.push('EventBoard');
    case 'VC':
      // Any other length opens nothing. A missing value does too, as it turns into the nine
      // letters of "undefined".
      return String(C03).length === 8 ? navigation.navigate('EventBoard') : undefined;
    default:
      // A tab can't be pushed.
      return navigation.navigate('Home');
  }
}
