import { AgreeModal } from '@/components/AgreeModal';
import { FullBanner } from '@/components/Banners';
import { PlainScreen } from '@/components/screens';
import { useMatchingDiscountTempPopup } from '@/shared/popups';
import { getUserId } from '@/store/session';
import { useBackButtonNotifier } from './useBackButtonNotifier';
import { useStartUp } from './useStartUp';

export default function HomeScreen() {
  useBackButtonNotifier();
  const { asksConsent, closeConsent } = useStartUp();
  const { showPopup, Popup } = useMatchingDiscountTempPopup();

  return (
    <>
      <PlainScreen />
      {asksConsent && <AgreeModal userId={getUserId()} onClose={closeConsent} />}
      <FullBanner />
      {showPopup && Popup}
    </>
  );
}
