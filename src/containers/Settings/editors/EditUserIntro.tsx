/*
 * Edits the introduction text, starting from the one in the store and asking for the own profile
 * on mount. A successful save leaves the screen and logs the edit; a failed one offers a retry
 * alert.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { INTRO_MAX_LENGTH } from '@/entities/person/profile';
import { saveProfile } from '@/entities/person/saveProfile';
import { readOwnProfile } from '@/entities/person/useOwnProfile';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { alertRetry } from '@/store/utils/alerts';
import { Editor, Field, FieldNote } from '../parts/form';
import { useSaving } from '../parts/saving';
import { limited } from '../rules';

export default function EditUserIntro() {
  const stored = useAppSelector(({ auth }) => auth.intro ?? '');
  useLoad(readOwnProfile);
  // Undefined means not edited yet, so a stored intro that changes after mount still shows up,
  // while a typed draft isn't overwritten.
  const [intro = stored, setIntro] = useState<string>();
  const { isSaving, saving, leave, refuse } = useSaving(intro !== stored);

  const save = saving(async () => {
    // A text over the limit ends the save without a request or a message.
    if (intro.length > INTRO_MAX_LENGTH) return;
    if (!(await saveProfile('intro', { intro })).isSaved) {
      refuse(alertRetry);
      return;
    }
    leave();
    logEvent('Myqiv_edit_profile', { type: 'bio' });
  });

  // A stored intro keeps saving enabled with an empty draft, so the text can be cleared.
  return (
    <Editor title="profileIntroduce" editable={Boolean(stored || intro)} onSave={save} isSaving={isSaving}>
      <Field
        autoFocus
        multiline
        aria-label={t('profileIntroduce')}
        maxLength={INTRO_MAX_LENGTH}
        style={{ textAlign: 'center' }}
        value={intro}
        onChangeText={limited(INTRO_MAX_LENGTH, intro, setIntro)}
      />
      <FieldNote note={t('editProfile/intro/placeHolder')} text={intro} limit={INTRO_MAX_LENGTH} />
    </Editor>
  );
}
