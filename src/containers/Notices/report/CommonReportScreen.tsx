import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isDone, submitQuestion } from '@/api/rest';
import type { ScreenProps } from '@/components/screens';
import { showShortToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceLongTime } from '@/store/utils/debounce';
import { color, font, unit2x } from '@/theme';
import { headerTitle } from '../inquiry/codes';
import { EmailForm, FormPage, Input, Label } from '../inquiry/fields';
import { findProblem } from '../inquiry/rules';
import { notSent, useSend, useWriter } from '../inquiry/useInquiry';
import {
  hasAlreadySubmitted,
  LONGEST_NOTE,
  placeholderKey,
  reasonKey,
  reasonsFor,
  reportText,
  SHORTEST_NOTE,
} from './report';
import { ReportItem } from './ReportItem';

export default function CommonReportScreen({ route: { params } }: ScreenProps<'CommonReport'>) {
  const { item = { type: '' }, isUserReport = false, onFinishReport } = params ?? {};
  const { userId, nickname, email, setEmail } = useWriter();
  const [reason, setReason] = useState('');
  const [unfolded, setUnfolded] = useState<string>();
  const [note, setNote] = useState('');

  const send = useSend(async () => {
    const title = headerTitle()[item.type] ?? item.title ?? '';
    const text = reportText(item, reason, note, isUserReport);
    const answer = await submitQuestion(userId, nickname, email, item.type, title, text, item.id1, item.id2);
    if (!isDone(answer) || !answer.response?.[0]) return notSent;
    onFinishReport?.();
    return { isSent: true, toast: hasAlreadySubmitted(answer) ? 'toast/report/secondTry' : 'toast/reported' };
  });

  const { length } = note.trim();
  const problem = findProblem(reason !== '' && length >= SHORTEST_NOTE, email);
  const onSubmit = useDebouncedPress(
    () => (problem ? showShortToast(t(problem)) : void send()),
    debounceLongTime(),
  );

  return (
    <FormPage
      title={t(isUserReport ? 'report/user/title' : 'report/title')}
      isActive={!problem && length > SHORTEST_NOTE}
      onSubmit={onSubmit}
      room={10}
    >
      <Label text={t('report/list/title')} />
      <View role="radiogroup" aria-label={t('report/list/title')}>
        {reasonsFor(isUserReport).map((letter) => (
          <ReportItem
            key={letter}
            textKey={reasonKey(letter, isUserReport)}
            isChosen={letter === reason}
            isUnfolded={letter === unfolded}
            onChoose={() => setReason(letter)}
            onToggle={() => setUnfolded(letter === unfolded ? undefined : letter)}
          />
        ))}
      </View>
      <Input
        multiline
        value={note}
        onChangeText={setNote}
        maxLength={LONGEST_NOTE}
        placeholder={t(placeholderKey(reason))}
        style={styles.note}
      />
      <Text style={styles.counter}>{`${note.length}/${LONGEST_NOTE}`}</Text>
      <EmailForm email={email} setEmail={setEmail} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: { height: unit2x(130), marginTop: unit2x(20), marginBottom: unit2x(6) },
  counter: { ...font.baseR24, alignSelf: 'flex-end', marginBottom: unit2x(12), color: color.gray_400 },
});
