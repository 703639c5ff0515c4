/*
 * Shows the kept skin type and the past skin tests in the shared History list. Data, deletion and
 * reloading come from useSkinMatchingHistory, while opening, choosing and testing again lead to
 * other screens.
 */
import { useEffect } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { History, keptResultHead } from '@/components/History';
import type { ScreenProps } from '@/components/screens';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { useSkinMatchingHistory } from './history';
import { Empty, rematch, SkinMatch } from './SkinMatch';

export default function SkinMatchingHistory({ route }: ScreenProps<'SkinMatchingHistory'>) {
  const from = route.params?.from;
  const { histories, mySkinMatch, removeHistories, loading, hasFailed, reload } = useSkinMatchingHistory();
  useEffect(() => logEvent('skinmatch_show_history', { from }), [from]);

  // Undefined while no skin type is kept, so the list then gets no head. The histories go along to
  // the select screen, which can show them without a read of its own.
  const head =
    mySkinMatch &&
    keptResultHead(<SkinMatch {...mySkinMatch} isMyType />, histories, () =>
      navigation.push('SkinMatchingSelect', { histories }),
    );

  return (
    <History
      title="skinMatching/history"
      items={histories}
      isLoading={loading}
      hasFailed={hasFailed}
      onRetry={reload}
      head={head}
      renderItem={(item) => <SkinMatch {...item} />}
      footer={t('matching/history/footer')}
      empty={<Empty />}
      onOpen={({ id }) => navigation.push('SkinMatchingResult', { id })}
      onDelete={(ids) => void removeHistories(ids)}
      onRematch={rematch}
    />
  );
}
