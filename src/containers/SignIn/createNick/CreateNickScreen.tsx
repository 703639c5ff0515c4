/*
 * Puts a nickname field, the consents and the submit button on one page, all fed by useCreateNick.
 * A loading window covers a fixed head start, during which the hook already asks for a suggestion.
 * After that, typing and toggling go to the hook, its message comes back under the field, and the
 * button starts updateProfile.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useGuardedBack } from '@/components/Animation';
import { HeaderBar } from '@/components/Header';
import { Announced } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { useAfter } from '@/store/hooks/timing';
import { limitNicknameLength, t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { BottomButton } from '../parts/ConfirmButton';
import { Field } from '../parts/Field';
import { FormPage } from '../parts/FormPage';
import { OtherAccount } from '../parts/OtherAccount';
import { Agreement } from './Agreement';
import { useCreateNick } from './useCreateNick';

/** Time for the suggested nickname to arrive, in milliseconds. */
const HEAD_START = 1000;

/** A nickname and the terms on one page. */
export default function CreateNick({ route }: ScreenProps<'CreateNick'>) {
  // Has to stay above the early return: the request for a suggestion starts during the wait, and
  // React needs the same hooks in the same order on each render. A missing account type becomes an
  // empty string.
  const form = useCreateNick(route.params?.accountType ?? '');
  const [isReady, setReady] = useState(false);

  useGuardedBack();
  // The wait does not depend on the answer. A suggestion that comes later still fills the field,
  // as long as it is empty.
  useAfter(HEAD_START, () => setReady(true));
  if (!isReady) return <LoadingWindow />;

  // The loading window is added next to FormPage instead of replacing it, so the form stays
  // mounted while the request runs. Agreement receives the whole form and picks out the consents
  // and their two functions.
  return (
    <>
      <FormPage
        header={<HeaderBar />}
        footer={
          <>
            <OtherAccount />
            <BottomButton
              text={t('btnAgreementTitle')}
              ready={form.isReady}
              onPress={() => void form.updateProfile()}
            />
          </>
        }
      >
        <View style={styles.heading}>
          <Text role="heading" style={styles.title}>
            {t('profileNick')}
          </Text>
          <Text style={styles.notice}>{t('nickNotice')}</Text>
        </View>
        <Field
          value={form.nickname}
          onChangeText={form.changeNickname}
          placeholder={t('nickPlaceHold')}
          aria-label={t('profileNick')}
          maxLength={limitNicknameLength()}
          autoCapitalize="none"
          invalid={form.message !== ''}
        />
        <Announced role="alert">
          <Text style={styles.message}>{form.message}</Text>
        </Announced>
        <Agreement {...form} />
      </FormPage>
      {form.loading && <LoadingWindow />}
    </>
  );
}

/**
 * Baseline alignment sets the title and the notice on one line of text although their fonts
 * differ.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginTop: unit2x(8),
    marginBottom: unit2x(16),
  },
  title: { ...font.baseB40, lineHeight: unit2x(28), color: color.gray_900 },
  notice: { ...font.baseR26, color: color.gray_400 },
  message: {
    ...font.baseR26,
    lineHeight: unit2x(18),
    color: color.purple,
    // The terms stay where they are when a message comes.
    minHeight: unit2x(18),
    marginTop: unit2x(8),
    marginBottom: unit2x(24),
  },
});
