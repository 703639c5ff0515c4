/*
 * Sends a single text, plus a reply address, about the subject given in `item`. The item's type
 * picks the heading, tip and placeholder unless the caller passes its own, and its `type2` picks a
 * prefix that is added to the text on sending. `useInquiry` handles the confirmation, the sending
 * and the closing.
 */
import { useState } from 'react';
import { isDone, submitQuestion } from '@/api/rest';
import { t } from '@/store/texts';
import { code, headerTitle, placeholderText, prefix, tipText, type QuestionItem } from './codes';
import { EmailForm, FormPage, Input, Label, TipView } from './fields';
import { validateSubmitRequest } from './rules';
import { outcomeOf, useInquiry, useWriter } from './useInquiry';

interface SimpleFormProps {
  item: QuestionItem;
  /** Each in place of the wording of the item's type. */
  title?: string;
  tip?: string;
  placeholder?: string;
}

/** One text about a subject that is already known. */
export function SimpleForm({
  item: { type, type2 = '', id1, id2, origin, optionDesc },
  title = headerTitle()[type],
  tip = tipText()[type],
  placeholder = placeholderText()[type],
}: SimpleFormProps) {
  const { userId, nickname, email: typedEmail, setEmail } = useWriter();
  const [desc, setDesc] = useState('');
  // The field keeps what was typed; the check, the confirmation and the request use the address
  // without trailing spaces.
  const email = typedEmail.trimEnd();

  async function submit() {
    // With `type2` 'search' and `origin` 'lip', the text 'red?' goes out under a first line 'lip'.
    // A `type2` without an entry adds nothing.
    const text = (prefix(origin, optionDesc)[type2] ?? '') + desc;
    return outcomeOf(
      isDone(await submitQuestion(userId, nickname, email, type, title ?? '', text, id1, id2)),
    );
  }
  const isBegun = desc !== '';
  const header = useInquiry({ isBegun, problem: validateSubmitRequest(isBegun, email), email, submit });

  return (
    <FormPage {...header} title={title} room={40}>
      <TipView text={tip} />
      <Label text={t('questionComm')} />
      <Input
        multiline
        aria-label={t('questionComm')}
        value={desc}
        onChangeText={setDesc}
        placeholder={placeholder}
      />
      <EmailForm email={typedEmail} setEmail={setEmail} hideEmailDesc={type === code.GOODS || type === 'G'} />
    </FormPage>
  );
}
