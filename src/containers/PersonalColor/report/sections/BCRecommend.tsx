/*
 * Shows the creators in a looping carousel with arrows, a progress bar and petals falling over it.
 * The carousel reports each page change, which feeds both the index kept here and the progress
 * bar; arrow presses go the other way, through the carousel's ref. An empty list draws nothing,
 * and with a single creator there is no progress bar and the arrows do nothing.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { SnapProgress, type SnapProgressHandle } from '@/components/Parallax/progress';
import { CachedImage } from '@/components/Pictures';
import { VectorAnimation } from '@/components/VectorAnimation';
import { lottieSources } from '@/entities/mission/lottieSources';
import { t } from '@/store/texts';
import { isIOS } from '@/store/utils/platform';
import { color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { Creator } from '../result';
import { Exit, Title } from './parts';

interface BCRecommendProps {
  personalColorName: string;
  creatorInfos: Creator[];
  onClickCreator: (creator: Creator) => void;
}

/** Creators who suit the colour, one a page. Petals fall anew for each. */
export function BCRecommend({ personalColorName, creatorInfos, onClickCreator }: BCRecommendProps) {
  const carousel = useRef<ComponentRef<typeof Carousel>>(null);
  const progress = useRef<SnapProgressHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  // Used as the key of the animation, so a new count mounts it afresh and it plays once from the
  // start.
  const [shower, setShower] = useState(0);
  // Must stay below the hooks, which React needs to run alike on every render.
  if (creatorInfos.length === 0) return null;

  // The bar is moved through its ref and is absent with one creator, hence the optional call.
  // Coming to page 0 starts no petals here.
  function follow(index: number) {
    setCurrentIndex(index);
    progress.current?.set(index);
    if (index !== 0) setShower((count) => count + 1);
  }

  // Left stops at the first page although the carousel loops, while right isn't held back on the
  // last. The petals start at the press, without waiting for the page to be reported.
  function turn(direction: 'left' | 'right') {
    if (creatorInfos.length === 1 || (direction === 'left' && currentIndex === 0)) return;
    carousel.current?.[direction === 'left' ? 'prev' : 'next']();
    setShower((count) => count + 1);
  }

  // The title takes just the first two words of the name, so '봄 웜톤 라이트' would show as '봄 웜톤'. The
  // petals come after the carousel to lie over it, and let touches through so that the pages below
  // can still be pressed and swiped.
  return (
    <View style={styles.section}>
      <Title accent={personalColorName.split(' ', 2).join(' ')}>
        {` ${t('personalColorResult/BCRecommend/subHeader')}\n${t('personalColorResult/BCRecommend/subHeader2')}`}
      </Title>
      <View style={styles.area}>
        <Carousel
          ref={carousel}
          loop
          data={creatorInfos}
          width={unit2x(360)}
          height={unit2x(184)}
          onIndexChange={follow}
          renderItem={({ item }) => <CarouselItem item={item} onClickCreator={onClickCreator} />}
        />
        <View style={styles.petals}>
          <VectorAnimation
            key={shower}
            source={lottieSources.pc_bc_flowerpowder}
            autoPlay
            loop={false}
            speed={0.9}
            style={layout.flex}
          />
        </View>
        <ArrowButton direction="left" onClick={turn} />
        <ArrowButton direction="right" onClick={turn} />
        {creatorInfos.length > 1 && (
          <SnapProgress
            ref={progress}
            max={creatorInfos.length}
            foregroundColor={color.black3}
            backgroundColor="rgba(0, 0, 0, 0.05)"
          />
        )}
      </View>
    </View>
  );
}

/**
 * The rim reuses the frame's style, so it keeps the frame's size and covers the edge of the
 * smaller photo.
 */
const CarouselItem = ({
  item,
  onClickCreator,
}: {
  item: Creator;
  onClickCreator: (creator: Creator) => void;
}) => (
  <Exit onPress={() => onClickCreator(item)} style={styles.item}>
    <View style={styles.portrait}>
      <CachedImage source={{ uri: item.memImg }} style={styles.photo} />
      <Image source={images.bc_img_pink_rim} style={[StyleSheet.absoluteFill, styles.portrait]} />
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {item.memNm}
    </Text>
    <Text numberOfLines={2} style={styles.tag}>
      {item.tag}
    </Text>
  </Exit>
);

/**
 * The direction names the side it is pinned to, its image and its text. The touch area reaches
 * further towards the middle of the page: for the left arrow it is the right side that gets
 * unit2x(20).
 */
const ArrowButton = ({
  direction,
  onClick,
}: {
  direction: 'left' | 'right';
  onClick: (direction: 'left' | 'right') => void;
}) => (
  <Pressable
    role="button"
    aria-label={t(`personalColorResult/BCRecommend/${direction}`)}
    hitSlop={{ ...getHitslop(10, 10, 10, 10), [direction === 'left' ? 'right' : 'left']: unit2x(20) }}
    onPress={() => onClick(direction)}
    style={[styles.arrow, { [direction]: unit2x(18) }]}
  >
    <Image source={images[`ic_30_${direction}`]} style={styles.arrowIcon} />
  </Pressable>
);

/**
 * The petal box is wider than the carousel, 400 against 360, and is placed from the bottom right
 * with offsets that differ by platform.
 */
const styles = StyleSheet.create({
  section: { marginTop: unit2x(50) },
  area: { alignItems: 'center', marginTop: unit2x(24) },
  petals: {
    position: 'absolute',
    right: unit2x(isIOS() ? -8 : -12),
    bottom: unit2x(isIOS() ? -18 : -20),
    width: unit2x(400),
    height: unit2x(400),
    pointerEvents: 'none',
  },
  item: { width: unit2x(226), alignSelf: 'center', alignItems: 'center' },
  portrait: { ...layout.center, width: unit2x(104), height: unit2x(104) },
  photo: { width: unit2x(88), height: unit2x(92), borderRadius: unit2x(46) },
  name: { ...font.baseB32, marginTop: unit2x(12), textAlign: 'center', color: color.black3 },
  tag: { ...font.baseR26, marginTop: unit2x(4), textAlign: 'center', color: color.primary_pink },
  arrow: { position: 'absolute', top: '20%' },
  arrowIcon: { width: unit2x(30), height: unit2x(30) },
});
