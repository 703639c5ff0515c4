import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Dropdown, SectionHeading } from '@/components/CommerceSection';
import { BasicInput, BasicInputWithLabel } from '@/components/Form';
import { BarButton } from '@/components/Form/BarButton';
import { formatRemainTime, useChangePhoneNumber } from '@/entities/person/phone/useChangePhoneNumber';
import { t } from '@/store/texts';
import { alertWithOK, oneButtonAlert } from '@/store/utils/alerts';
import { isValidEmail } from '@/store/validators';
import { bd, c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { labelled } from '../../fields';
import { isValidOrdererName, MAX_NAME_LENGTH } from '../model/orderer';
import type { OrderSheetController } from '../model/OrderSheetController';
import type { Orderer } from '../model/types';
import { section } from './styles';

interface OrdererProps {
  orderer: Orderer;
  onChangeOrderer: (part: Partial<Orderer>) => void;
  busy: OrderSheetController['busy'];
}

export function OrderSheetOrdererUI(props: OrdererProps) {
  const {
    orderer: { ordererName, ordererContact, ordererEmail },
    onChangeOrderer,
  } = props;
  const [isIncomplete] = useState(!ordererName || !ordererContact || !ordererEmail);
  // Up here, so that a code outlives the folding of the card.
  const phone = usePhoneCheck(props);
  const isAlertUp = useRef(false);

  function checkName() {
    if (isValidOrdererName(ordererName)) return;
    onChangeOrderer({ ordererName: '' });
    if (!isAlertUp.current) oneButtonAlert(t('nick/error'), '', t('ok'), () => (isAlertUp.current = false));
    isAlertUp.current = true;
  }

  return (
    <Dropdown
      open={isIncomplete}
      header={({ isOpened }) => (
        <View style={section.row}>
          <SectionHeading heading={t('payment/orderer/title')} />
          <Text numberOfLines={1} style={styles.summary}>
            {isOpened ? '' : ordererName}
          </Text>
          <Image source={isOpened ? images.ic_24_shrink : images.ic_24_expand_more} style={styles.arrow} />
        </View>
      )}
      body={() => (
        <View style={[section.rows, styles.body]}>
          <BasicInputWithLabel
            {...labelled('payment/orderer/receiver')}
            value={ordererName}
            onChange={(text) => text.length <= MAX_NAME_LENGTH && onChangeOrderer({ ordererName: text })}
            onEndEditing={checkName}
          />
          <PhoneRows {...phone} />
          <View style={section.close}>
            <BasicInputWithLabel
              label={t('payment/orderer/email')}
              keyboardType="email-address"
              value={ordererEmail}
              onChange={(text) => onChangeOrderer({ ordererEmail: text })}
              onEndEditing={() => ordererEmail && !isValidEmail(ordererEmail) && alertWithOK(t('errorEmail'))}
            />
            <Text style={section.hint}>{t('payment/orderer/emailGuide')}</Text>
          </View>
        </View>
      )}
    />
  );
}

function usePhoneCheck({ orderer: { ordererContact: number = '' }, onChangeOrderer, busy }: OrdererProps) {
  const { phoneCodeRemainTime, requestPhoneCode, verifyPhoneCode, isVerifiedPhoneNumber } =
    useChangePhoneNumber();
  const [isRequested, setRequested] = useState(false);
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);

  const changeCode = (text: string) => {
    setCode(text);
    setWrong(false);
  };
  return {
    number,
    code,
    isWrong,
    changeCode,
    isVerified: number !== '' && isVerifiedPhoneNumber(number),
    remainTime: isRequested ? phoneCodeRemainTime : 0,
    changeNumber: (ordererContact: string) => {
      setRequested(false);
      onChangeOrderer({ ordererContact });
    },
    request: async () => {
      if (!number) {
        alertWithOK(t('payment/verifyPhone/noNumber'));
        return;
      }
      if (await busy(() => requestPhoneCode(number))) setRequested(true);
      changeCode('');
    },
    verify: async () => setWrong(!(await busy(() => verifyPhoneCode(code)))),
  };
}

const PhoneRows = (phone: ReturnType<typeof usePhoneCheck>) => (
  <View style={section.close}>
    <View style={section.row}>
      <View style={layout.flex}>
        <BasicInput
          aria-label={t('telPlaceHolderShort')}
          placeholder={t('oneToOneInquiry/phone/placeholder')}
          keyboardType="numeric"
          value={phone.number}
          onChange={phone.changeNumber}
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
          <Text role="alert" style={[section.hint, c.primary_pink]}>
            {t('authPhoneNum/inCorrectCode')}
          </Text>
        )}
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  summary: { ...font.baseR28, flex: 1, textAlign: 'right', color: color.gray_400 },
  arrow: { width: unit2x(24), height: unit2x(24) },
  body: { paddingTop: unit2x(16) },
  button: { flexDirection: 'row', width: unit2x(92) },
  code: { flex: 1, justifyContent: 'center' },
  time: { ...font.baseR28, position: 'absolute', right: unit2x(12), color: color.primary_pink },
});
