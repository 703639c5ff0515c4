/*
 * Offers the skin care survey and its recommendations through callbacks. Each request goes through
 * `ask`, which calls back only after the caller's own code has run, and takes the way of success
 * only if `requireLibrary` doesn't throw. Survey texts lose their tags before they are handed out,
 * and the chosen option ids come back in to `recommend`.
 */
import type { recommendationTypeSkinCare } from './constants';
import type { SkinCareProduct, SkinCareSurveyForm } from './layer/contract';
import { requireLibrary } from './layer/library';
import { recommend, surveyForm } from './layer/survey';

type Kind = typeof recommendationTypeSkinCare;
type OnError = (error: unknown) => void;

/**
 * `<b>Dry</b>` becomes `Dry`. A bare `<>` stays, as the pattern wants at least one character
 * between the brackets, and so does a `<` that no `>` follows.
 */
export const removeHtmlTags = (text: string) => text.replaceAll(/<[^>]+>/g, '');

/**
 * Copies each level that it changes, because `surveyForm` is one object shared by all requests.
 */
const withoutTags = (form: SkinCareSurveyForm): SkinCareSurveyForm => ({
  ...form,
  title: removeHtmlTags(form.title),
  questions: form.questions.map((question) => ({
    ...question,
    title: removeHtmlTags(question.title),
    detailDescription: removeHtmlTags(question.detailDescription),
    options: question.options.map(({ title, optionId }) => ({ title: removeHtmlTags(title), optionId })),
  })),
});

function ask(onAnswer: () => void, onError?: OnError) {
  // Starting from a settled promise turns a throw of `requireLibrary` into a rejection, so the
  // error reaches `onError` and not the caller.
  Promise.resolve()
    .then(requireLibrary)
    .then(onAnswer, (error) => onError?.(error));
}

export const RecommendationHandler = {
  /** `onProgress` hears 100 before a success and -1 before a failure. */
  syncServer(_kind: Kind, onSuccess?: () => void, onError?: OnError, onProgress?: (percent: number) => void) {
    ask(
      () => {
        onProgress?.(100);
        onSuccess?.();
      },
      (error) => {
        onProgress?.(-1);
        onError?.(error);
      },
    );
  },
  getSurveyForm: (_kind: Kind, onSuccess?: (form: SkinCareSurveyForm) => void, onError?: OnError) =>
    ask(() => onSuccess?.(withoutTags(surveyForm)), onError),
  getRecommendedProducts: (
    _kind: Kind,
    request: { optionIds: string[] },
    onSuccess: (products: SkinCareProduct[]) => void,
    onError?: OnError,
  ) => ask(() => onSuccess(recommend(request.optionIds)), onError),
};
