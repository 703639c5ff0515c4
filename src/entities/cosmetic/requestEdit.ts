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
