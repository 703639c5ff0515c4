/*
 * Draws the skin test that useSkinMatching steps through and lays at most one popup over it. The
 * hook names the current step, and each page hands its result to one of the hook's callbacks,
 * which moves the test on. An open question about leaving, a failure or a lost focus holds the
 * camera page meanwhile.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MakeupSdkReleaser } from '@/entities/makeupSdk/MakeupSdkReleaser';
import { useLeaveGuard, useOwnQuestion } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { layout } from '@/theme';
import { FaceAnalyze, type FaceAnalyzeHandle } from '../camera/FaceAnalyze';
import { Popup, RetryPopup, StopPopup } from '../parts';
import { SelfQuestions } from '../questions/SelfQuestions';
import { SkinQuestions } from '../questions/SkinQuestions';
import { Leaf, Loading, LoadingQuestions } from './pages';
import { useSkinMatching, type Step } from './useSkinMatching';

export default function SkinMatching() {
  const navigation = useNavigation();
  const screen = useScreen();
  const isFocused = useIsFocused();
  const { step, questions, ...test } = useSkinMatching();
  // While the question about leaving is open, answer is the function that settles it: false goes
  // on with the test, true stops it.
  const [answer, askToStop] = useOwnQuestion();
  useLeaveGuard(true, { ask: askToStop });
  // Only 'camera' is ever stored here. It keeps the retry popup away while the camera page closes.
  const [leftAt, setLeftAt] = useState<Step>();
  const cameraPage = useRef<FaceAnalyzeHandle>(null);
  const handleClickCloseButton = () => navigation.goBack();

  // Past the camera step the screen is replaced at once. During it, the camera page is asked
  // through its ref to close itself.
  function gotoIntroduction() {
    if (step !== 'camera') return screen.replace('SkinMatchingIntroduction');
    setLeftAt(step);
    return cameraPage.current?.closePage();
  }

  // The order is the priority: the question about leaving hides a failure, and a failure hides the
  // offer to skip.
  function popup() {
    if (answer) return <StopPopup onContinue={() => answer(false)} onStop={() => answer(true)} />;
    // An analysis that was running keeps the camera from closing: the error then comes back on the next page.
    if (test.hasFailed && leftAt !== step)
      return <RetryPopup onRetry={test.retry} onStop={gotoIntroduction} />;
    return (
      test.offersSkip && (
        <Popup
          mainTitle="skinMatching/skip/title"
          colorButtonText="skinMatching/skip/answer"
          bottomButtonText="skinMatching/skip/gotoResult"
          onClickColorButton={() => test.answerSkip('declined')}
          onClickTextButton={() => test.answerSkip('taken')}
        />
      )
    );
  }

  // Later children are drawn above earlier ones, so the pages stand in reverse order: when
  // 'camera' gives way to 'self', the camera fades out above the questions.
  return (
    <View style={styles.page}>
      <MakeupSdkReleaser />
      {step === 'saving' && <Loading after="end3" onComplete={test.gotoResultPage} />}
      {step === 'skin' && questions && (
        <SkinQuestions
          questions={questions.skinQuestions}
          birthYear={test.birthYear}
          onComplete={test.onSkinAnswers}
          onClickClose={handleClickCloseButton}
        />
      )}
      <Leaf isShown={step === 'pause'}>
        <Loading after="end2" onComplete={test.onPaused} />
      </Leaf>
      <Leaf isShown={step === 'self'}>
        {questions ? (
          <SelfQuestions
            questions={questions.selfQuestions}
            onComplete={test.onSelfAnswers}
            onClickClose={handleClickCloseButton}
          />
        ) : (
          <LoadingQuestions onClickClose={handleClickCloseButton} />
        )}
      </Leaf>
      <Leaf isShown={step === 'camera'}>
        <FaceAnalyze
          ref={cameraPage}
          isHeld={answer !== undefined || test.hasFailed || !isFocused}
          onComplete={test.onAnalyzed}
        />
      </Leaf>
      {isFocused && popup()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.safeArea, overflow: 'hidden' },
});
