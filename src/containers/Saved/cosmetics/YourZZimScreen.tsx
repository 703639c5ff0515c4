/*
 * Opens another person's saved cosmetics from the route's parameters, falling back to id 0 and an
 * empty name.
 */
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { ZZimCosmeticsListPage } from './ZZimCosmeticsListPage';

export default function YourZZim({ route: { params } }: ScreenProps<'YourZZim'>) {
  return (
    <ZZimCosmeticsListPage
      headerText={t('yourQiv/yourZZimButton')}
      userId={params?.yourId ?? 0}
      userName={params?.targetUserNickName ?? ''}
      isNotMyQiv
    />
  );
}
