import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store/hooks/state';
import { Branch, mayEnter } from './Branch';
import { Initializer } from './Initializer';
import { IntroScreenWithAd } from './IntroAd';
import { IntroPicture } from './IntroPicture';
import { useStartUp } from './useStartUp';

/** The ad stays a moment longer than its time, so that it doesn't vanish in the middle of a look. */
const PAUSE = 300;

/** The first picture, while the app finds out whether it may start and who holds it. */
export function IntroScreen() {
  const { loading, adIntroInfo } = useStartUp();
  const [initialized, setInitialized] = useState(false);
  const [nextAllowed, setNextAllowed] = useState(false);
  // A member has a screen to get to; a list of advertisements that is still on its way serves the next start.
  const isMember = useAppSelector((state) => mayEnter(state.auth));
  const hasNothingToShow = !adIntroInfo && (!loading || isMember);

  useEffect(() => {
    if (initialized && hasNothingToShow) setNextAllowed(true);
  }, [initialized, hasNothingToShow]);

  return (
    <View style={styles.screen}>
      <IntroPicture />
      {adIntroInfo && (
        <IntroScreenWithAd
          adIntroInfo={adIntroInfo}
          handleNextAllowed={() => setTimeout(() => setNextAllowed(true), PAUSE)}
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
