import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { amplitudeLogger } from '@/api/logging/analytics';
import { useOwnProfile } from '@/entities/person/useOwnProfile';
import { updateAddress } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import navigation from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { bg, c, color, font, layout } from '@/theme';
import { Editor, Field, form, FormButton } from '../parts/form';
import { saveProfile, toastNotSaved, useSaving } from '../parts/saving';
import { addressAction, type AddressForm } from '../rules';

const search = () => navigation.navigate('EventSearchAddress');

export default function EditAddress() {
  const picked = useAppSelector(({ address }) => address);
  const email = useAppSelector(({ auth }) => auth.email);
  const { data: row } = useOwnProfile(useIsFocused());
  const [typed, setTyped] = useState<Partial<AddressForm>>({});
  const detailInput = useRef<TextInput>(null);
  const { isSaving, saving, leave, whenBack } = useSaving();

  useFocusEffect(
    useCallback(() => {
      setTyped({});
      detailInput.current?.focus();
    }, []),
  );

  const { newAddress, detailAddress, postNo }: AddressForm = {
    newAddress: picked.address || (row?.addr1 ?? ''),
    postNo: picked.zonecode || (row?.postno ?? ''),
    detailAddress: row?.addr2 ?? '',
    ...typed,
  };
  const action = addressAction({ newAddress, detailAddress, postNo });
  const isFilled = Boolean(newAddress || postNo);

  const save = saving(async () => {
    const fields = {
      postNo: action === 'save' ? postNo : '',
      address1: newAddress,
      address2: detailAddress,
      email,
    };
    if (!(await saveProfile('addr', fields)).isSaved) {
      whenBack(toastNotSaved);
      return;
    }
    // The next visit starts from the last pick, which must not undo what was made of it here.
    dispatchStore(updateAddress({ zonecode: fields.postNo, address: newAddress, autoJibunAddress: '' }));
    if (action === 'save') amplitudeLogger.setUserProfile({ address: `${newAddress} ${detailAddress}` });
    leave();
  });

  return (
    // A form that is empty only because nothing has loaded must not delete the stored address.
    <Editor
      title="address"
      editable={action === 'save' || (action === 'delete' && !!row)}
      onSave={save}
      isSaving={isSaving}
    >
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
