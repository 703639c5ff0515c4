/*
 * Shows the fixed texts on cancelling and refunds, with nothing to load.
 */
import { ScrollView } from 'react-native';
import { Page } from '@/components/Page';
import { t } from '@/store/texts';
import { PolicyRows } from './PolicyRows';

/**
 * The order here is the order on screen. Each topic needs two texts: 'refund' reads
 * policy/refund/refund/title and policy/refund/refund/desc.
 */
const topics = ['orderCancel', 'refund', 'refundProcess', 'refundCost', 'unable'];

export default function PolicyRefundScreen() {
  return (
    <Page title={t('policy/refund/title')} showHeaderBottom={false}>
      <ScrollView>
        <PolicyRows
          rows={topics.map((topic) => ({
            title: t(`policy/refund/${topic}/title`),
            content: t(`policy/refund/${topic}/desc`),
          }))}
        />
      </ScrollView>
    </Page>
  );
}
