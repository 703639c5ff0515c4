/*
 * Holds the state of an inquiry with title, description, phone number and attachments, and sends
 * it. Each render derives the first `problem` and whether the form is begun, and `useInquiry`
 * turns these and `submit` into the header's props. On sending, the files are uploaded first,
 * because the request carries their stored paths.
 */
import { useState, type ReactNode } from 'react';
import type { Id } from '@/api/endpoints/shapes';
import { submitQuestionHelp } from '@/api/rest';
import { generateS3PathFromLocalPath, type QuestionAttachment } from './attachments';
import { DescriptionForm, EmailForm, FormPage, TelForm } from './fields';
import { ImageForm } from './ImageForm';
import { validateSubmitRequest, isTelEntered, needsTel } from './rules';
import { outcomeOf, useInquiry, useWriter } from './useInquiry';

interface DetailFormProps {
  heading: string;
  typeField: ReactNode;
  type: string;
  typeIndex?: number;
  titlePrefix?: string;
  bcId?: Id;
  isIdCard?: boolean;
  onClosed?: () => void;
}

/** An inquiry with a title and attachments. It goes out only with all that was attached. */
export function DetailForm({
  heading,
  typeField,
  type,
  typeIndex = 0,
  titlePrefix = '',
  bcId = '',
  isIdCard = false,
  onClosed,
}: DetailFormProps) {
  const { userId, nickname, email, setEmail } = useWriter();
  const [title, setTitle] = useState('');
  const [desc, setDesc] = useState('');
  const [tel, setTel] = useState('');
  const [attached, setAttached] = useState<QuestionAttachment[]>([]);

  async function submit() {
    const [image, video] = await Promise.all([
      generateS3PathFromLocalPath(attached, 'image'),
      generateS3PathFromLocalPath(attached, 'video'),
    ]);
    // An empty path means no file of that kind and passes; undefined means a failed upload, and
    // then nothing is submitted.
    if (image === undefined || video === undefined) return { isSent: false, toast: 'question/uploadFailed' };
    return outcomeOf(
      await submitQuestionHelp(
        userId,
        nickname,
        email,
        type,
        titlePrefix + title,
        desc,
        bcId,
        '',
        tel,
        image,
        video,
      ),
    );
  }
  // A missing ID card is named before any missing text. For `typeIndex` 2 and an empty `tel`,
  // `isTelEntered` is false, so a form that is otherwise complete gives 'alert/address/contact'.
  const problem =
    isIdCard && attached.length === 0
      ? 'upload_id_card/missing'
      : validateSubmitRequest(title !== '' && desc !== '', email, isTelEntered(typeIndex, tel));
  // A changed phone number or email alone does not count as begun.
  const isBegun = title !== '' || desc !== '' || attached.length > 0;
  const header = useInquiry({ isBegun, problem, email, submit, onClosed });

  return (
    <FormPage {...header} title={heading} room={22}>
      {typeField}
      <DescriptionForm title={title} setTitle={setTitle} desc={desc} setDesc={setDesc} />
      {needsTel(typeIndex) && <TelForm tel={tel} setTel={setTel} />}
      <ImageForm attached={attached} onChange={setAttached} isIdCard={isIdCard} />
      <EmailForm email={email} setEmail={setEmail} />
    </FormPage>
  );
}
