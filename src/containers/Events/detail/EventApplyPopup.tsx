import { t } from '@/store/texts';
import { OutcomePopup } from '../OutcomePopup';

/** The server's answer to an application, with the page's own words where it has some. */
export interface ApplyOutcome {
  response: number;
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
}) =>
  outcome.response > 0 ? (
    <OutcomePopup
      isGood
      title={outcome.successTitle || t('event/apply/success/title')}
      text={outcome.successDesc || t('event/apply/success/desc')}
      onClose={onClose}
    />
  ) : (
    <OutcomePopup
      isGood={false}
      title={outcome.alreadyCompletedTitle || t('event/apply/already/title')}
      text={outcome.alreadyCompletedDesc || t('event/apply/already/desc')}
      onClose={onClose}
    />
  );
