import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Readers } from '@/shared/links/fields';
import { useAfter } from '@/store/hooks/timing';
import { color } from '@/theme';
import { LoadingSpinner } from '../Loading';
import { ScreenFailed } from './ScreenFailed';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** How a link may open a screen: a reader for each parameter that it may give. */
export type FromLink<Params> = [NonNullable<Params>] extends [never]
  ? Record<string, never>
  : Readers<NonNullable<Params>>;

/**
 * A screen whose code comes when it first opens. React's own `lazy` keeps a page blank for 300 ms, however soon
 * the code is there; this one shows it at once, and lets people try again where it can't be had.
 * Without `link` the screen opens only from inside the app, and no link leads to it.
 */
export function lazy<Props extends object, Link = undefined>(
  load: Load<Props>,
  options?: { link: NoInfer<Link> },
) {
  let Loaded: ComponentType<Props> | undefined;

  /** Fetches the code ahead. */
  async function preload() {
    Loaded ??= (await load()).default;
    return Loaded;
  }

  function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => Loaded);
    const [tries, setTries] = useState(1);
    const [failedTry, setFailedTry] = useState(0);

    useEffect(() => {
      if (Screen) return;
      preload().then(
        (loaded) => setScreen(() => loaded),
        () => setFailedTry(tries),
      );
    }, [Screen, tries]);

    if (Screen) return <Screen {...props} />;
    return failedTry === tries ? <ScreenFailed onRetry={() => setTries(tries + 1)} /> : <ScreenComing />;
  }

  return Object.assign(LazyScreen, { preload, link: options?.link });
}

/** Milliseconds that most screens take less than: a spinner would only flash. */
const SOON = 500;

function ScreenComing() {
  const [isLate, setLate] = useState(false);
  useAfter(SOON, () => setLate(true));
  return (
    <View aria-busy style={styles.page}>
      {isLate && <LoadingSpinner />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: color.white },
});
