/*
 * Puts the wish list on a page of its own, outside the hub, with the edit mode that page holds.
 */
import { t } from '@/store/texts';
import { EditablePage } from '../lists/EditablePage';
import { ZZimProducts } from './ZZimProducts';

export default function ZZimProductsScreen() {
  return (
    <EditablePage title={t('myZZim/products/title')}>
      {(editing) => <ZZimProducts {...editing} />}
    </EditablePage>
  );
}
