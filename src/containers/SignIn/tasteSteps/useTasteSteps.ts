/*
 * Steers the taste questions: which step may follow, when the answers go out and when the confirm
 * button is in sight. A move asks the scene machine first and changes the step only if it agrees,
 * so the two advance together. A choice on a page is stored and also decides whether the button
 * shows. The last step reports the answers, waits and goes home.
 */
import { useState } from 'react';
import { completeAuthentication } from '@/store/actions';
import { useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { SceneFsm } from './model/SceneFsm';
import { BIRTH_STEP, FAVORITE_COLOR_STEP, FAVORITE_PRODUCT_STEP } from './model/steps';
import { useSignUpStep, type Inputs } from './model/useSignUpStep';
import { BELOW, useAnimationButton } from './parts/motion';

const FEWEST_PRODUCTS = 3;

/** Milliseconds that people see the products, and at the end their result, being looked for. */
const SUGGESTING = 1000;
const FINISHING = 4000;

/** The answers go out once, however often somebody presses. */
let isFinished = false;

export function useTasteSteps() {
  const {
    step,
    changeInput,
    getCurrentInput,
    increaseStep,
    decreaseStep,
    loadProductList,
    onLastStep,
    ...shown
  } = useSignUpStep();
  const screen = useScreen();
  const [scenes] = useState(() => new SceneFsm());
  const [isLoading, setLoading] = useState(false);
  const [isFinishing, setFinishing] = useState(false);
  const [isButtonShown, setButtonShown] = useState(true);

  // The two offsets move apart from each other: the birth step follows the calm rise on mounting,
  // the other steps the value that each choice springs to.
  const { toggleShowAndHideButton, initialShowUpButton, ...offsets } = useAnimationButton();
  useOnMount(initialShowUpButton);

  function goToHome() {
    dispatchStore(completeAuthentication());
    // Who is in already came from another screen.
    screen.goBack();
  }

  const askGoToHome = () =>
    selectionAlert(
      t('signup/skip/alert/title'),
      t('signup/skip/alert/message'),
      t('signup/skip/alert/continue'),
      t('signup/skip/alert/end'),
      goToHome,
    );

  function goToNextStep() {
    if (!scenes.isCompleted()) increaseStep();
  }

  // The input is checked before the machine is asked; the other way round, the machine would move
  // on while the step stayed.
  function handleBirthStep() {
    // The wheel of years may still turn.
    if (getCurrentInput() && scenes.next()) goToNextStep();
  }

  async function handleFavoriteColorStep() {
    setLoading(true);
    await loadProductList();
    // The pause comes on top of the loading time: a load of 300 ms keeps the loading page up for
    // about 1300 ms.
    await yieldFor(SUGGESTING);
    setLoading(false);
    goToNextStep();
  }

  async function handleFavortieProductStep() {
    isFinished = true;
    setFinishing(true);
    onLastStep();
    await yieldFor(FINISHING);
    setFinishing(false);
    goToHome();
  }

  function handleConfirmButton() {
    // A keyboard reaches the button where it waits out of sight.
    if (!isButtonShown) return;
    if (step === BIRTH_STEP) handleBirthStep();
    else if (step === FAVORITE_PRODUCT_STEP) {
      // The first press sends the answers and starts the wait. Once they have gone out, a press
      // only goes home, and not while the finishing page shows.
      if (!isFinished) void handleFavortieProductStep();
      else if (!isFinishing) goToHome();
    } else if (scenes.next()) {
      if (step === FAVORITE_COLOR_STEP) void handleFavoriteColorStep();
      else goToNextStep();
    }
  }

  // On the product step, two products give offset 100 and hide the button, and a third brings it
  // back to 0. Other lists need one entry.
  function handleButtonAnimation(chosen: Inputs[keyof Inputs]) {
    const fewest = step === FAVORITE_PRODUCT_STEP ? FEWEST_PRODUCTS : 1;
    // The year needs no choosing: one is always in the frame.
    const isEnough = typeof chosen !== 'object' || chosen.length >= fewest;
    // Kept beside the offset because moving the button doesn't disable it; the confirm handler
    // reads this flag.
    setButtonShown(isEnough);
    toggleShowAndHideButton(isEnough ? 0 : BELOW);
  }

  /** What the page in front shows as chosen. */
  const handleChangeInput =
    <Slot extends keyof Inputs>(slot: Slot) =>
    (chosen: Inputs[Slot]) => {
      changeInput({ [slot]: chosen });
      handleButtonAnimation(chosen);
    };

  const goToPrevStep = () => {
    if (scenes.prev()) decreaseStep();
  };

  // Only the birth step can be skipped by itself. Elsewhere, or if the machine refuses, skipping
  // asks whether to leave the questions.
  const skipStep = () => {
    if (step !== BIRTH_STEP || !scenes.next()) {
      askGoToHome();
      return;
    }
    // Drops a year that the wheel has already reported, so a skipped step leaves no answer behind.
    changeInput({ birthYear: undefined });
    goToNextStep();
  };

  return {
    ...shown,
    step,
    isLoading,
    isFinishing,
    isButtonShown,
    buttonOffset: step === BIRTH_STEP ? offsets.initialButtonTranslateY : offsets.buttonTranslateYValue,
    handleConfirmButton,
    handleChangeInput,
    goToPrevStep,
    skipStep,
  };
}
