/*
 * Shows the apology for a search without results and lets the person tell the operators about it.
 * The report button opens an action sheet, whose answer either submits a ready-made question at
 * once or opens the question form with the keyword and tab filled in.
 */
import { isDone, submitQuestion } from '@/api/rest';
import { showActionSheet } from '@/components/ActionSheet';
import { reportSearchToast } from '@/store/actions';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import navigation from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { confirmInquiry, getSender } from '../model/sender';
import { SorryView } from '../parts/SorryView';

/**
 * The report handler compares the answer with 1 and 2, the positions in this list, so reordering
 * the options means changing those numbers too.
 */
const menuName = () => [t('cancel'), t('actionSearchOpt1'), t('actsheetOther')];

interface SearchNotFoundProps {
  keyword: string;
  prevTab: string;
  isVisibleSubTitleAndButton?: boolean;
}

/** A search that found nobody can be reported at once, or in one's own words. */
export function SearchNotFound({ keyword, prevTab, isVisibleSubTitleAndButton = true }: SearchNotFoundProps) {
  // The request starts before confirmInquiry is called, which awaits it and shows the toast for
  // either outcome. A failed request comes back as false, so the store hears of the report only
  // after a success.
  async function reportAtOnce() {
    const { userId, nickname, email } = getSender();
    const description = `"${prevTab}": [${keyword}]에 대한 ${t('actionSearchOpt1')}`;
    const request = submitQuestion(userId, nickname, email, 'H', t('questionNoSearch'), description);
    if (await confirmInquiry(request.then(isDone), t('submitSuccess')))
      dispatchStore(reportSearchToast(true));
  }

  // Run through useSingleRunCallback, since a second press during the wait could open another
  // sheet or send the report twice.
  const report = useSingleRunCallback(async () => {
    const choice = await showActionSheet({ title: t('questionCosmetic3'), options: menuName() });
    if (choice === 1) await reportAtOnce();
    if (choice === 2) {
      const origin = `"${prevTab} 탭": [${keyword}] 키워드 관련 문의 => `;
      navigation.push('Question', { item: { type: 'H', type2: 'search', origin, id1: ' ', id2: ' ' } });
    }
  });

  return (
    <SorryView
      title={t('searchText24')}
      {...(isVisibleSubTitleAndButton && { text: t('searchText25'), onReport: report })}
    />
  );
}
