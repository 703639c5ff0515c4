import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Branch } from './Branch';
import { Initializer } from './Initializer';
import { IntroPicture } from './IntroPicture';
import { IntroScreenWithAd } from './IntroAd';
import { useStartUp } from './useStartUp';

/** The ad stays a moment longer than its time, so that it doesn't vanish in the middle of a look. */
const PAUSE = 300;

/** The first picture, while the app finds out whether it may start and who holds it. */
export function IntroScreen() {
  const { loading, adIntroInfo } = useStartUp();
  const [initialized, setInitialized] = useState(false);
  const [adShown, setAdShown] = useState(false);
  const nextAllowed = adShown || (initialized && !loading && !adIntroInfo);

  return (
    <View style={styles.screen}>
      <IntroPicture />
      {adIntroInfo && (
        <IntroScreenWithAd
          adIntroInfo={adIntroInfo}
          handleNextAllowed={() => setTimeout(() => setAdShown(true), PAUSE)}
        />
      )}
      {initialized ? (
        <Branch nextAllowed={nextAllowed} />
      ) : (
        <Initializer onInitialized={() => setInitialized(true)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
