/*
 * Shows the liked creators as a page, passing the page's edit state to the list.
 */
import { t } from '@/store/texts';
import { EditablePage } from '../lists/EditablePage';
import { ZZimYoutubers } from './LikedRows';

export default function ZZimYoutubersPage() {
  return (
    <EditablePage title={t('myZZim/youtubers/title')}>
      {(editing) => <ZZimYoutubers {...editing} />}
    </EditablePage>
  );
}
