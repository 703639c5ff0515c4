/*
 * Supplies the visual parts from which event pages are composed. Boxes and heights arrive in
 * design points and are scaled here with unit2x, so callers pass them unscaled. The larger parts
 * build on the smaller ones: a linked picture puts a press area around a board picture, and the
 * slideshow fills each slide with a backdrop.
 */
import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { CachedImage, DynamicHeightImage } from '@/components/Pictures';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { openOutside } from '@/shared/openOutside';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { LinkedPicture } from '../settings/common';

// What the pages that are drawn from settings files have in common.

const sides = ['top', 'left', 'bottom', 'width', 'height'] as const;
/**
 * A missing side differs from 0: `placed` leaves out an undefined side but scales and keeps a 0,
 * so `{ top: 10, left: 0 }` yields both.
 */
type Box = Partial<Record<(typeof sides)[number], number>>;

/** Lays something over a board, where its settings file says. */
export const placed = (box: Box): { position: 'absolute' } & Box => ({
  position: 'absolute',
  ...Object.fromEntries(
    sides.flatMap((side) => (box[side] === undefined ? [] : [[side, unit2x(box[side])]])),
  ),
});

/** As wide as the page. It reaches a little under the next row, so that no seam shows. */
export const BoardPicture = ({ uri }: { uri?: string }) => (
  <DynamicHeightImage uri={uri} additionalHeight={unit2x(2)} useBuiltInImageComponent />
);

/** It reaches under the next row as well. */
export const Backdrop = ({ uri, height }: { uri?: string; height: number }) => (
  <CachedImage
    source={uri ? { uri, cache: 'web' } : null}
    style={{ ...layout.overlapped, width: unit2x(360), height: unit2x(height) + 1 }}
  />
);

interface PictureButtonProps {
  uri: string;
  label: string;
  disabled?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/**
 * The picture is stretched over the press area and adds no size of its own, so `style` has to give
 * width and height. The label is what screen readers announce.
 */
export const PictureButton = ({ uri, label, ...props }: PictureButtonProps) => (
  <Pressable role="button" aria-label={label} {...props}>
    <CachedImage source={{ uri, cache: 'web' }} style={StyleSheet.absoluteFill} />
  </Pressable>
);

export function LinkedImage({ uri, navigation, outLinking }: LinkedPicture) {
  const openLink = useOpenLink('OnBoardingEventPage');
  // The two targets don't exclude each other: a row that has both opens both. The outside link is
  // not waited for.
  const open = useDebouncedPress(() => {
    if (navigation) openLink(navigation);
    void openOutside(outLinking?.link);
  }, debounceDefaultTime());
  // This return has to stay below the hooks, which React needs in the same order on every render.
  // Without a target the picture is not announced as a link.
  if (!navigation && !outLinking) return <BoardPicture uri={uri} />;
  return (
    <Pressable role="link" aria-label={t('event/picture')} onPress={open}>
      <BoardPicture uri={uri} />
    </Pressable>
  );
}

/**
 * Sets a stacking order and no shift, which is why the slides stay in place; the higher place lies
 * on top. Rounding gives whole numbers: 0.3 becomes 1 and -0.3 becomes -1. The worklet mark lets
 * Reanimated run it on the UI thread.
 */
function stacked(place: number) {
  'worklet';
  return { zIndex: Math.round(place * 2) };
}

interface StackedSlidesProps {
  uris: string[];
  /**
   * In design points; it sizes the carousel and each picture in it alike.
   */
  height: number;
  interval: number;
  loop: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pictures that take each other's place without moving. */
export const StackedSlides = ({ uris, height, interval, ...props }: StackedSlidesProps) => (
  <Carousel
    {...props}
    data={uris}
    width={unit2x(360)}
    height={unit2x(height)}
    autoplayInterval={interval}
    itemAnimation={stacked}
    renderItem={({ item }) => <Backdrop uri={item} height={height} />}
  />
);

export const EmptyEvent = () => (
  <View style={styles.empty}>
    <Image source={images.emoji_20_emo_20_cry} style={styles.emoji} />
    <Text style={styles.emptyText}>{t('empty/event/title')}</Text>
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', rowGap: unit2x(12), paddingTop: unit2x(160) },
  emoji: { width: unit2x(60), height: unit2x(60) },
  emptyText: { ...font.baseM30, textAlign: 'center', color: color.gray3 },
});
