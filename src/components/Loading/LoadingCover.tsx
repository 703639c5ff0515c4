import { useIsShown } from '@/store/hooks/useIsShown';
import { Portal } from '../Portal';
import { LoadingWindow } from './LoadingWindow';

/** Takes every touch of the app, those of its screen's header and tabs included. */
export const LoadingCover = () =>
  useIsShown() && (
    <Portal>
      <LoadingWindow />
    </Portal>
  );
