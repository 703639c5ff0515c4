import { AgreeModal } from '@/components/AgreeModal';
import { FullBanner } from '@/components/Banners';
import { PlainScreen } from '@/components/screens';
import { useMatchingDiscountTempPopup } from './useMatchingDiscountTempPopup';
import { getUserId } from '@/store/session';
import { useFirstVisit } from './useFirstVisit';

export default function HomeScreen() {
  const { asksConsent, closeConsent } = useFirstVisit();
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
