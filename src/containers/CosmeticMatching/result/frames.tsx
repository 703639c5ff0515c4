import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { BackButton } from '@/components/Header';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { LoadingSpinner } from '@/components/Loading';
import { isJudge } from '@/config/environment';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, IconButton, look } from '../parts';

export const HEADER_HEIGHT = unit2x(44);
export const STATUS_BAR_HEIGHT = unit2x(getStatusBarHeight());

/** With a way to close at its right, it has no way back at its left. */
export function TitleBar({ close }: { close?: ReactNode }) {
  const openGuide = useDebouncedPress(() => navigation.push('CosmeticMatchingGuide'));
  return (
    <View style={[look.ends, look.sides, styles.bar]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <View style={styles.middle}>
        <Text role="heading" style={look.title}>
          {t('cosmetic/matching/result/title')}
        </Text>
        {!isJudge() && <Icon source={images.img_beta_blue} size={35} height={16} />}
      </View>
      <View>{!close && <BackButton source={images.ic_24_back} />}</View>
      <View style={styles.buttons}>
        <IconButton
          source={images.ic_24_info}
          size={24}
          label={t('cosmeticMatching/guide')}
          onPress={openGuide}
        />
        {close}
      </View>
    </View>
  );
}

export const CosmeticMatchingError = ({ onClickClose }: { onClickClose: () => void }) => (
  <View style={[look.page, styles.clear]}>
    <TitleBar
      close={<IconButton source={images.ic_24_close} size={24} label={t('close')} onPress={onClickClose} />}
    />
    <View style={[layout.flex, layout.center]}>
      <Text style={look.text}>{t('error')}</Text>
    </View>
  </View>
);

export const CosmeticMatchingResultLoading = () => (
  <View style={[look.page, styles.clear]}>
    <TitleBar />
    <Animated.View exiting={FadeOut.duration(500)} style={styles.waiting}>
      <LoadingSpinner />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  clear: { paddingTop: STATUS_BAR_HEIGHT },
  bar: { height: HEADER_HEIGHT },
  middle: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(4),
  },
  buttons: { flexDirection: 'row', columnGap: unit2x(20) },
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: color.white, pointerEvents: 'none' },
});
