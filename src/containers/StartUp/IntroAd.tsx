import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { Initiative } from '@/api/endpoints/events';
import { getAdBannerImage } from '@/store/urls/media';
import { unit2x } from '@/theme/scale';

const SHOWING_TIME = 1500;

interface Props {
  adIntroInfo: Initiative;
  /** The advertisement has had its time. */
  handleNextAllowed: () => void;
}

export function IntroScreenWithAd({ adIntroInfo: { path = '', duration }, handleNextAllowed }: Props) {
  return (
    <Image
      source={getAdBannerImage(path)}
      style={styles.picture}
      contentFit="cover"
      priority="high"
      onLoadEnd={() => setTimeout(handleNextAllowed, duration ?? SHOWING_TIME)}
    />
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, bottom: 0, width: unit2x(360) },
});
