import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useNoPopup } from '@/shared/popups/popupQueue';
import { useAppSelector } from '@/store/hooks/state';
import { HomeBanner } from './HomeBanner';
import { useMatchingDiscountTempPopup } from './useMatchingDiscountTempPopup';

/**
 * The last of the start-up popups: the matching discount or else the advertising sheet, never both. It waits
 * until the queued popups and the store review are gone, and never lies over another screen.
 */
export function Promotion() {
  const { isReady, showPopup, Popup } = useMatchingDiscountTempPopup();
  const [mode, setMode] = useState<'Popup' | 'Main'>();
  if (isReady && !mode) setMode(showPopup ? 'Popup' : 'Main');

  const isFocused = useIsFocused();
  const asksForReview = useAppSelector((state) => state.dialog.storeReview);
  const isItsTurn = useNoPopup() && isFocused && !asksForReview;

  if (mode === 'Main') return <HomeBanner isItsTurn={isItsTurn} />;
  return showPopup && isItsTurn && Popup;
}
