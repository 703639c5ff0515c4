/*
 * Holds the state of the question flow: the current step, the options to choose from and the
 * answers so far. The options are loaded once on mount and split by kind on each render. Products
 * are fetched on demand, from the skin types, concerns and colours chosen by then, so
 * loadProductList has to run after those answers are in. The answers live in a ref, which callers
 * read and change through the returned functions, and onLastStep sends them to the analytics.
 */
import { useEffect, useRef, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { loadSignUpCodeList } from '@/api/rest';
import { isJudge } from '@/config/environment';
import { getUserAgeGroup } from '@/entities/person/ageGroup';
import { bannerCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import {
  FAVORITE_COLOR,
  FAVORITE_PRODUCT,
  mapToOptionItem,
  mapToProductItem,
  SKIN_CONCERN,
  SKIN_TYPE,
  type SignUpOptionItem,
  type SignUpProductItem,
} from './options';
import { BIRTH_STEP, FAVORITE_PRODUCT_STEP, getElementTableByStep, SKIN_TYPE_STEP } from './steps';

/** What a person chose so far. Nobody draws from it, so a change draws nothing. */
export interface Inputs {
  birthYear?: number;
  skinTypes: readonly SignUpOptionItem[];
  skinConcerns: readonly SignUpOptionItem[];
  colors: readonly SignUpOptionItem[];
  products: readonly SignUpProductItem[];
}

/** In the order of the steps. */
const SLOTS = ['birthYear', 'skinTypes', 'skinConcerns', 'colors', 'products'] as const;

const nothingChosen: Inputs = { skinTypes: [], skinConcerns: [], colors: [], products: [] };

async function loadOptions() {
  try {
    const { data } = await loadSignUpCodeList([bannerCode.signupCode]);
    // The rows are the second element of the first entry. Null becomes undefined, which
    // mapToOptionItem takes as no rows.
    return mapToOptionItem(data?.[0]?.[1] ?? undefined);
  } catch (error) {
    // A failed load is logged and gives an empty list, so the flow goes on without options.
    logError('loadSignUpCodeList', error);
    return [];
  }
}

/** The answers go to the analytics alone. */
function registerSignUpLog({ birthYear, skinTypes, skinConcerns, colors, products }: Inputs) {
  const names = (items: readonly SignUpOptionItem[]) => items.map(({ name }) => name);
  // Skin type is a single name because its page allows one choice. Without a birth year there is
  // no age group either.
  const profile = {
    birthYear,
    skinType: skinTypes[0]?.name ?? 'none',
    skinConcern: names(skinConcerns),
    favoriteColor: names(colors),
    ageGroup: birthYear && getUserAgeGroup(birthYear),
  };
  amplitudeLogger.setUserProfile(profile);
  // Products go with the event only, not into the stored profile.
  const favoriteProduct = products.map(({ productName }) => productName);
  logEvent('Join_enter_user_info', { ...profile, favoriteProduct });
}

/** The version under store review doesn't ask for a year of birth. */
export const firstStep = () => (isJudge() ? SKIN_TYPE_STEP : BIRTH_STEP);

export function useSignUpStep() {
  const [step, setStep] = useState(firstStep);
  const [options, setOptions] = useState<SignUpOptionItem[]>([]);
  const [products, setProducts] = useState<SignUpProductItem[]>([]);
  // nothingChosen is shared by every mount, so changeInput must put a new object in the ref and
  // not write into this one.
  const inputs = useRef(nothingChosen);
  const nickname = useAppSelector(({ auth }) => auth.nickname) || t('noNickname');

  useEffect(() => void loadOptions().then(setOptions), []);
  const optionsOf = (kind: string) => options.filter(({ type }) => type === kind);

  async function loadProductList() {
    // Reading the ref gives the latest answers, even if this function comes from an older render.
    const { skinTypes, skinConcerns, colors } = inputs.current;
    const keys = [...skinTypes, ...skinConcerns, ...colors].map(({ id }) => Number(id));
    const suggested = await graphqlApi.newUserSuggest(keys);
    // Without an answer the products of an earlier call stay in place.
    if (suggested) setProducts(mapToProductItem(suggested));
    else logError('newUserSuggest', 'no answer');
  }

  return {
    step,
    // Stops at the product step, so a further call changes nothing.
    increaseStep: () => setStep((now) => Math.min(now + 1, FAVORITE_PRODUCT_STEP)),
    decreaseStep: () => setStep((now) => now - 1),
    changeInput: (changed: Partial<Inputs>) => {
      inputs.current = { ...inputs.current, ...changed };
    },
    getCurrentInput: () => {
      // Step 3 gives index 2, skinConcerns. A year not yet chosen comes back as undefined, a step
      // without a slot as null.
      const slot = SLOTS[step - BIRTH_STEP];
      return slot ? inputs.current[slot] : null;
    },
    viewElements: getElementTableByStep(nickname),
    optionlist: {
      [SKIN_TYPE]: optionsOf(SKIN_TYPE),
      [SKIN_CONCERN]: optionsOf(SKIN_CONCERN),
      [FAVORITE_COLOR]: optionsOf(FAVORITE_COLOR),
      [FAVORITE_PRODUCT]: products,
    },
    loadProductList,
    onLastStep: () => registerSignUpLog(inputs.current),
  };
}
