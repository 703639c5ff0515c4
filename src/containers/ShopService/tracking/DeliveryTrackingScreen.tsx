import { LoadingWindow } from '@/components/Loading';
import { NothingHere, Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { PageFrame } from '@/platform/pageFrame';
import { t } from '@/store/texts';
import { trackingPage } from './tracker';

export default function DeliveryTrackingScreen({ route: { params } }: ScreenProps<'DeliveryTracking'>) {
  const title = t(params?.headerTitle ?? 'button/order/delivery');
  const source = trackingPage(params?.invoice ?? '', params?.companyType ?? '');
  return (
    <Page title={title}>
      {source ? (
        <PageFrame source={source} cover={<LoadingWindow />} aria-label={title} />
      ) : (
        <NothingHere title={t('delivery/tracking/empty')} />
      )}
    </Page>
  );
}
