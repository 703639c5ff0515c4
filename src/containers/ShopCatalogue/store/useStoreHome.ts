/*
 * Loads the Store's home and holds it together with its loading and closed states. Showing the
 * screen starts a read while something is still due; a new day makes it due again and reads at
 * once if the screen is shown. The due flag sits in a ref, so flipping it causes no render.
 */
import { useRef, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { useNewDay } from '@/store/hooks/useNewDay';
import { useOnShow } from '@/store/hooks/useOnShow';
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
  /** Something is missing, and not on its way. */
  const isDue = useRef(true);

  async function load() {
    // Lowered before the wait, so that showing the screen again during a read does not start a
    // second one.
    isDue.current = false;
    setClosedImage(undefined);
    setLoading(true);
    const reply = await read().catch(() => undefined);
    setLoading(false);
    // A reply that asks for a refresh or has no contents is still put on show below, yet stays
    // due, so the next show reads again.
    isDue.current = !reply || reply.error || reply.refresh || reply.result.contents.length === 0;
    if (reply && !reply.error) setHome(reply.result);
    else if (reply?.url) setClosedImage(reply.url);
    else if (screen.isShown())
      oneButtonAlert(t('alert/exceptionTitle'), '', t('ok'), () => navigation.navigate('Home'));
  }

  useOnShow(() => {
    logEvent('Shop_show_home');
    if (isDue.current) void load();
  });
  useNewDay(() => {
    isDue.current = true;
    if (screen.isShown()) void load();
  });
  return { ...home, closedImage, isLoading, retry: load };
}
