import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { t } from '@/store/texts';

/** The system's own spinner, with a name for screen readers. */
export const ActivitySpinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label={t('loading/label')} {...props} />
);
