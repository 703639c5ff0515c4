import navigation from '@/store/navigation';
import { t } from '@/store/texts';

/** What people can ask to have corrected about a cosmetic, after the way out. */
export const cosmeticActionOption = () => [
  t('cancel'),
  t('CosmeticsDetail/actionSheet/update/option'),
  t('CosmeticsDetail/actionSheet/update/image'),
  t('CosmeticsDetail/actionSheet/update/productStatus'),
  t('CosmeticsDetail/actionSheet/matching'),
  t('CosmeticsDetail/actionSheet/update/ingredient'),
  t('actsheetOther'),
];

/** Opens the inquiry form with the matter already named. */
export const askAbout = ({ shopId, goodsNo }: { shopId: number; goodsNo: number }, optionDesc: string) =>
  navigation.push('Question', {
    item: { type: 'G', type2: 'products', id1: shopId, id2: goodsNo, optionDesc },
  });
