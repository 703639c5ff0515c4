import { AgreeModal } from '@/components/AgreeModal';
import { FullBanner } from '@/components/Banners';
import { PlainScreen } from '@/components/screens';
import { useMatchingDiscountTempPopup } from '@/shared/popups';
import { getUserId } from '@/store/session';
import { useStartUp } from './useStartUp';

export default function HomeScreen() {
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
