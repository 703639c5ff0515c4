/*
 * Holds the icon buttons that headers share. HeaderIcon draws each of them, and BackIcon adds a
 * time check that all ways back have in common. BackButton and HomeButton take the navigation from
 * the hook, so they must be rendered inside a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, type ImageStyle, type Insets } from 'react-native';
import { t } from '@/store/texts';
import { debounceShortTime } from '@/store/utils/debounce';
import { layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';

interface HeaderIconProps {
  source: PackagedImage;
  /** What a screen reader calls it. */
  label: string;
  onPress?: () => void;
  hitSlop?: Insets;
  imageStyle?: ImageStyle;
}

/** A button of 24 points, as headers hold them. */
export const HeaderIcon = ({
  source,
  label,
  onPress,
  hitSlop = layout.hitSlop,
  imageStyle,
}: HeaderIconProps) => (
  <Pressable role="button" aria-label={label} hitSlop={hitSlop} onPress={onPress}>
    <Image source={source} style={[styles.icon, imageStyle]} />
  </Pressable>
);

/**
 * Kept outside the components, so that back icons on different screens share it. Minus infinity
 * lets the first tap through, however early it comes.
 */
let wentBackAt = -Infinity;

/**
 * The way back of every header. The one of the screen below stands in the same place, so of two fast taps only
 * the first one counts.
 */
export function BackIcon({
  source = images.icon_back_24_black,
  onPress,
  ...look
}: Pick<HeaderIconProps, 'hitSlop' | 'imageStyle'> & { source?: PackagedImage; onPress: () => void }) {
  // With a window of 300 ms, a tap at 1000 goes back and one at 1200 is dropped. The dropped tap
  // does not move the time, so one at 1300 counts again.
  function goBackOnce() {
    const now = performance.now();
    if (now - wentBackAt < debounceShortTime()) return;
    wentBackAt = now;
    onPress();
  }
  return <HeaderIcon source={source} label={t('header/back')} {...look} onPress={goBackOnce} />;
}

interface BackButtonProps {
  source?: PackagedImage;
  imageStyle?: ImageStyle;
  onClick?: () => void;
}

/**
 * A given onClick replaces going back, so it has to leave the screen itself if that is wanted.
 */
export function BackButton({ onClick, ...look }: BackButtonProps) {
  const navigation = useNavigation();
  return <BackIcon {...look} onPress={onClick ?? (() => navigation.goBack())} />;
}

export function HomeButton() {
  const navigation = useNavigation();
  const goHome = () => navigation.navigate('Home');
  return <HeaderIcon source={images.ic_24_home} label={t('header/home')} onPress={goHome} />;
}

export const ShareButton = ({ onClickButton }: { onClickButton?: () => void }) => (
  <HeaderIcon source={images.ic_24_url} label={t('header/share')} onPress={onClickButton} />
);

const styles = StyleSheet.create({ icon: { width: unit2x(24), height: unit2x(24) } });
