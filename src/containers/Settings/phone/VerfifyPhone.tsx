/*
 * Lets the user confirm a phone number with a code sent to it. The hook holds the numbers, the
 * countdown and the stage of the process, and supplies the handlers; this screen only derives from
 * them what to show and which button is active. First the phone field stands alone, then a sent
 * code brings up the second row with its timer, and a wrong or expired code raises the toast until
 * the number is stored.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View, type TextInput } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { InvalidToast, useInvalidToast } from '@/entities/person/editors/InvalidToast';
import { NumberTextInput } from '@/entities/person/phone/NumberTextInput';
import { convertSecToMinute } from '@/store/dates';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { bd, color, font, unit2x } from '@/theme';
import { form, FormButton } from '../parts/form';
import { CODE_LENGTH, stages, useVerification } from './useVerification';

export default function VerfifyPhone({ route }: ScreenProps<'VerifyPhone'>) {
  const nickname = useAppSelector(({ auth }) => auth.nickname ?? '');
  // The rest object gathers the handlers of the hook, so they read as on.requestVerifyNo and the
  // like below.
  const { phone, code, stage, remaining, isVerified, isStored, loading, ...on } = useVerification();
  const codeInput = useRef<TextInput>(null);

  // The look for changing a number needs both the route's request and a number verified before;
  // otherwise the screen greets by nickname and has no title.
  const isModifyLook = Boolean(route.params?.isModifyMode) && isVerified;
  // Stages are compared by size, so their values must rise in the order of the process. A refused
  // code is a later stage than a sent one, which keeps the code row on screen after a wrong entry.
  const isSent = stage >= stages.deActiveSubmit;
  const isRefused = stage >= stages.inCorrectCode;
  const isExpired = remaining === 0;
  // Once the number is stored, neither a countdown that reaches zero nor an earlier refusal counts
  // any more. If the code is both expired and refused, the toast speaks of the expiry, since that
  // is tested first.
  const isInvalid = !isStored && (isExpired || isRefused);
  const firstLabel = isModifyLook ? 'authPhoneNum/request/modify' : 'authPhoneNum/request/initial';
  // The ref is empty until a code has been sent, because the code field is not mounted before
  // that.
  useInvalidToast(isInvalid, codeInput);

  return (
    <Page title={isModifyLook ? t('authPhoneNum/header/title') : ''} showHeaderBottom={isModifyLook}>
      <View style={styles.body}>
        {!isModifyLook && (
          <Text role="heading" style={styles.title}>
            {t('codeInput/subNotice', nickname)}
          </Text>
        )}
        <View style={form.row}>
          <NumberTextInput
            autoFocus
            aria-label={t('telPlaceHolderShort')}
            placeholder={t('authPhoneNum/placeholder')}
            clearButtonMode="always"
            value={phone}
            onChangeText={on.onChangePhone}
          />
          <FormButton
            label={t(isSent ? 'authPhoneNum/reRequest' : firstLabel)}
            disabled={stage < stages.activeVerify || isStored}
            onPress={on.requestVerifyNo}
          />
        </View>
        {isSent && (
          <View style={form.row}>
            <View style={form.middle}>
              <NumberTextInput
                ref={codeInput}
                autoFocus
                aria-label={t('verifyCodePlaceHolder')}
                placeholder={t('authPhoneNum/placeholderNo')}
                maxLength={CODE_LENGTH}
                autoComplete="one-time-code"
                style={isRefused && bd.purple}
                value={code}
                onChangeText={on.onChangeCode}
              />
              <Text role="timer" style={[form.inside, styles.timer]}>
                {isExpired ? t('authPhoneNum/expired') : convertSecToMinute(remaining)}
              </Text>
            </View>
            <FormButton
              label={t('ok')}
              disabled={stage < stages.activeSubmit || isExpired || isStored}
              onPress={on.submitVerifyNo}
            />
          </View>
        )}
      </View>
      {isInvalid && (
        <InvalidToast errText={t(isExpired ? 'authPhoneNum/expiredTimer' : 'authPhoneNum/inCorrectCode')} />
      )}
      {loading && <LoadingWindow />}
    </Page>
  );
}

/**
 * The timer takes its place from form.inside, over the right end of the code field, and adds only
 * its font and colour here.
 */
const styles = StyleSheet.create({
  body: { flex: 1, paddingTop: unit2x(20), paddingHorizontal: unit2x(12), rowGap: unit2x(10) },
  title: { ...font.baseB32, lineHeight: unit2x(22), marginBottom: unit2x(10), color: color.defaultFontColor },
  timer: { ...font.numberR28, lineHeight: unit2x(20), color: color.gray_400 },
});
