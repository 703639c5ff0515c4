import { useLeaveGuard } from '@/store/navigation/leaving';
import { t } from '@/store/texts';
import { askFor } from '@/store/utils/alerts';

/** A writer of photo posts asks before it closes, and is shut while it sends. */
export const useExitQuestion = (question: string, isSending = false) =>
  useLeaveGuard(true, { isSending, ask: () => askFor(t(question), '', t('cancel'), t('exit')) });
