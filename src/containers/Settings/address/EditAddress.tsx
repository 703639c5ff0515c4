/*
 * Edits the user's postal address. What the user changes is kept in `typed` and laid over the
 * stored row, so the fields on display are a mix of both. The search screen delivers its result
 * through the store, where `usePickedAddress` hears of it and replaces all three fields at once.
 * `addressAction` then decides whether the form can be sent and in which way.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { amplitudeLogger } from '@/api/logging/analytics';
import { Page, Waiting } from '@/components/Page';
import { saveProfile } from '@/entities/person/saveProfile';
import { useOwnProfile } from '@/entities/person/useOwnProfile';
import { useAppSelector } from '@/store/hooks/state';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { hasChanges } from '@/store/utils/changes';
import { bg, c, color, font, layout } from '@/theme';
import { Editor, Field, form, FormButton } from '../parts/form';
import { useSaving } from '../parts/saving';
import { addressAction, type AddressForm } from '../rules';
import { usePickedAddress } from './usePickedAddress';

const search = () => navigation.navigate('EventSearchAddress');

export default function EditAddress() {
  const email = useAppSelector(({ auth }) => auth.email);
  const { data: row, hasFailed, reload } = useOwnProfile();
  // Only what was changed here, so a row that loads or reloads later still fills the untouched
  // fields.
  const [typed, setTyped] = useState<Partial<AddressForm>>({});
  const detailInput = useRef<TextInput>(null);

  // Puts the cursor in the detail field each time the screen gains focus, as after a search. The
  // empty dependency list matters: a new callback on each render would run the effect again and
  // pull the cursor out of the address field while typing. The field may not be rendered yet,
  // hence `?.`.
  useFocusEffect(useCallback(() => detailInput.current?.focus(), []));

  const stored: AddressForm = {
    newAddress: row?.addr1 ?? '',
    postNo: row?.postno ?? '',
    detailAddress: row?.addr2 ?? '',
  };
  // Later spreads win: stored "Main 1" and "101" with `typed` `{ detailAddress: '102' }` give
  // "Main 1" and "102".
  const { newAddress, detailAddress, postNo } = { ...stored, ...typed };
  const { isSaving, saving, leave, refuse } = useSaving(hasChanges(typed, stored));
  // The flat belongs to the house.
  usePickedAddress(({ address = '', zonecode = '' }) =>
    setTyped({
      newAddress: address,
      postNo: zonecode,
      detailAddress: address === newAddress ? detailAddress : '',
    }),
  );
  // Undefined means there is nothing to send, and the editor is then not editable.
  const action = addressAction({ newAddress, detailAddress, postNo });
  // One of the two is enough, so the fields stay open when the user clears the address text but
  // the postcode remains.
  const isFilled = Boolean(newAddress || postNo);

  const save = saving(async () => {
    // The postcode goes out only with 'save'. Any other action sends it empty.
    const fields = {
      postNo: action === 'save' ? postNo : '',
      address1: newAddress,
      address2: detailAddress,
      email,
    };
    // A failed save ends here: the user stays on the screen and analytics keeps the old address.
    if (!(await saveProfile('addr', fields)).isSaved) {
      refuse();
      return;
    }
    if (action === 'save') amplitudeLogger.setUserProfile({ address: `${newAddress} ${detailAddress}` });
    leave();
  });

  // Has to come after all the hooks, which must run in the same order on each render.
  if (!row) {
    return (
      <Page title={t('address')}>
        <Waiting error={hasFailed} onRetry={reload} />
      </Page>
    );
  }
  return (
    <Editor title="address" editable={action !== undefined} onSave={save} isSaving={isSaving}>
      <View style={form.row}>
        <Pressable
          role="button"
          disabled={isFilled}
          onPress={search}
          style={[form.box, form.middle, layout.flex, isFilled && bg.gray_50]}
        >
          <Text style={styles.postNo}>{isFilled ? postNo : t('placeHolder/address')}</Text>
        </Pressable>
        <FormButton label={t('searchAddress')} onPress={search} />
      </View>
      {isFilled && (
        <>
          <Field
            aria-label={t('address')}
            style={[c.gray_400, !newAddress && bg.gray_50]}
            value={newAddress}
            onChangeText={(text) => setTyped({ ...typed, newAddress: text })}
          />
          <Field
            ref={detailInput}
            autoFocus
            placeholder={t('addrPlaceHold')}
            value={detailAddress}
            onChangeText={(text) => setTyped({ ...typed, detailAddress: text })}
          />
        </>
      )}
    </Editor>
  );
}

const styles = StyleSheet.create({ postNo: { ...font.baseR28, color: color.gray_400 } });
