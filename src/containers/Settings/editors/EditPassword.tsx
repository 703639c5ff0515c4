/*
 * Collects the current password and the new one twice, and leaves the change itself to
 * changePassword. That function returns refusals as an outcome, with a text key and flags for the
 * fields at fault, so there's no catch here. The outcome picks the toast, marks the fields and,
 * once the change is made, blocks another save.
 */
import { useRef, useState } from 'react';
import { Text, View, type TextInput } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import { InvalidToast, useInvalidToast } from '@/entities/person/editors/InvalidToast';
import { keyboard } from '@/platform/keyboard';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { removeSpace } from '@/store/utils/text';
import { Editor, Field, form } from '../parts/form';
import KeyboardDoneBar from '../parts/KeyboardDoneBar';
import { useSaving } from '../parts/saving';
import { CHANGED, changePassword, type PasswordOutcome, type Passwords } from './changePassword';

/**
 * The order counts: the first block gets the focus, the ref and the flag for the current password,
 * while the other two share the flag for the new one. The names must match the keys of Passwords,
 * since they index the values.
 */
const blocks = [
  { name: 'currentPassword', title: 'currentPassword', placeholder: 'passwordInput/placeHolderPw' },
  { name: 'newPassword', title: 'newPassword', placeholder: 'changePassword/placeHolder' },
  { name: 'confirmPassword', title: 'confirmNewPassword', placeholder: 'changePasswordConfirm/placeHolder' },
] as const;

export default function EditPassword() {
  const email = useAppSelector(({ auth }) => auth.email ?? '');
  const [values, setValues] = useState<Passwords>({
    currentPassword: '',
    newPassword: '',
    confirmPassword: '',
  });
  const [{ message, invalid }, setOutcome] = useState<PasswordOutcome>({});
  const firstInput = useRef<TextInput>(null);
  const isChanged = message === CHANGED;
  // One filled field is enough to count as a change.
  const { isSaving, saving } = useSaving(Object.values(values).some(Boolean), isChanged);

  useInvalidToast(Boolean(message), firstInput);

  const save = saving(async () => {
    keyboard.dismiss();
    // Differing new passwords come back as "pwdCheck" before any request. If an earlier try went
    // through but its answer was lost, the old password is refused, signing in with the new one
    // succeeds, and the outcome is CHANGED.
    const outcome = await changePassword(email, values);
    setOutcome((old) => ({
      message: outcome.message ?? old.message,
      invalid: { ...old.invalid, ...outcome.invalid },
    }));
  });

  // The current password isn't needed to enable saving; an empty one is judged only when
  // changePassword reauthenticates.
  return (
    <Editor
      title="password"
      editable={Boolean(values.newPassword && values.confirmPassword) && !isChanged}
      onSave={save}
      bars={
        <>
          {message && <InvalidToast errText={t(message)} />}
          {!message && <KeyboardDoneBar />}
        </>
      }
    >
      {blocks.map(({ name, title, placeholder }, index) => (
        <View key={name}>
          <Text style={form.label}>{t(title)}</Text>
          <Field
            ref={index === 0 ? firstInput : undefined}
            autoFocus={index === 0}
            secureTextEntry
            aria-label={t(title)}
            placeholder={t(placeholder)}
            isInvalid={index === 0 ? invalid?.currentPassword : invalid?.newPassword}
            value={values[name]}
            onChangeText={(text) => setValues({ ...values, [name]: removeSpace(text) })}
          />
        </View>
      ))}
      {isSaving && <LoadingSpinner />}
    </Editor>
  );
}
