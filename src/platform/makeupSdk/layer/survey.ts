/*
 * Supplies a one-question survey about skin worries and the products that answer it. Both come
 * from the same list, so an option's id is also the id of its product, and a new worry needs only
 * one new entry.
 */
import type { SkinCareProduct, SkinCareSurveyForm } from './contract';

const cares = [
  { optionId: 'moisture', title: '속당김', productName: '수분 크림' },
  { optionId: 'acne', title: '트러블', productName: '진정 토너' },
  { optionId: 'wrinkle', title: '잔주름', productName: '탄력 세럼' },
];

/**
 * The title carries markup, which a plain text element would show as it is.
 */
export const surveyForm: SkinCareSurveyForm = {
  title: '<b>피부 고민</b>을 알려주세요',
  previousButtonText: '이전',
  nextButtonText: '다음',
  doneButtonText: '완료',
  questionText: '질문',
  questions: [
    {
      type: 'multiple',
      title: '요즘 가장 신경 쓰이는 건 무엇인가요?',
      detailDescription: '여러 개를 골라도 좋아요',
      isRequired: true,
      options: cares.map(({ optionId, title }) => ({ optionId, title })),
    },
  ],
};

/** A kind of care for each worry that was chosen. */
export const recommend = (optionIds: string[]): SkinCareProduct[] =>
  cares
    .filter(({ optionId }) => optionIds.includes(optionId))
    .map(({ optionId, productName }) => ({
      productName,
      productId: optionId,
      imageUrl: '',
      brandName: '',
      skuType: 'skincare',
      actionUrl: '',
      products: null,
    }));
