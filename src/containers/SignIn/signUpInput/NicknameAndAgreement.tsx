/*
 * Shows the required steps on one page, with the step from `useRequiredSteps` choosing the title,
 * the editable field and the footer. Both inputs stay mounted throughout, and animated styles move
 * the nickname down and fade the code in. In the last step the footer goes and the terms open in a
 * modal; closing it hands over to the caller's callback.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { AgreeModal } from '@/components/AgreeModal';
import { HeaderBar } from '@/components/Header';
import { LoadingWindow } from '@/components/Loading';
import { outOfReach } from '@/platform/focus';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { BottomButton } from '../parts/ConfirmButton';
import { FormPage } from '../parts/FormPage';
import { OtherAccount } from '../parts/OtherAccount';
import { useRequiredSteps } from './useRequiredSteps';
import { UserInfoInput } from './UserInfoInput';

/** The steps that nobody can skip: a nickname, perhaps the code of a friend, and the terms. */
export function NicknameAndAgreement({ onConfirmAgreeModal }: { onConfirmAgreeModal: () => void }) {
  // Ties the modal to the focused screen: with another screen on top it is hidden, and on return
  // it shows again as long as the terms aren't agreed to.
  const isFocused = useIsFocused();
  // The modal gets whatever the conversion yields: "42" becomes 42, a missing id becomes NaN.
  const userId = useAppSelector(({ auth }) => Number(auth.userId));
  const { step, isBusy, nick, invite, motion, isValidButton, next, skipCode } = useRequiredSteps();
  // Follows the focus of the nickname field, so that its delete button shows just during writing.
  const [isWriting, setWriting] = useState(false);
  // The step stays at "agreement" after the modal closes, so this flag is what takes the modal
  // away.
  const [isAgreed, setAgreed] = useState(false);

  // In the "agreement" step this and `isCoding` are both false: both inputs are disabled, and the
  // title stays that of the code.
  const isNaming = step === 'nickname';
  const isCoding = step === 'recommendCode';
  // A code brought by a link starts out locked, with texts about the invitation. Once the server
  // refuses it, `isEditableCode` turns true, and the title, the notice and the input switch
  // together to those for a code written by hand.
  const codeTitle = invite.isEditableCode ? 'title' : 'invitedTitle';
  const codeNotice = invite.isEditableCode ? 'noCode' : 'invitedNotiText';

  return (
    <>
      <FormPage
        header={<HeaderBar />}
        footer={
          step !== 'agreement' && (
            <>
              {isNaming && <OtherAccount />}
              <BottomButton text={t('next')} ready={isValidButton} onPress={next} />
            </>
          )
        }
      >
        <Text role="heading" style={styles.title}>
          {isNaming ? t('signup/nickname/title') : t(`signup/recommendCode/${codeTitle}`)}
        </Text>
        <View style={styles.fields}>
          <Animated.View {...outOfReach(isNaming)} style={[styles.block, motion.recommendCodeOpacity]}>
            <UserInfoInput
              inputValue={invite.recommendCode}
              subTitle={t('contactLink/recommCode')}
              placeholder={isCoding ? t('recommendCode') : ''}
              noticeText={t(`signup/recommendCode/${codeNotice}`)}
              errorMessage={invite.recommendCodeErrorMessage || invite.failure}
              onChangeText={invite.changeRecommendCode}
              keyboardType="number-pad"
              disabled={!isCoding || !invite.isEditableCode}
            />
            {isCoding && invite.isRefused && (
              <Pressable role="button" onPress={skipCode} style={[styles.below, styles.skip]}>
                <Text style={styles.skipText}>{t('signup/recommendCode/clear')}</Text>
              </Pressable>
            )}
          </Animated.View>
          <Animated.View style={[styles.block, motion.nicknameTranslateY]}>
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
            <Animated.Text
              aria-hidden={isNaming}
              style={[styles.below, styles.selected, motion.recommendCodeOpacity]}
            >
              {t('selectedNickname')}
            </Animated.Text>
          </Animated.View>
        </View>
      </FormPage>
      {isBusy && <LoadingWindow />}
      {step === 'agreement' && !isAgreed && (
        <AgreeModal
          userId={userId}
          isShown={isFocused}
          showTitle={false}
          onClose={() => {
            setAgreed(true);
            onConfirmAgreeModal();
          }}
        />
      )}
    </>
  );
}

/**
 * Both blocks start at the top of `fields` and are 120 high, the distance that `useAnimation`
 * slides the nickname. Afterwards the code fills 0 to 120 and the nickname 120 to 240, so these
 * heights and that distance must change together. The nickname block is drawn last and lies on top
 * at first; "box-none" keeps the block itself from catching touches, though its children still
 * can. `below` puts the skip button and the "selected" text at 82, and that text appears where the
 * nickname's notice is hidden.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB44, lineHeight: unit2x(32), color: color.gray_900, marginTop: unit2x(20) },
  fields: { height: unit2x(240), marginTop: unit2x(32) },
  block: { position: 'absolute', top: 0, left: 0, right: 0, height: unit2x(120), pointerEvents: 'box-none' },
  below: { position: 'absolute', top: unit2x(82) },
  selected: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_400, pointerEvents: 'none' },
  skip: { right: 0 },
  skipText: {
    ...font.baseR26,
    lineHeight: unit2x(18),
    color: color.gray_700,
    textDecorationLine: 'underline',
  },
});
