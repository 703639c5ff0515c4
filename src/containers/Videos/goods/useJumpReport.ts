import { showActionSheet } from '@/components/ActionSheet';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import type { VideoId } from '../detail/model';

const actionOpt = () =>
  ['cancel', 'actionOpt1', 'actionOpt2', 'actionOpt3', 'actionOpt4', 'actsheetOther'].map((key) => t(key));

/** Asks what is wrong with a video's cosmetics, and carries the answer into the inquiry form. */
export function useJumpReport(id: VideoId) {
  return useSingleRunCallback(async () => {
    const options = actionOpt();
    const chosen = await showActionSheet({ title: t('questionCosmetic4'), options });
    if (!chosen) return;
    const item = { type: 'F', type2: 'video', id1: id.memId, id2: id.movId, optionDesc: options[chosen] };
    navigation.push('Question', { item });
  });
}
