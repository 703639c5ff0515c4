import { t } from '@/store/texts';
import { makeDayText } from '@/store/utils/text';

export type TermName = 'toUse' | 'toCollect' | 'reqAge' | 'reqPush';
export type Consents = Readonly<Record<TermName, boolean>>;

export interface Term {
  name: TermName;
  label: string;
  /** A second line; such a term has nothing more to read. */
  note?: string;
  /** Where the product's web site tells more; the age has a notice instead. */
  page?: string;
}

/** What a new member is asked to agree to, in the order of the rows. */
export const terms: readonly Term[] = [
  { name: 'toUse', label: 'agreement/quorvelPolicy', page: 'policy' },
  { name: 'toCollect', label: 'agreement/personalPolicy', page: 'privacy' },
  { name: 'reqAge', label: 'agreement/agePolicy' },
  { name: 'reqPush', label: 'agreement/marketingPolicy', note: 'agreement/marketingText' },
];

const allSet = (on: boolean): Consents => ({ toUse: on, toCollect: on, reqAge: on, reqPush: on });
export const noConsents = allSet(false);
export const allConsents = allSet(true);

/** The marketing pushes are a free choice. */
export const hasRequired = ({ toUse, toCollect, reqAge }: Consents) => toUse && toCollect && reqAge;
export const hasAll = (consents: Consents) => hasRequired(consents) && consents.reqPush;

/** In the order in which the server keeps them: service notices, marketing, follows. */
export const toFlags = ({ reqPush }: Consents) => [true, reqPush, true];

/** What a person reads after their choice about marketing pushes. */
export const pushNotice = (agreed: boolean, day = new Date()) =>
  [
    '',
    t('agreement/result/day', { day: makeDayText(day) }),
    t(agreed ? 'agreement/result/agreed' : 'agreement/result/refused'),
    '',
    t('agreement/result/note'),
  ].join('\n');
