/*
 * Confirms the orderer's phone number with a code sent to it. The usePhoneCheck hook holds the
 * state and the steps, and PhoneRows draws what the hook returns, so the caller can keep the state
 * alive while the rows are unmounted. The steps run in order: type a number, request a code, which
 * reveals the code row with its timer, then verify the code. The number itself lives with the
 * caller and goes up through onChangeOrderer.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BasicInput } from '@/components/Form';
import { BarButton } from '@/components/Form/BarButton';
import { Announced } from '@/components/Layout';
import { formatRemainTime, useChangePhoneNumber } from '@/entities/person/phone/useChangePhoneNumber';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { withoutPastedCode } from '@/store/utils/text';
import { bd, c, color, font, layout, unit2x } from '@/theme';
import type { Orderer, SwitchSpinner } from '../model/types';
import { whileSpinning } from '../model/whileSpinning';
import { useMissingField } from './missing';
import { section } from './styles';

export interface OrdererProps {
  orderer: Orderer;
  onChangeOrderer: (part: Partial<Orderer>) => void;
  onLoading: SwitchSpinner;
}

/**
 * A missing contact is read as an empty string, so the checks below need to handle just one form
 * of "no number".
 */
export function usePhoneCheck({
  orderer: { ordererContact: number = '' },
  onChangeOrderer,
  onLoading,
}: OrdererProps) {
  const { phoneCodeRemainTime, requestPhoneCode, verifyPhoneCode, isVerifiedPhoneNumber } =
    useChangePhoneNumber();
  // Tells that a code was requested for the number now in the field. Without it, the timer of an
  // earlier request would keep the code row visible after the number was edited.
  const [isRequested, setRequested] = useState(false);
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);

  // Asked again on each render with the current number, so the answer belongs to what is in the
  // field and not to a number typed earlier. An empty number never counts as verified.
  const isVerified = number !== '' && isVerifiedPhoneNumber(number);

  // Typing takes the error away, as it was about the code before the change.
  const changeCode = (text: string) => {
    setCode(text);
    setWrong(false);
  };
  // A remainTime of 0 hides the code row in PhoneRows, whether nothing was requested, the number
  // is verified or the time has run out.
  return {
    number,
    code,
    isWrong,
    changeCode,
    isVerified,
    // The field goes with the good news: a moment later it would move what a finger is about to press.
    remainTime: isRequested && !isVerified ? phoneCodeRemainTime : 0,
    // Any edit hides the code row until a new code is requested. The former number goes along, so
    // that withoutPastedCode can compare it with the new text.
    changeNumber: (text: string) => {
      setRequested(false);
      onChangeOrderer({ ordererContact: withoutPastedCode(text, number) });
    },
    request: async () => {
      // Stops before the spinner and the request, as there is nowhere to send a code.
      if (!number) {
        alertWithOK(t('payment/verifyPhone/noNumber'));
        return;
      }
      // The code row appears only when the request gives a truthy result. The code is emptied in
      // either case, which also clears the error, so an old code is not left standing for the new
      // request.
      if (await whileSpinning(onLoading, () => requestPhoneCode(number))) setRequested(true);
      changeCode('');
    },
    // Only an exact false marks the code as wrong; a result such as undefined leaves the error
    // off. Success sets nothing here, since it shows through isVerifiedPhoneNumber on a later
    // render.
    verify: async () => setWrong((await whileSpinning(onLoading, () => verifyPhoneCode(code))) === false),
  };
}

export function PhoneRows(phone: ReturnType<typeof usePhoneCheck>) {
  // The field counts as missing until the number is verified, so a filled but unconfirmed number
  // is still reported.
  const numberInput = useMissingField('ordererContact', !phone.isVerified);
  return (
    <View style={section.close}>
      <View style={section.row}>
        <View style={layout.flex}>
          <BasicInput
            aria-label={t('telPlaceHolderShort')}
            placeholder={t('oneToOneInquiry/phone/placeholder')}
            keyboardType="numeric"
            value={phone.number}
            onChange={phone.changeNumber}
            {...numberInput}
          />
        </View>
        <View style={styles.button}>
          <BarButton
            look="pinkOutline"
            label={t(phone.isVerified ? 'payment/verifyPhone/done' : 'authPhoneNum/request/initial')}
            disabled={phone.isVerified}
            onPress={() => void phone.request()}
          />
        </View>
      </View>
      {phone.remainTime > 0 && (
        <>
          <View style={section.row}>
            <View style={styles.code}>
              <BasicInput
                aria-label={t('verifyCodePlaceHolder')}
                placeholder={t('verifyCodePlaceHolder')}
                value={phone.code}
                onChange={phone.changeCode}
                customStyle={phone.isWrong && bd.primary_pink}
              />
              <Text role="timer" style={styles.time}>
                {formatRemainTime(phone.remainTime)}
              </Text>
            </View>
            <View style={styles.button}>
              <BarButton look="pinkOutline" label={t('confirmed')} onPress={() => void phone.verify()} />
            </View>
          </View>
          {phone.isWrong && (
            <Announced role="alert">
              <Text style={[section.hint, c.primary_pink]}>{t('authPhoneNum/inCorrectCode')}</Text>
            </Announced>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', width: unit2x(92) },
  code: { flex: 1, justifyContent: 'center' },
  time: { ...font.baseR28, position: 'absolute', right: unit2x(12), color: color.primary_pink },
});
