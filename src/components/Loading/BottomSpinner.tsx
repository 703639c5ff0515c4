import { memo } from '@/platform/memo';
import { unit2x } from '@/theme';
import { Blank } from '../Layout';
import { ActivitySpinner } from './ActivitySpinner';

/** Stands below a list while its next page loads. */
export const BottomSpinner = memo(() => (
  <>
    <Blank size={unit2x(20)} />
    <ActivitySpinner size="small" color="#999999" />
    <Blank size={unit2x(30)} />
  </>
));
