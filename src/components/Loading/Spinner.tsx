import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { hideSpinner, showSpinner } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { LoadingWindow } from './LoadingWindow';

/** The app's one loading window, above every screen. */
export function Spinner() {
  const shown = useAppSelector((state) => state.dialog.spinner);
  return shown ? <LoadingWindow /> : null;
}

/** Switches the global loading window on before a long request and off after it. */
export function useSpinner() {
  const dispatch = useDispatch();
  return useMemo(
    () => ({ showSpinner: () => dispatch(showSpinner()), hideSpinner: () => dispatch(hideSpinner()) }),
    [dispatch],
  );
}
