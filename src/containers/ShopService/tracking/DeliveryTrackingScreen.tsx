/*
 * Shows a parcel's tracking page in a frame. Without a source from trackingPage it shows an empty
 * notice, and after a failed load an error. Retrying clears `hasFailed`, which mounts a new
 * PageFrame and so starts the load again.
 */
import { useState } from 'react';
import { LoadingWindow } from '@/components/Loading';
import { NothingHere, Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { PageFrame } from '@/platform/pageFrame';
import { t } from '@/store/texts';
import { trackingPage } from './tracker';

export default function DeliveryTrackingScreen({ route: { params } }: ScreenProps<'DeliveryTracking'>) {
  const title = t(params?.headerTitle ?? 'button/order/delivery');
  // A param that is null or left out becomes an empty string, which trackingPage takes as unknown.
  const source = trackingPage(params?.invoice ?? '', params?.companyType ?? '');
  const [hasFailed, setFailed] = useState(false);
  return (
    <Page title={title}>
      {!source && <NothingHere title={t('delivery/tracking/empty')} />}
      {source && hasFailed && <Waiting error onRetry={() => setFailed(false)} />}
      {source && !hasFailed && (
        <PageFrame
          source={source}
          cover={<LoadingWindow />}
          aria-label={title}
          onError={() => setFailed(true)}
        />
      )}
    </Page>
  );
}
