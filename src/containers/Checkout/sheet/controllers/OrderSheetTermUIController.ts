/**
 * Keeps one list of terms, from which the agreement record's keys and the switch that sets them
 * all are both derived.
 */
export const termTypes = [
  'ORDER_INFO_AGREE',
  'PI_SELLER_PROVISION',
  'PI_COLLECTION_AND_USE_ON_ORDER',
] as const;

export type TermType = (typeof termTypes)[number];
type Agreements = Record<TermType, boolean>;

export const isAgreedAllTerms = (agreements: Agreements) => Object.values(agreements).every(Boolean);

export const changeAllTermsTo = (isAgreed: boolean) =>
  Object.fromEntries(termTypes.map((type) => [type, isAgreed])) as Agreements;
