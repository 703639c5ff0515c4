/*
 * Gives ReviewListPage a titled page of its own and hands it the route's shopId and goodsId, both
 * undefined without parameters.
 */
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { ReviewListPage } from '@/entities/profile/tabs/ReviewListPage';
import { t } from '@/store/texts';

export default function ReviewListScreen({ route: { params } }: ScreenProps<'ReviewListPage'>) {
  return (
    <Page title={t('myQiv/info/review')}>
      <ReviewListPage shopId={params?.shopId} goodsId={params?.goodsId} />
    </Page>
  );
}
