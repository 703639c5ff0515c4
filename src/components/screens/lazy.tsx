import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfter } from '@/store/hooks/timing';
import { color } from '@/theme';
import { LoadingSpinner } from '../Loading';
import { ScreenFailed } from './ScreenFailed';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A screen whose code comes when it first opens. React's own `lazy` keeps a page blank for 300 ms, however soon
 * the code is there; this one shows it at once, and lets people try again where it can't be had.
 */
export function lazy<Props extends object>(load: Load<Props>) {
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

  return Object.assign(LazyScreen, { preload });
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
