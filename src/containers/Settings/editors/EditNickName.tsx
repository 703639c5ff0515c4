/*
 * Edits the nickname, with the draft and its error held together in one state object. A save first
 * applies the local rule, then asks the server, and leaves the screen only when both accept. A
 * refusal for a known reason becomes an error beside the draft, so the user can correct the text
 * in place.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View, type TextInput } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { InvalidToast, useInvalidToast } from '@/entities/person/editors/InvalidToast';
import { NICKNAME_MAX_LENGTH } from '@/entities/person/profile';
import { saveProfile } from '@/entities/person/saveProfile';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Editor, Field, FieldNote, form } from '../parts/form';
import { useSaving } from '../parts/saving';
import { limited, nicknameFault } from '../rules';

export default function EditNickName() {
  const stored = useAppSelector(({ auth }) => auth.nickname ?? '');
  // The draft is undefined until the first edit, so the field follows the stored nickname until
  // then. An emptied field is an empty string, which doesn't fall back to the stored one.
  const [{ nickname = stored, error }, setForm] = useState<{ nickname?: string; error?: string }>({});
  const input = useRef<TextInput>(null);
  const { isSaving, saving, leave, refuse } = useSaving(nickname !== stored);

  useInvalidToast(Boolean(error), input);

  // Replacing the whole object drops the error, so the old complaint goes away with the next edit.
  const change = (text: string) => setForm({ nickname: text });
  // Writes the draft back along with the error, because setForm replaces the object and would
  // otherwise lose the typed text.
  const object = (key: string) => setForm({ nickname, error: t(key) });

  const save = saving(async () => {
    // A local fault ends the save before any request is sent.
    const fault = nicknameFault(nickname);
    if (fault) {
      object(fault === 'form' ? 'nick/error' : 'nick/prohibitionWord');
      return;
    }
    // The nickname is sent in lower case: "Anna" goes out as "anna".
    const { isSaved, isTaken } = await saveProfile('nick', { nickname: nickname.toLowerCase() });
    if (!isSaved) {
      // Only a taken nickname gets an error of its own in the form; for other failures refuse is
      // called without a handler.
      refuse(isTaken ? () => object('duplicatedNick') : undefined);
      return;
    }
    logEvent('Myqiv_edit_profile', { type: 'nickName' });
    leave();
  });

  return (
    <Editor
      title="profileNick"
      editable={nickname !== '' && nickname.length <= NICKNAME_MAX_LENGTH}
      onSave={save}
      isSaving={isSaving}
      bars={error && <InvalidToast errText={error} />}
    >
      <View style={form.middle}>
        <Field
          ref={input}
          autoFocus
          aria-label={t('profileNick')}
          isInvalid={Boolean(error) || !nickname}
          value={nickname}
          onChangeText={limited(NICKNAME_MAX_LENGTH, nickname, change)}
        />
        <Pressable
          role="button"
          aria-label={t('input/clear')}
          hitSlop={getHitslop(15, 15, 20, 20)}
          onPress={() => change('')}
          style={form.inside}
        >
          <Image source={images.ic_12_delete} style={styles.clear} />
        </Pressable>
      </View>
      <FieldNote note={t('nickNotice2')} text={nickname} limit={NICKNAME_MAX_LENGTH} />
    </Editor>
  );
}

const styles = StyleSheet.create({ clear: { width: unit2x(8), height: unit2x(8) } });
