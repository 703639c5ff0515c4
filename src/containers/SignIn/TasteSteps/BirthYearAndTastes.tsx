/*
 * Shows the optional sign-up questions on one screen, with the titles and pages of the steps
 * mounted side by side and told by the current step whether they are in front. useTasteSteps owns
 * the step, the answers and the busy states. Each page reports its answer through choose, which
 * also settles whether the confirm button is shown, and confirm then moves the step on.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useBackHandler } from '@/components/Animation';
import { LoadingWindow } from '@/components/Loading';
import { t } from '@/store/texts';
import { color, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { ConfirmButton } from './parts/ConfirmButton';
import { firstStep } from './model/useSignUpStep';
import {
  BIRTH_STEP,
  FAVORITE_COLOR_STEP,
  FAVORITE_PRODUCT_STEP,
  SKIN_CONCERN_STEP,
  SKIN_TYPE_STEP,
} from './model/steps';
import { BirthYear } from './pages/BirthYear';
import { FavoriteProducts } from './pages/FavoriteProducts';
import { FavoriteColors, SkinConcerns } from './pages/OptionGrid';
import { SkinTypes } from './pages/SkinTypes';
import { useAnimationButton } from './parts/motion';
import { OptionalStepsHeader } from './parts/OptionalStepsHeader';
import { OptionalStepsProgressBar } from './parts/OptionalStepsProgressBar';
import { SignUpLoading } from './parts/SignUpLoading';
import { TitleSection } from './parts/TitleSection';
import { useTasteSteps } from './useTasteSteps';

/**
 * Two products report false to choose and hide the confirm button; three report true and bring it
 * back.
 */
const FEWEST_PRODUCTS = 3;

/** Five questions for new members about themselves and what they like. They may leave at any of them. */
export function BirthYearAndTastes() {
  const flow = useTasteSteps();
  const { step } = flow;
  // At step 3, a page numbered 2 gets isFocused false and shouldHideToLeft true, while a page
  // numbered 4 gets false for both. This needs step numbers that rise in the order of the pages.
  const place = (own: number) => ({ isFocused: step === own, shouldHideToLeft: own < step });
  // The button stays mounted when it is not shown, so hiding it takes this style and aria-hidden,
  // and confirm has to check isButtonShown itself.
  const buttonPlace = useAnimationButton(flow.isButtonShown);

  // Returning true marks the press as handled, so on the birth question going back does nothing
  // instead of leaving the screen.
  useBackHandler(() => {
    if (step !== BIRTH_STEP) flow.goToPrevStep();
    return true;
  }, useIsFocused());

  // The year page passes true to choose even while its wheel turns and the year is undefined: the
  // button stays in view, and confirm refuses to go on without a year. The list pages count an
  // empty list as not enough.
  return (
    <View style={styles.screen}>
      <OptionalStepsHeader
        rightComponentText={step === BIRTH_STEP ? 'codeInput/skip' : 'exit'}
        onClickRightComponent={flow.skipStep}
        showLeftComponent={step !== firstStep()}
        onClickLeftComponent={flow.goToPrevStep}
      />
      <OptionalStepsProgressBar step={step - 1} />
      <View style={styles.titles}>
        {flow.viewElements.map(({ step: own, ...title }) => (
          <TitleSection key={own} {...place(own)} {...title} />
        ))}
      </View>
      <View style={styles.pages}>
        <BirthYear {...place(BIRTH_STEP)} onSelectYear={(birthYear) => flow.choose({ birthYear }, true)} />
        <SkinTypes
          {...place(SKIN_TYPE_STEP)}
          skinTypeList={flow.skinTypes}
          onSelectSkinTypes={(skinTypes) => flow.choose({ skinTypes }, skinTypes.length > 0)}
        />
        <SkinConcerns
          {...place(SKIN_CONCERN_STEP)}
          items={flow.skinConcerns}
          onSelect={(skinConcerns) => flow.choose({ skinConcerns }, skinConcerns.length > 0)}
        />
        <FavoriteColors
          {...place(FAVORITE_COLOR_STEP)}
          items={flow.colors}
          onSelect={(colors) => flow.choose({ colors }, colors.length > 0)}
        />
        <FavoriteProducts
          {...place(FAVORITE_PRODUCT_STEP)}
          productList={flow.products}
          onSelectProduct={(products) => flow.choose({ products }, products.length >= FEWEST_PRODUCTS)}
        />
      </View>
      <Animated.View aria-hidden={!flow.isButtonShown} style={[styles.button, buttonPlace]}>
        <ConfirmButton
          buttonText={t(step <= SKIN_TYPE_STEP ? 'signup/finishSelect' : 'selectDone')}
          onClick={flow.confirm}
        />
      </Animated.View>
      {flow.isLoading && <LoadingWindow />}
      {flow.isFinishing && <SignUpLoading />}
    </View>
  );
}

/**
 * The titles have a fixed height, so the pages below start at the same place whatever title is in
 * front.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  titles: { height: unit2x(130), marginTop: unit2x(46), marginBottom: unit2x(20) },
  pages: { flex: 1 },
  button: { paddingTop: unit2x(18), paddingBottom: getBottomSpaceForIPhoneX() },
});
