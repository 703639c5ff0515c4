import { useRefresh } from '@/store/hooks/useRefresh';
import { useScreen } from '@/store/navigation/screen';

/** The page of something that a person wrote closes once they are blocked, be it below their profile. */
export function useCloseWithWriter(userId: number | string | undefined, close?: () => void) {
  const screen = useScreen();
  useRefresh('blocked', (blocked) => {
    if (Number(userId) === blocked) (close ?? screen.goBack)();
  });
}
