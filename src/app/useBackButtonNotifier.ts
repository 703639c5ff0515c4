import { useEffect } from 'react';
import { commonToast, showToast } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { bottomSpace, unit2x } from '@/theme';

/** The icon of the Matching tab stands out of the bar. */
const aboveSmile = unit2x(72) + bottomSpace;

/** Says that one more press of the back key leaves the app. */
export function useBackButtonNotifier() {
  const isOn = useAppSelector((state) => state.backbutton.on);
  useEffect(() => {
    if (isOn) showToast(commonToast({ title: t('backButtonMsg'), bottomOffset: aboveSmile }));
  }, [isOn]);
}
