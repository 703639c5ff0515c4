/*
 * Numbers the questions and gives the texts and pictures that go with each number. The numbers are
 * consecutive because the flow moves by adding or subtracting one, and the answer slots and the
 * progress bar are indexed from them.
 */
import { t } from '@/store/texts';
import { images, type PackagedImage } from '@/theme/images';

export const BIRTH_STEP = 1;
export const SKIN_TYPE_STEP = 2;
export const SKIN_CONCERN_STEP = 3;
export const FAVORITE_COLOR_STEP = 4;
export const FAVORITE_PRODUCT_STEP = 5;

/** The place on the progress bar. */
export const getProgress = (step: number) => Math.max(0, step - 1);

/**
 * Steps 1 and 2 share one text, and steps 3 to 5 the other.
 */
export const getButtonText = (step: number) =>
  t(step <= SKIN_TYPE_STEP ? 'signup/finishSelect' : 'selectDone');

export interface StepTitle {
  step: number;
  title: string;
  subtitle: string;
  image: PackagedImage;
}

/**
 * Built anew for a nickname, as it is woven into the titles; the colour title alone goes without
 * it. Each entry carries its own step, which the screen uses as key and for placing the title.
 */
export const getElementTableByStep = (nickname: string): StepTitle[] => [
  {
    step: BIRTH_STEP,
    title: t('signup/title/birthYear', { nickname }),
    subtitle: t('signup/subtitle/birthYear'),
    image: images.emo_100_baby,
  },
  {
    step: SKIN_TYPE_STEP,
    title: t('signup/title/skinType', { nickname }),
    subtitle: t('signup/subtitle/skinType'),
    image: images.emo_100_skintype,
  },
  {
    step: SKIN_CONCERN_STEP,
    title: t('signup/title/skinConcern', { nickname }),
    subtitle: t('signup/subtitle/skinConcern'),
    image: images.emo_100_complex,
  },
  {
    step: FAVORITE_COLOR_STEP,
    title: t('signup/title/color'),
    subtitle: t('signup/subtitle/color'),
    image: images.emo_100_color,
  },
  {
    step: FAVORITE_PRODUCT_STEP,
    title: t('signup/title/product', { nickname }),
    subtitle: t('signup/subtitle/product'),
    image: images.emo_100_favproduct,
  },
];
