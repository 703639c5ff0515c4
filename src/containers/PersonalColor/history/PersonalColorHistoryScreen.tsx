/*
 * Lists the colour tests of the past, with the person's own colour above them if it can be shown.
 * The hook supplies the rows and the ways to remove or reload them, canShow leaves out rows
 * without a name or picture, and History calls back here to open, delete or test again.
 */
import { useEffect } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { History, keptResultHead } from '@/components/History';
import type { ScreenProps } from '@/components/screens';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { canShow } from './items';
import { Empty, PersonalColor, rematch } from './parts';
import { usePersonalColorHistory } from './usePersonalColorHistory';

export default function PersonalColorHistory({ route }: ScreenProps<'PersonalColorHistory'>) {
  const from = route.params?.from;
  const { histories, myPersonalColor, loading, hasFailed, removeHistories, reload } =
    usePersonalColorHistory();
  useEffect(() => logEvent('colormatch_show_history', { from }), [from]);

  // A kept colour that the code list doesn't name gets no head. The histories go on unfiltered,
  // because the select screen filters them itself.
  const head =
    myPersonalColor && canShow(myPersonalColor)
      ? keptResultHead(<PersonalColor {...myPersonalColor} isMyColor />, histories, () =>
          navigation.push('PersonalColorSelect', { histories }),
        )
      : undefined;

  return (
    <History
      title="save/matching/result/personalColor"
      items={histories?.filter(canShow)}
      isLoading={loading}
      hasFailed={hasFailed}
      onRetry={reload}
      head={head}
      renderItem={(item) => <PersonalColor {...item} />}
      footer={t('matching/history/footer')}
      empty={<Empty />}
      onOpen={({ id }) => navigation.push('PersonalColorResult', { id })}
      onDelete={(ids) => void removeHistories(ids)}
      onRematch={rematch}
    />
  );
}
