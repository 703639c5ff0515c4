import { shallowEqual } from 'react-redux';
import { logEvent } from '@/api/logging/analytics';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation, { navigationRef } from '@/store/navigation';
import { dailyCheckEvent } from '../dailyEvents';
import { matchOnboardingMissions } from '../matchOnboarding';

/** How far the matching mission is; it follows every report. */
export const useOnboardingProgress = () => useAppSelector(matchOnboardingMissions, shallowEqual);

export const useOpenOnboarding = (place: 'Home' | 'MyQiv') =>
  useDebouncedPress(() => {
    logEvent('Event_click_attendance_bar', { type: 'MatchOnboarding', place });
    navigation.push('MatchOnboarding');
  });

/** The two ways on from a finished mission; each closes the popup that offers it. */
export const useWaysOn = (onClose: () => void) => ({
  toShoppingMoney: useDebouncedPress(() => {
    navigation.push('ShoppingMoney');
    onClose();
  }),
  toDailyCheck: useDebouncedPress(() => {
    if (dailyCheckEvent.openedEvent()) navigation.push('OnBoardingEventPage');
    else if (navigationRef.canGoBack()) navigationRef.goBack();
    onClose();
  }),
});
