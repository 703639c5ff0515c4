import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { CommonError } from '../Loading';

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
    return failedTry === tries ? (
      <CodeMissing onRetry={() => setTries(tries + 1)} />
    ) : (
      <View style={styles.page} />
    );
  }

  return Object.assign(LazyScreen, { preload });
}

function CodeMissing({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <CommonError error="badRequest" onRetry={onRetry} />
      {navigation.canGoBack() && (
        <Text role="button" onPress={navigation.goBack} style={[font.baseR28, c.gray3, styles.back]}>
          {t('system/back')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: color.white },
  back: { alignSelf: 'center', padding: unit2x(12) },
});
