import { useEffect } from 'react';
import { commonToast, showToast } from '@/components/Toast';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';

/** Says that one more press of the back key leaves the app. */
export function useBackButtonNotifier() {
  const isOn = useAppSelector((state) => state.backbutton.on);
  useEffect(() => {
    if (isOn) showToast(commonToast({ title: t('backButtonMsg') }));
  }, [isOn]);
}
