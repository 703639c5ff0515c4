import { t } from '@/store/texts';
import { OutcomePopup } from '../OutcomePopup';

/** The server's answer to an application, with the page's own words where it has some. */
export interface ApplyOutcome {
  response: number;
  /** The person has an application, from now or from before. */
  hasApplied: boolean;
  successTitle: string;
  successDesc: string;
  alreadyCompletedTitle: string;
  alreadyCompletedDesc: string;
}

export const EventApplyPopup = ({
  response: outcome,
  onClose,
}: {
  response: ApplyOutcome;
  onClose: () => void;
}) => {
  const isDone = outcome.response > 0;
  const [title, text] = isDone
    ? [
        outcome.successTitle || t('event/apply/success/title'),
        outcome.successDesc || t('event/apply/success/desc'),
      ]
    : outcome.hasApplied
      ? [
          outcome.alreadyCompletedTitle || t('event/apply/already/title'),
          outcome.alreadyCompletedDesc || t('event/apply/already/desc'),
        ]
      : [t('event/apply/refused/title'), t('event/apply/refused/desc')];
  return <OutcomePopup isGood={isDone} title={title} text={text} onClose={onClose} />;
};
