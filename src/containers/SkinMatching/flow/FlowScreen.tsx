import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useBackHandler } from '@/components/Animation';
import { LazyUnmounter } from '@/components/Tooltip/LazyUnmounter';
import { MakeupSdkReleaser } from '@/entities/makeupSdk/MakeupSdkReleaser';
import { useAfter } from '@/store/hooks/timing';
import stack from '@/store/navigation';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import { FaceAnalyze } from '../camera/FaceAnalyze';
import {
  Backdrop,
  Caption,
  CloseButton,
  ENTRY,
  ErrorPopup,
  fadeIn,
  once,
  Popup,
  riseFrom,
  StopPopup,
  transitionTime,
} from '../parts';
import { SelfQuestions } from '../questions/SelfQuestions';
import { SkinQuestions } from '../questions/SkinQuestions';
import { useSkinMatching } from './useSkinMatching';

const [rising, appearing] = [once(riseFrom(30), ENTRY, 1000), once(fadeIn, ENTRY, 800)];

function Loading({ after, onComplete }: { after: 'end2' | 'end3'; onComplete: () => void }) {
  useAfter(3500, onComplete);
  return (
    <Backdrop>
      <Animated.View style={rising}>
        <Animated.View style={appearing}>
          <Caption
            title={t(`skinMatching/loading/${after}/title`)}
            desc={t(`skinMatching/loading/${after}/desc`)}
          />
        </Animated.View>
      </Animated.View>
    </Backdrop>
  );
}

const fading = {
  transitionProperty: 'opacity',
  transitionDuration: transitionTime,
  transitionTimingFunction: 'ease-in-out',
} as const;

/** Fades out over the page that follows it. */
const Leaf = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <LazyUnmounter mounted={isShown} delay={transitionTime}>
    <Animated.View style={[StyleSheet.absoluteFill, fading, !isShown && styles.left]}>
      {children}
    </Animated.View>
  </LazyUnmounter>
);

export default function SkinMatching() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { step, questions, ...test } = useSkinMatching();
  const [asksToStop, setAsksToStop] = useState(false);
  const handleClickCloseButton = () => setAsksToStop(true);
  const leave = () => navigation.goBack();

  useBackHandler(() => {
    handleClickCloseButton();
    return true;
  }, isFocused);

  function popup() {
    if (test.hasFailed)
      return (
        <ErrorPopup onClose={step === 'camera' ? leave : () => stack.replace('SkinMatchingIntroduction')} />
      );
    if (asksToStop) return <StopPopup onContinue={() => setAsksToStop(false)} onStop={leave} />;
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

  return (
    <View style={styles.page}>
      <MakeupSdkReleaser />
      {step === 'saving' && <Loading after="end3" onComplete={test.submit} />}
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
          <Backdrop>
            <CloseButton onPress={handleClickCloseButton} />
          </Backdrop>
        )}
      </Leaf>
      <Leaf isShown={step === 'camera'}>
        <FaceAnalyze
          isHeld={asksToStop || test.hasFailed || !isFocused}
          onComplete={test.onAnalyzed}
          onClickClose={handleClickCloseButton}
        />
      </Leaf>
      {isFocused && popup()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.safeArea, overflow: 'hidden' },
  left: { opacity: 0, pointerEvents: 'none' },
});
