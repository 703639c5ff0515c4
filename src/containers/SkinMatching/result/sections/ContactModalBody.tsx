/*
 * Holds the typed phone number and code, and lets a shared hook request the code and check it. The
 * number must be sent before there is a code to verify, and a successful check calls the caller's
 * callback. Closing the frame is left to that callback.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Announced } from '@/components/Layout';
import { PhoneForm } from '@/entities/person/phone/PhoneForm';
import { useChangePhoneNumber } from '@/entities/person/phone/useChangePhoneNumber';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

/** Asks for a phone number and proves it; the frame around it is the caller's. */
export function ContactModalBody({ onComplete }: { onComplete?: () => void }) {
  // The stored number is just the starting value. Later changes in the store do not replace what
  // the user has typed.
  const [phoneNumber, setPhoneNumber] = useState(useAppSelector((state) => state.auth.phoneNumber) ?? '');
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const { phoneCodeRemainTime, requestPhoneCode, verifyPhoneCode } = useChangePhoneNumber();

  const handleRequestVerifyCode = () => void requestPhoneCode(phoneNumber);
  async function handleSubmitVerifyCode() {
    const isVerified = await verifyPhoneCode(code);
    // The strict comparison matters: a plain false shows the wrong-code message, while an
    // undefined result shows no message and does not complete either.
    setWrong(isVerified === false);
    if (isVerified) onComplete?.();
  }

  return (
    <View style={styles.body}>
      <Text role="heading" style={styles.title}>
        {t('modal/contact/title')}
      </Text>
      <PhoneForm
        buttonText={t('authPhoneNum/request/initial')}
        phoneNumber={phoneNumber}
        onChangePhoneNumber={setPhoneNumber}
        verifyCode={code}
        onChangeVerifyCode={(text) => {
          setCode(text);
          // Any edit of the code removes the warning, which belonged to the code sent before.
          setWrong(false);
        }}
        remainTime={phoneCodeRemainTime}
        onClickRequest={handleRequestVerifyCode}
        onClickVerify={handleSubmitVerifyCode}
      />
      {isWrong && (
        <Announced role="alert">
          <Text style={styles.wrong}>{t('authPhoneNum/inCorrectCode')}</Text>
        </Announced>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(20), rowGap: unit2x(14) },
  wrong: { ...font.baseR26, color: color.primary_pink },
  title: { ...font.baseB28, lineHeight: unit2x(20), color: color.defaultFontColor },
});
