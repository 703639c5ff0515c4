/*
 * Edits the user's name, which comes from the loaded profile row and not from the store. After a
 * successful save the new name also goes to analytics.
 */
import { useState } from 'react';
import { amplitudeLogger } from '@/api/logging/analytics';
import { CommonError } from '@/components/Loading';
import { saveProfile } from '@/entities/person/saveProfile';
import { useOwnProfile } from '@/entities/person/useOwnProfile';
import { t } from '@/store/texts';
import { Editor, Field } from '../parts/form';
import { useSaving } from '../parts/saving';
import { limited } from '../rules';

const NAME_MAX_LENGTH = 10;

export default function EditUserName() {
  const { data: row, hasFailed, reload } = useOwnProfile();
  // Until the row arrives this is empty, so an untouched form can't be saved.
  const stored = row?.userNm ?? '';
  const [name = stored, setName] = useState<string>();
  const { isSaving, saving, leave, refuse } = useSaving(name !== stored);

  const save = saving(async () => {
    if (!(await saveProfile('usernm', { userNm: name })).isSaved) {
      refuse();
      return;
    }
    amplitudeLogger.setUserProfile({ name });
    leave();
  });

  // The error shows only while there is no row, so a failed reload doesn't disturb a name that was
  // already loaded.
  return (
    <Editor
      title="name"
      editable={name !== '' && name.length <= NAME_MAX_LENGTH}
      onSave={save}
      isSaving={isSaving}
    >
      <Field
        autoFocus
        placeholder={t('placeHolder/name')}
        value={name}
        onChangeText={limited(NAME_MAX_LENGTH, name, setName)}
      />
      {!row && hasFailed && <CommonError error="badRequest" onRetry={reload} />}
    </Editor>
  );
}
