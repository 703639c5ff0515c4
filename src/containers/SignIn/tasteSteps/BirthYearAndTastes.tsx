/*
 * Draws the steps of the question flow on one screen, with state and actions taken from
 * useTasteSteps. All five pages and their titles stay mounted; the step number decides which one
 * is in front, so a page keeps its own selection while another is shown. A page passes its choice
 * up through the callback from handleChangeInput, and the shared confirm button, the header and
 * the back key call the flow's actions. A new question needs a step number, a title, a page here
 * and a slot for its answer.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useBackHandler } from '@/components/Animation';
import { LoadingWindow } from '@/components/Loading';
import { outOfReach } from '@/platform/focus';
import { color, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { FAVORITE_COLOR, FAVORITE_PRODUCT, SKIN_CONCERN, SKIN_TYPE } from './model/options';
import {
  BIRTH_STEP,
  FAVORITE_COLOR_STEP,
  FAVORITE_PRODUCT_STEP,
  getButtonText,
  getProgress,
  SKIN_CONCERN_STEP,
  SKIN_TYPE_STEP,
} from './model/steps';
import { firstStep } from './model/useSignUpStep';
import { BirthYear } from './pages/BirthYear';
import { FavoriteProducts } from './pages/FavoriteProducts';
import { FavoriteColors, SkinConcerns } from './pages/OptionGrid';
import { SkinTypes } from './pages/SkinTypes';
import { ConfirmButton } from './parts/ConfirmButton';
import { OptionalStepsHeader } from './parts/OptionalStepsHeader';
import { OptionalStepsProgressBar } from './parts/OptionalStepsProgressBar';
import { SignUpLoading } from './parts/SignUpLoading';
import { TitleSection } from './parts/TitleSection';
import { useTasteSteps } from './useTasteSteps';

/** Five questions for new members about themselves and what they like. They may leave at any of them. */
export function BirthYearAndTastes() {
  const flow = useTasteSteps();
  // handleChangeInput is called with the name of an answer and gives the callback for it. Each
  // render makes new callbacks, which is harmless because useReport reacts to the value and the
  // focus, not to the callback.
  const { step, optionlist, buttonOffset, handleChangeInput } = flow;
  // Places a title or page by comparing its own step with the current one. At step 3, steps 1 and
  // 2 hide to the left, 3 is in front, and 4 and 5 get false for both flags.
  const place = (own: number) => ({ isFocused: step === own, shouldHideToLeft: own < step });
  const buttonPlace = useAnimatedStyle(() => ({ transform: [{ translateY: buttonOffset.get() }] }));

  // Returning true marks the press as handled, also at the birth step, where nothing else happens.
  useBackHandler(() => {
    if (step !== BIRTH_STEP) flow.goToPrevStep();
    return true;
  }, useIsFocused());

  return (
    <View style={styles.screen}>
      <OptionalStepsHeader
        rightComponentText={step === BIRTH_STEP ? 'codeInput/skip' : 'exit'}
        onClickRightComponent={flow.skipStep}
        showLeftComponent={step !== firstStep()}
        onClicLeftComponent={flow.goToPrevStep}
      />
      <OptionalStepsProgressBar step={getProgress(step)} />
      <View style={styles.titles}>
        {flow.viewElements.map(({ step: own, ...title }) => (
          <TitleSection key={own} {...place(own)} {...title} />
        ))}
      </View>
      <View style={styles.pages}>
        <BirthYear {...place(BIRTH_STEP)} onSelectYear={handleChangeInput('birthYear')} />
        <SkinTypes
          {...place(SKIN_TYPE_STEP)}
          skinTypeList={optionlist[SKIN_TYPE]}
          onSelectSkinTypes={handleChangeInput('skinTypes')}
        />
        <SkinConcerns
          {...place(SKIN_CONCERN_STEP)}
          skinConcernList={optionlist[SKIN_CONCERN]}
          onSelectSkinConcerns={handleChangeInput('skinConcerns')}
        />
        <FavoriteColors
          {...place(FAVORITE_COLOR_STEP)}
          favoriteColorList={optionlist[FAVORITE_COLOR]}
          onSelectFavoriteColors={handleChangeInput('colors')}
        />
        <FavoriteProducts
          {...place(FAVORITE_PRODUCT_STEP)}
          productList={optionlist[FAVORITE_PRODUCT]}
          onSelectProduct={handleChangeInput('products')}
        />
      </View>
      <Animated.View {...outOfReach(!flow.isButtonShown)} style={[styles.button, buttonPlace]}>
        <ConfirmButton buttonText={getButtonText(step)} onClick={flow.handleConfirmButton} />
      </Animated.View>
      {flow.isLoading && <LoadingWindow />}
      {flow.isFinishing && <SignUpLoading />}
    </View>
  );
}

/**
 * The fixed height of the titles keeps the pages below in place whichever title is in front.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  titles: { height: unit2x(130), marginTop: unit2x(46), marginBottom: unit2x(20) },
  pages: { flex: 1 },
  button: { paddingTop: unit2x(18), paddingBottom: getBottomSpaceForIPhoneX() },
});
