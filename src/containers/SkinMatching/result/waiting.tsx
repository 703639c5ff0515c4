/*
 * Provides the two screens that stand in for a result while it loads or after it has failed. Both
 * put their content into the same frame, whose close button calls onClickClose, so the person can
 * leave in either state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { HeaderIcon } from '@/components/Header';
import { LoadingSpinner } from '@/components/Loading';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface WaitingProps {
  onClickClose: () => void;
}

const Frame = ({ onClickClose, children }: WaitingProps & { children: ReactNode }) => (
  <View style={layout.container}>
    <View style={styles.bar}>
      <HeaderIcon source={images.ic_24_close} label={t('close')} onPress={onClickClose} />
    </View>
    {children}
  </View>
);

/**
 * The spinner fades for half a second when it is taken away, instead of vanishing at once.
 */
export const SkinMatchingLoadingScreen = (props: WaitingProps) => (
  <Frame {...props}>
    <Animated.View exiting={FadeOut.duration(500)} style={styles.middle}>
      <LoadingSpinner />
    </Animated.View>
  </Frame>
);

export const SkinMatchingErrorScreen = (props: WaitingProps) => (
  <Frame {...props}>
    <View style={styles.middle}>
      <Text style={styles.error}>{t('error')}</Text>
    </View>
  </Frame>
);

/**
 * The middle part takes nine tenths of the free height, which lifts its content slightly above the
 * centre. It lets touches through.
 */
const styles = StyleSheet.create({
  bar: { ...layout.flexRow, justifyContent: 'flex-end', height: 44, paddingHorizontal: unit2x(15) },
  middle: { ...layout.center, flex: 0.9, pointerEvents: 'none' },
  error: { ...font.baseR28, color: color.defaultFontColor },
});
