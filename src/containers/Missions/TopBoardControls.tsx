/*
 * Lays an optional looping animation, a back button and a share button over the top of a page. The
 * settings supply the pictures and the animation's box, while the `link` prop chooses both the
 * preview to share and how long repeated presses are held off. The animation loads on its own, so
 * the buttons do not wait for it.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { downloadJson } from '@/api/files';
import { CachedImage } from '@/components/Pictures';
import { VectorAnimation, type AnimationData } from '@/components/VectorAnimation';
import { placed } from '@/entities/mission/page/pieces';
import type { EventShare, TopBoardControls as Controls } from '@/entities/mission/settings/common';
import { previewFactories, sharePreview } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { debounceLongTime, debounceShortTime } from '@/store/utils/debounce';
import { getHitslop, unit2x } from '@/theme';

function Animation({ uri, ...box }: NonNullable<Controls['lottie']>) {
  const { data } = useLoad(() => downloadJson<AnimationData>(uri), uri);
  // Nothing is drawn until there is data with layers, since the ratio below needs its `w` and `h`:
  // a source of 720 by 360 gets the ratio 2.
  if (!data?.layers) return null;
  return (
    <VectorAnimation source={data} autoPlay loop style={[placed(box), { aspectRatio: data.w / data.h }]} />
  );
}

/**
 * `label` is a text key and not the words themselves, because `t` is applied here.
 */
const Icon = ({ uri, label, onPress }: { uri: string; label: string; onPress: () => void }) => (
  <Pressable role="button" aria-label={t(label)} hitSlop={getHitslop(10, 10, 10, 10)} onPress={onPress}>
    <CachedImage source={{ uri }} style={styles.icon} />
  </Pressable>
);

interface TopBoardControlsProps {
  data: Controls;
  share: EventShare;
  /** The page that a shared link opens. */
  link: 'matchOnboarding' | 'onboardingEventPage';
}

/** The animation, the way back and the share button over the picture at the top of a page. */
export function TopBoardControls({ data, share, link }: TopBoardControlsProps) {
  const navigation = useNavigation();
  const goBack = useDebouncedPress(() => navigation.goBack());
  // The preview factory is looked up by `link` at the press. It takes the picture before the
  // title, whereas `sharePreview` takes the title first.
  const shareLink = useDebouncedPress(
    () => sharePreview(share.title, previewFactories[link](share.imageUri, share.title, share.desc)),
    link === 'matchOnboarding' ? debounceShortTime() : debounceLongTime(),
  );
  // The bar follows the animation so that it is drawn above it and gets the touches where the two
  // overlap.
  return (
    <>
      {data.lottie && <Animation {...data.lottie} />}
      <View style={styles.bar}>
        <Icon uri={data.backButtonImage} label="header/back" onPress={goBack} />
        <Icon uri={data.shareButtonImage} label="header/share" onPress={shareLink} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: unit2x(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(18),
  },
  icon: { width: unit2x(24), height: unit2x(24) },
});
