/*
 * Turns the `skinResultId` route param into a toast that links to the matching result, then
 * empties the param so that the same id is not offered again.
 */
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ScreenProps } from '@/components/screens';
import { hideToast, linkSkinMatchingResult, showToast } from '@/shared/toasts';
import { useIsShown } from '@/store/hooks/useIsShown';
import navigator from '@/store/navigation';

/**
 * `useFocusEffect` runs what its callback returns on blur and unmount, so the toast goes with
 * Home. One identity outside the hook keeps renders from rerunning it.
 */
const hideOnLeaving = () => hideToast;

/** Offers, once, the skin result that Home was handed. */
export function useSkinResultToast() {
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  const id = useRoute<ScreenProps<'Home'>['route']>().params?.skinResultId;
  const isFocused = useIsShown();

  useEffect(() => {
    if (!isFocused || id === undefined || id === null) return;
    const open = () => {
      navigator.push('SkinMatchingResult', { id });
      hideToast();
    };
    showToast(linkSkinMatchingResult({ onPress: open }));
    navigation.setParams({ skinResultId: null });
  }, [isFocused, id, navigation]);
  useFocusEffect(hideOnLeaving);
}
