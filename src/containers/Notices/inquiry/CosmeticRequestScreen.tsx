/*
 * Opens the simple inquiry form for a cosmetics request, turning the route's optional parameters
 * into the form's subject and texts.
 */
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { SimpleForm } from './SimpleForm';

export default function CosmeticRequestScreen({ route: { params } }: ScreenProps<'CosmeticRequestForm'>) {
  // `title` and `desc` are text keys, translated below, not finished wording.
  const {
    title = 'cosmetics/request/form/title',
    desc = 'cosmetics/request/form/desc',
    type = 'S',
    shopId = 0,
    goodsNo = 0,
  } = params ?? {};
  return (
    <SimpleForm
      item={{ type, id1: shopId, id2: goodsNo }}
      title={t(title)}
      tip={t(desc)}
      placeholder={t('cosmetics/request/form/placeholder')}
    />
  );
}
