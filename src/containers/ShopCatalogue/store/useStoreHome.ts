import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import type { StoreHomeContent } from '../home/contents';
import { read, type StoreTabRoute } from '../home/read';

type Home = { tabs: StoreTabRoute[]; contents: StoreHomeContent[]; isCutOff: boolean };

/** Reads the Store's home when the tab is entered, until it has come whole. */
export function useStoreHome() {
  const screen = useScreen();
  const [home, setHome] = useState<Home>({ tabs: [], contents: [], isCutOff: false });
  const [isLoading, setLoading] = useState(false);
  const [closedImage, setClosedImage] = useState<string>();
  const isWhole = useRef(false);

  const load = useCallback(async (isAwaited: () => boolean) => {
    setClosedImage(undefined);
    setLoading(true);
    const reply = await read().catch(() => undefined);
    setLoading(false);
    if (reply && !reply.error) {
      isWhole.current = !reply.refresh && reply.result.contents.length > 0;
      setHome(reply.result);
    } else if (reply?.url) setClosedImage(reply.url);
    else if (isAwaited())
      oneButtonAlert(t('alert/exceptionTitle'), '', t('ok'), () => navigation.navigate('Home'));
  }, []);

  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      logEvent('Shop_show_home');
      if (!isWhole.current) void load(() => isInFront);
      return () => {
        isInFront = false;
      };
    }, [load]),
  );
  const retry = useCallback(() => void load(screen.isShown), [load, screen]);
  return { ...home, closedImage, isLoading, retry };
}
