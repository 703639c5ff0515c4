import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import type { StoreHomeContent } from '../home/contents';
import { read, type StoreTabRoute } from '../home/read';

type Home = { tabs: StoreTabRoute[]; contents: StoreHomeContent[] };

/** Reads the Store's home when the tab is entered, until it has come whole. */
export function useStoreHome() {
  const [home, setHome] = useState<Home>({ tabs: [], contents: [] });
  const [closedImage, setClosedImage] = useState<string>();
  const isWhole = useRef(false);

  useFocusEffect(
    useCallback(() => {
      let isInFront = true;
      async function load() {
        setClosedImage(undefined);
        const reply = await read().catch(() => undefined);
        if (reply && !reply.error) {
          isWhole.current = !reply.refresh && reply.result.contents.length > 0;
          setHome(reply.result);
        } else if (reply?.url) setClosedImage(reply.url);
        else if (isInFront)
          oneButtonAlert(t('alert/exceptionTitle'), '', t('ok'), () => navigation.navigate('Home'));
      }
      logEvent('Shop_show_home');
      if (!isWhole.current) void load();
      return () => {
        isInFront = false;
      };
    }, []),
  );
  return { ...home, closedImage };
}
