import { useState } from 'react';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { yieldFor } from '@/store/utils/wait';
import { SceneFsm } from './model/SceneFsm';
import { BIRTH_STEP, FAVORITE_COLOR_STEP, FAVORITE_PRODUCT_STEP } from './model/steps';
import { useSignUpStep, type Inputs } from './model/useSignUpStep';

/** Milliseconds that people see the products, and at the end their result, being looked for. */
const SUGGESTING = 1000;
const FINISHING = 4000;

/** The answers go out once, however often somebody presses. */
let isFinished = false;

const goToHome = () => void dispatchStore(completeAuthentication());

const askGoToHome = () =>
  selectionAlert(
    t('signup/skip/alert/title'),
    t('signup/skip/alert/message'),
    t('signup/skip/alert/continue'),
    t('signup/skip/alert/end'),
    goToHome,
  );

export function useTasteSteps() {
  const {
    step,
    changeInput,
    currentInputs,
    increaseStep,
    decreaseStep,
    loadProductList,
    onLastStep,
    ...shown
  } = useSignUpStep();
  const [scenes] = useState(() => new SceneFsm());
  const [isLoading, setLoading] = useState(false);
  const [isFinishing, setFinishing] = useState(false);
  const [isButtonShown, setButtonShown] = useState(true);

  async function handleFavoriteColorStep() {
    setLoading(true);
    await loadProductList();
    await yieldFor(SUGGESTING);
    setLoading(false);
    increaseStep();
  }

  async function handleFavoriteProductStep() {
    isFinished = true;
    setFinishing(true);
    onLastStep();
    await yieldFor(FINISHING);
    setFinishing(false);
    goToHome();
  }

  function confirm() {
    // A keyboard reaches the button where it waits out of sight.
    if (!isButtonShown) return;
    // The wheel of years may still turn.
    if (step === BIRTH_STEP && !currentInputs().birthYear) return;
    if (step === FAVORITE_PRODUCT_STEP) {
      if (!isFinished) void handleFavoriteProductStep();
    } else if (scenes.next()) {
      if (step === FAVORITE_COLOR_STEP) void handleFavoriteColorStep();
      else increaseStep();
    }
  }

  /** What the page in front shows as chosen, and whether that is enough to go on. */
  const choose = (changed: Partial<Inputs>, isEnough: boolean) => {
    changeInput(changed);
    setButtonShown(isEnough);
  };

  const goToPrevStep = () => {
    if (scenes.prev()) decreaseStep();
  };

  const skipStep = () => {
    if (step !== BIRTH_STEP || !scenes.next()) {
      askGoToHome();
      return;
    }
    changeInput({ birthYear: undefined });
    increaseStep();
  };

  return { ...shown, step, isLoading, isFinishing, isButtonShown, confirm, choose, goToPrevStep, skipStep };
}
