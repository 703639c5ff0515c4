/*
 * Lets a person report an item or a user: they pick a reason, write a note and leave an email
 * address. The screen keeps the reason and the note, while the writer's details come from
 * `useWriter`. A press either shows the first problem as a toast or sends the report through
 * `useSend`. The result of sending names the toast to show.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { isDone, submitQuestion } from '@/api/rest';
import type { ScreenProps } from '@/components/screens';
import { showShortToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceLongTime } from '@/store/utils/debounce';
import { color, font, unit2x } from '@/theme';
import { headerTitle } from '../inquiry/codes';
import { EmailForm, FormPage, Input } from '../inquiry/fields';
import { validateSubmitRequest } from '../inquiry/rules';
import { notSent, useSend, useWriter } from '../inquiry/useInquiry';
import { hasAlreadySubmitted, LONGEST_NOTE, placeholderKey, reportText, SHORTEST_NOTE } from './report';
import { ReportItemList } from './ReportItemList';

export default function CommonReportScreen({ route: { params } }: ScreenProps<'CommonReport'>) {
  // The screen can open without parameters; the item then has an empty type, and the title ends up
  // empty unless the table has an entry for that type.
  const { item = { type: '' }, isUserReport = false, onFinishReport } = params ?? {};
  const { userId, nickname, email, setEmail } = useWriter();
  const [reportType, setReportType] = useState('');
  const [note, onChangeNote] = useState('');

  const [isBusy, send] = useSend(note !== '', async () => {
    // The title from the table goes before the item's own.
    const title = headerTitle()[item.type] ?? item.title ?? '';
    const text = reportText(item, reportType, note, isUserReport);
    const answer = await submitQuestion(userId, nickname, email, item.type, title, text, item.id1, item.id2);
    // An answer that is done but has no first row counts as not sent, so `onFinishReport` isn't
    // called.
    if (!isDone(answer) || !answer.response?.[0]) return notSent;
    onFinishReport?.();
    // A repeated report still counts as sent and differs only in its toast.
    return { isSent: true, toast: hasAlreadySubmitted(answer) ? 'toast/report/secondTry' : 'toast/reported' };
  });

  // Spaces at the ends don't count towards the minimum: eight letters and four spaces have a
  // length of 8, which is too short.
  const { length } = note.trim();
  const problem = validateSubmitRequest(reportType !== '' && length >= SHORTEST_NOTE, email);
  const isShowSendButton = !problem && length > SHORTEST_NOTE;
  const onClickSendReport = useDebouncedPress(
    () => (problem ? showShortToast(t(problem)) : void send()),
    debounceLongTime(),
  );

  // The counter uses the untrimmed note, since `maxLength` limits that one too.
  return (
    <FormPage
      title={t(isUserReport ? 'report/user/title' : 'report/title')}
      isActive={isShowSendButton}
      isBusy={isBusy}
      onSubmit={onClickSendReport}
      room={10}
    >
      <ReportItemList isUserReport={isUserReport} reportType={reportType} setReportType={setReportType} />
      <Input
        multiline
        value={note}
        onChangeText={onChangeNote}
        maxLength={LONGEST_NOTE}
        placeholder={t(placeholderKey(reportType))}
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
