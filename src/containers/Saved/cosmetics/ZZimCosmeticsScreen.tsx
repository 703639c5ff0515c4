/*
 * Opens the signed-in person's own saved cosmetics as a separate screen.
 */
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { ZZimCosmeticsListPage } from './ZZimCosmeticsListPage';

export default function ZZimCosmeticsScreen() {
  return <ZZimCosmeticsListPage headerText={t('myZZim/cosmetics/title')} userId={getUserId()} />;
}
