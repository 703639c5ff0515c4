/*
 * Lets a person choose to be answered by email, by SMS or both, and fill in the address or number
 * for each. The choices and contacts belong to the parent's draft and go back through change as
 * partial updates, while the code being typed stays here. Unticking a channel hides its form but
 * leaves what was typed in the draft. The phone hook requests and checks the code and tells
 * whether a number is verified.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/components/Form';
import { PhoneForm } from '@/entities/person/phone/PhoneForm';
import { useChangePhoneNumber } from '@/entities/person/phone/useChangePhoneNumber';
import { toastForPress } from '@/shared/toasts';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { removeSpace } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { Field } from '../parts';
import type { InquiryDraft } from './model';

const Channel = ({ label, isOn, onToggle }: { label: string; isOn: boolean; onToggle: () => void }) => (
  <Pressable role="checkbox" aria-checked={isOn} onPress={onToggle} style={styles.channel}>
    <CheckBox pink selected={isOn} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

interface AnswerChannelsProps {
  draft: InquiryDraft;
  change: (changes: Partial<InquiryDraft>) => void;
}

export function AnswerChannels({ draft: { byEmail, email, bySms, phone }, change }: AnswerChannelsProps) {
  const { phoneCodeRemainTime, requestPhoneCode, verifyPhoneCode, isVerifiedPhoneNumber } =
    useChangePhoneNumber();
  const [code, setCode] = useState('');
  // Asked anew for the number now in the field, so an edited number is judged by itself and not by
  // an earlier one's success.
  const isVerified = phone !== '' && isVerifiedPhoneNumber(phone);

  const verify = useSingleRunCallback(async () => {
    // Made before the wait, while the press is still being handled.
    const toast = toastForPress();
    // An explicit false is a wrong code; any other result, undefined among them, brings no message
    // from here.
    if ((await verifyPhoneCode(code)) === false) toast(t('authPhoneNum/inCorrectCode'));
  });

  // A code is requested for a number that is filled in and not yet verified; otherwise the press
  // on the request button does nothing.
  return (
    <View style={styles.channels}>
      <Channel
        label={t('oneToOneInquiry/byEmail')}
        isOn={byEmail}
        onToggle={() => change({ byEmail: !byEmail })}
      />
      {byEmail && (
        <Field
          value={email}
          onChangeText={(text) => change({ email: removeSpace(text) })}
          placeholder={t('email')}
          keyboardType="email-address"
          autoCapitalize="none"
        />
      )}
      <Channel label={t('oneToOneInquiry/bySms')} isOn={bySms} onToggle={() => change({ bySms: !bySms })} />
      {bySms && (
        <PhoneForm
          buttonText={t(isVerified ? 'payment/verifyPhone/done' : 'authPhoneNum/request/initial')}
          phoneNumber={phone}
          onChangePhoneNumber={(text) => change({ phone: text })}
          verifyCode={code}
          onChangeVerifyCode={setCode}
          remainTime={phoneCodeRemainTime}
          onClickRequest={() => void (phone && !isVerified && requestPhoneCode(phone))}
          onClickVerify={() => void verify()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  channels: { rowGap: unit2x(8) },
  channel: { ...layout.flexRow, columnGap: unit2x(8), paddingVertical: unit2x(6) },
  label: { ...font.baseR28, color: color.gray_800 },
});
