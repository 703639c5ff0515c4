/*
 * Leads a new member through three steps on one screen: nickname, friend's code and terms. `step`
 * decides which field accepts input, which title is shown and whether the footer button or the
 * modal for the terms appears. The nickname and code hooks own their texts, messages and requests,
 * while this component orders them: a step moves on after its request reports success. The fields
 * stay mounted throughout, and an animation moves between them when the nickname is done.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { AgreeModal } from '@/components/AgreeModal';
import { HeaderBar } from '@/components/Header';
import { LoadingWindow } from '@/components/Loading';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { c, font, line2x, unit2x } from '@/theme';
import { FormPage } from '../parts/FormPage';
import { BottomButton } from '../parts/WideButton';
import { useAnimation } from './useAnimation';
import { useNickname } from './useNickname';
import { useRecommendCode } from './useRecommendCode';
import { UserInfoInput } from './UserInfoInput';

/**
 * The steps run in this order, and the code below has no way back to an earlier one.
 */
type PageStep = 'nickname' | 'recommendCode' | 'agreement';

/** The steps that nobody can skip: a nickname, perhaps the code of a friend, and the terms. */
export function NicknameAndAgreement({ onConfirmAgreeModal }: { onConfirmAgreeModal: () => void }) {
  // `Number` turns a missing id into NaN and null into 0, so the modal receives a number type
  // either way.
  const userId = useAppSelector(({ auth }) => Number(auth.userId));
  const [step, setStep] = useState<PageStep>('nickname');
  // Needed besides `step`, which stays at 'agreement' after the modal closes: this flag is what
  // keeps the modal from being drawn again.
  const [isAgreed, setAgreed] = useState(false);
  const [isWriting, setWriting] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const nick = useNickname();
  const invite = useRecommendCode();
  const { slideDown, appear, startAnimation } = useAnimation();

  // Shows the loading window around a request and passes its result through. The flag is lowered
  // after the await, so `work` is expected to report failure as false or undefined and not by
  // rejecting. Callers treat both values as "stay on this step".
  const whileBusy = async (work: () => Promise<boolean | undefined>) => {
    setBusy(true);
    const isDone = await work();
    setBusy(false);
    return isDone;
  };

  // The step changes before the animation starts, so the title and the enabled field already
  // belong to the code when the blocks move.
  async function completeNicknameSetting() {
    if (!(await whileBusy(nick.registerNickname))) return;
    setStep('recommendCode');
    startAnimation();
  }

  // Runs after the user confirms the alert. The event is logged once the code has been registered,
  // so refused codes are not counted.
  async function completeRecommendCodeSetting() {
    if (!(await whileBusy(invite.registerRecommendCode))) return;
    logEvent('Invite_referral_success', { referral_id: invite.recommendCode, type: 'code' });
    setStep('agreement');
  }

  // A code is shown back to the user before it is sent; the request starts from the callback given
  // last.
  const showConfirmAlertForRecommendCode = () =>
    selectionAlert(
      t('codeInput/ConfirmTitle', { code: invite.recommendCode }),
      t('codeInput/ConfirmNote'),
      t('cancel'),
      t('ok'),
      () => void completeRecommendCodeSetting(),
    );

  // Looks at both messages whatever the step is, so an error on the code also blocks the button.
  const isValidButton = !nick.nicknameErrorMessage && !invite.recommendCodeErrorMessage;
  // With an empty code, the second step goes straight to the terms, without an alert or a request.
  // With a code such as 1234, the alert comes first and the step changes after registration.
  const next = useDebouncedPress(() => {
    if (!isValidButton) return;
    if (step === 'nickname') void completeNicknameSetting();
    else if (invite.recommendCode) showConfirmAlertForRecommendCode();
    else setStep('agreement');
  });
  // Offered while the code has an error. Emptying the field before moving on keeps the refused
  // code from staying in the form.
  const skipCode = () => {
    invite.changeRecommendCode('');
    setStep('agreement');
  };

  const isNaming = step === 'nickname';
  // A code that cannot be edited gets the invited wording, and its field is disabled in the step
  // as well.
  const codeTexts = invite.isEditableCode
    ? { title: 'signup/recommendCode/title', notice: 'signup/recommendCode/noCode' }
    : { title: 'signup/recommendCode/invitedTitle', notice: 'signup/recommendCode/invitedNotiText' };

  return (
    <>
      <FormPage
        header={<HeaderBar />}
        footer={
          step !== 'agreement' && <BottomButton text={t('next')} ready={isValidButton} onPress={next} />
        }
      >
        <Text role="heading" style={styles.title}>
          {t(isNaming ? 'signup/nickname/title' : codeTexts.title)}
        </Text>
        <View style={styles.fields}>
          <Animated.View aria-hidden={isNaming} style={[styles.block, appear]}>
            <UserInfoInput
              inputValue={invite.recommendCode}
              subTitle={t('contactLink/recommCode')}
              placeholder={step === 'recommendCode' ? t('recommendCode') : ''}
              noticeText={t(codeTexts.notice)}
              errorMessage={invite.recommendCodeErrorMessage || invite.failure}
              onChangeText={invite.changeRecommendCode}
              keyboardType="number-pad"
              disabled={step !== 'recommendCode' || !invite.isEditableCode}
            />
            {step === 'recommendCode' && invite.recommendCodeErrorMessage !== '' && (
              <Pressable role="button" onPress={skipCode} style={styles.skip}>
                <Text style={styles.skipText}>{t('signup/recommendCode/clear')}</Text>
              </Pressable>
            )}
          </Animated.View>
          <Animated.View style={[styles.block, slideDown]}>
            <UserInfoInput
              inputValue={nick.nickname}
              subTitle={t('profileNick')}
              placeholder={t('nickPlaceHold')}
              noticeText={t('nickNotice')}
              errorMessage={nick.nicknameErrorMessage || nick.failure}
              onChangeText={nick.changeNickname}
              onDeleteText={nick.resetNickname}
              onFocus={() => setWriting(true)}
              onEndEditing={() => setWriting(false)}
              showDeleteButton={isWriting}
              disabled={!isNaming}
              hideNotiText={!isNaming}
            />
            <Animated.Text aria-hidden={isNaming} style={[styles.selected, appear]}>
              {t('selectedNickname')}
            </Animated.Text>
          </Animated.View>
        </View>
      </FormPage>
      {isBusy && <LoadingWindow />}
      {step === 'agreement' && !isAgreed && (
        <AgreeModal
          userId={userId}
          showTitle={false}
          onClose={() => {
            // Hides the modal before telling the parent, so it is gone even if the parent keeps
            // this screen mounted.
            setAgreed(true);
            onConfirmAgreeModal();
          }}
        />
      )}
    </>
  );
}

/**
 * Both blocks are placed at the top of `fields` and overlap until the animated styles part them;
 * 240 leaves room for two blocks of 120. The nickname block is drawn last and so lies on top, and
 * 'box-none' lets touches outside its children reach the code field beneath.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB44, ...line2x(32), ...c.gray_900, marginTop: unit2x(20) },
  fields: { height: unit2x(240), marginTop: unit2x(32) },
  block: { position: 'absolute', top: 0, left: 0, right: 0, height: unit2x(120), pointerEvents: 'box-none' },
  selected: {
    ...font.baseR26,
    ...line2x(18),
    ...c.gray_400,
    position: 'absolute',
    top: unit2x(82),
    pointerEvents: 'none',
  },
  skip: { position: 'absolute', top: unit2x(82), right: 0 },
  skipText: { ...font.baseR26, ...line2x(18), ...c.gray_700, textDecorationLine: 'underline' },
});
