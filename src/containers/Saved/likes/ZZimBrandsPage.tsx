/*
 * Shows the liked brands as a page, passing the page's edit state to the list.
 */
import { t } from '@/store/texts';
import { EditablePage } from '../lists/EditablePage';
import { ZZimBrands } from './LikedRows';

export default function ZZimBrandsPage() {
  return (
    <EditablePage title={t('myZZim/brands/title')}>{(editing) => <ZZimBrands {...editing} />}</EditablePage>
  );
}
