/*
 * Draws the sign-in form for an address and a password and guides the focus between its fields.
 * The values, the checks and the request live in useEmailLogin; what is decided here is which
 * field is marked as wrong and when the domain gets a field of its own. There is a single error
 * text for the whole form, so the field it belongs to is worked out from that text.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { Announced } from '@/components/Layout';
import { LoadingSpinner } from '@/components/Loading';
import { t } from '@/store/texts';
import { emailList } from '@/store/utils/text';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { isPwdError } from '../model/errors';
import { AddressRow } from '../parts/AddressRow';
import { ConfirmButton } from '../parts/ConfirmButton';
import { AddressField, Field } from '../parts/Field';
import { FormPage } from '../parts/FormPage';
import { useEmailLogin } from './useEmailLogin';

export default function EmailLogin() {
  const navigation = useNavigation();
  const form = useEmailLogin();
  const { address } = form;
  // Lets the domain picker pass the focus on to the password.
  const passwordField = useRef<TextInput>(null);
  const passwordIsWrong = isPwdError(form.error);
  // Whatever is not about the password is put down to the address, so any other error text marks
  // the name and the domain alike. An empty error leaves the address unmarked.
  const addressIsWrong = form.error !== '' && !passwordIsWrong;
  // A domain that is written by hand takes the focus by itself.
  const onSelectedPicker = () => !address.isDirect && passwordField.current?.focus();

  // With isDirect the row shows 'direct' as its choice and the domain moves into a separate field;
  // with a listed domain that field is gone. Submitting from the keyboard passes the text of the
  // event, so signIn does not depend on the password state having caught up. The button calls
  // signIn through an arrow function without an argument, which keeps the press event from
  // arriving in place of a password.
  return (
    <FormPage>
      <Image source={images.icon_logo_pink} style={styles.logo} />
      <View style={styles.form}>
        <AddressRow
          id={address.id}
          domain={address.isDirect ? 'direct' : address.domain}
          items={emailList()}
          invalid={addressIsWrong}
          onChangeId={address.changeId}
          onLeaveId={address.leaveId}
          onPickDomain={address.pickDomain}
          onPicked={onSelectedPicker}
        />
        {address.isDirect && (
          <AddressField
            value={address.domain}
            onChangeText={address.changeDomain}
            placeholder={t('emailInput/address')}
            // One that came with a whole address leaves the focus where it is.
            autoFocus={address.domain === ''}
            maxLength={30}
            invalid={addressIsWrong}
          />
        )}
        <Field
          ref={passwordField}
          value={form.password}
          onChangeText={form.setPassword}
          onBlur={form.checkPassword}
          onSubmitEditing={({ nativeEvent }) => form.signIn(nativeEvent.text)}
          placeholder={t('passwordInput/placeHolderPw')}
          secureTextEntry
          textContentType="newPassword"
          autoCapitalize="none"
          autoCorrect={false}
          invalid={passwordIsWrong}
        />
        <ConfirmButton
          text={t('login')}
          ready={form.isReady}
          onPress={() => form.signIn()}
          style={styles.login}
        />
      </View>
      <View style={styles.below}>
        <Announced role="alert">
          <Text numberOfLines={2} style={styles.error}>
            {form.error}
          </Text>
        </Announced>
        <Pressable
          role="link"
          hitSlop={getHitslop(6, 16, 30, 30)}
          onPress={() => navigation.navigate('ResetPassword')}
        >
          <Text style={styles.findPassword}>{t('findPw')}</Text>
        </Pressable>
      </View>
      {form.loading && <LoadingSpinner customStyle={styles.spinner} />}
    </FormPage>
  );
}

/**
 * The error keeps its width of 200 even when it is empty, so the link beside it stays at the right
 * edge. Two lines of 18 are the most it takes up.
 */
const styles = StyleSheet.create({
  logo: { width: unit2x(140), height: unit2x(25), alignSelf: 'center', marginTop: unit2x(28) },
  form: { gap: unit2x(10), marginTop: unit2x(36) },
  // As high as the fields above.
  login: { height: unit2x(44) },
  below: { flexDirection: 'row', justifyContent: 'space-between', marginTop: unit2x(12) },
  error: { ...font.baseR26, lineHeight: unit2x(18), color: color.primary_pink, width: unit2x(200) },
  findPassword: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_400 },
  spinner: { marginTop: unit2x(24) },
});
