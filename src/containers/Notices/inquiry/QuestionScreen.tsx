/*
 * Opens the fitting inquiry form: the simple one when the route brings an `item`, otherwise the
 * detailed one with a choice of type. The types are loaded through the API, and until the user
 * picks one, the type from the route decides which is preselected.
 */
import { useEffect, useState } from 'react';
import type { Id } from '@/api/endpoints/shapes';
import { logEvent } from '@/api/logging/analytics';
import { getQuestionType, rowsOf } from '@/api/rest';
import { showActionSheet } from '@/components/ActionSheet';
import type { ScreenProps } from '@/components/screens';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { code, inviteStamp } from './codes';
import { DetailForm } from './DetailForm';
import { TypeForm } from './fields';
import { SimpleForm } from './SimpleForm';

function OpenQuestion({ qType, bcId }: { qType: string; bcId?: Id }) {
  const { data: rows = [], hasFailed, retry } = useLoad(() => rowsOf(getQuestionType()));
  useEffect(() => logEvent('show_question'), []);

  // Both lists start with the cancel entry, so an index from the sheet fits either of them
  // directly, and 0 means that nothing is chosen.
  const codes = ['', ...rows.map(({ C00 }) => String(C00))];
  const names = [t('cancel'), ...rows.map(({ C01 }) => String(C01))];
  const [chosen, setChosen] = useState(0);
  // Without rows this is 0, and `qType` itself is sent. With codes ['', 'A', 'D'], a `qType` of
  // 'D' gives 2, and an unknown one gives -1, raised to 1, the first real type.
  const index = chosen || (rows.length && Math.max(1, codes.indexOf(qType)));

  async function choose() {
    if (hasFailed) {
      retry();
      return;
    }
    const picked = await showActionSheet({ title: t('questionType'), options: names });
    if (picked > 0) setChosen(picked);
  }
  const name = hasFailed ? t('question/typesFailed') : (index && names[index]) || '';

  return (
    <DetailForm
      heading={t('questionTitletxt')}
      typeField={<TypeForm name={name} onPress={() => void choose()} />}
      type={codes[index] || qType}
      typeIndex={index}
      titlePrefix={qType === inviteStamp ? `${t('inviteStamp/questionPrefix')} ` : ''}
      bcId={bcId}
    />
  );
}

export default function QuestionScreen({ route: { params } }: ScreenProps<'Question'>) {
  const { item, type = code.DEFAULT, bcId } = params ?? {};
  return item ? <SimpleForm item={item} /> : <OpenQuestion qType={type} bcId={bcId} />;
}
