/*
 * Draws one picture row of an event page: a board picture with an optional cover, slider and
 * animation stacked around it. The parameters come from the row, or from its `completeParams` once
 * everything is completed. A press may log, hand an event to the page and open a link, in that
 * order; a row with none of these isn't pressable.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { InfinityLoopAnimation } from '@/components/Animation';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { DynamicWidthImage } from '@/components/Pictures/proportions';
import { VectorAnimation, type AnimationData } from '@/components/VectorAnimation';
import { lottieSources } from '@/entities/mission/lottieSources';
import { BoardPicture, placed } from '@/entities/mission/page/pieces';
import { isCompletedAll } from '@/entities/mission/seasonEvents';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import type { ChallengePageEvent, ImageRowParams, ImageSlide } from './settings';

/**
 * Stands at the top unless `bottom` is given; a `bottom` of 0 counts as given.
 */
function ImageSlider({ images, flowDuration, flowLength, height = 0, bottom }: ImageSlide) {
  // A missing value turns into NaN, and NaN plus anything stays NaN. So one check of the sum
  // covers both: a duration of 8000 without a length still gives the carousel, and only two
  // numbers give the endless strip.
  const [duration, length] = [Number(flowDuration), Number(flowLength)];
  return (
    <View
      style={[
        placed({ width: 360, height, ...(bottom === undefined ? { top: 0 } : { bottom }) }),
        styles.slider,
      ]}
    >
      {Number.isNaN(duration + length) ? (
        <Carousel
          data={images}
          loop
          autoplayInterval={1250}
          width={unit2x(360)}
          height={unit2x(height)}
          renderItem={({ item }) => <CachedImage source={item} style={layout.flex} />}
        />
      ) : (
        <InfinityLoopAnimation
          horizontal
          duration={duration}
          loopLength={-unit2x(length)}
          style={styles.strip}
        >
          {images.map(({ uri }, place) => (
            <DynamicWidthImage key={place} uri={uri} />
          ))}
        </InfinityLoopAnimation>
      )}
    </View>
  );
}

export function ImageRow({
  params,
  onEvent,
}: {
  params: ImageRowParams;
  onEvent: (event: ChallengePageEvent) => void;
}) {
  const isCompleted = useAppSelector(isCompletedAll);
  // Height and slide stay those of the row itself, even when `completeParams` takes over the rest.
  const { height, slide, completeParams } = params;
  // `completeParams` replaces the row's parameters as a whole. A field that it leaves out, such as
  // `navigation`, is then unset and doesn't fall back to the row's.
  const { uri, backgroundColor, coverImageUri, lottie, log, event, navigation } =
    (isCompleted && completeParams) || params;
  const openLink = useOpenLink('EventPageChallenge');
  const press = useDebouncedPress(() => {
    if (log) logEvent(log.name, log.params);
    if (event) onEvent(event);
    if (navigation) openLink(navigation);
  });

  // A name that `lottieSources` lacks gives no source, and the row shows without an animation.
  const source: AnimationData | undefined = lottie && lottieSources[lottie.name];
  const animation = source && (
    <VectorAnimation
      source={source}
      autoPlay
      loop
      style={[styles.animation, { aspectRatio: source.w / source.h }]}
    />
  );
  // Without a height the row is as tall as its contents make it.
  const style = { backgroundColor, height: height && unit2x(height) };
  // Later layers cover earlier ones: a background animation lies beneath the picture, any other on
  // top of everything.
  const layers = (
    <>
      {lottie?.isBackground && animation}
      <BoardPicture uri={uri} />
      {coverImageUri ? <CachedImage source={{ uri: coverImageUri }} style={StyleSheet.absoluteFill} /> : null}
      {slide && <ImageSlider {...slide} height={slide.height ?? height} />}
      {!lottie?.isBackground && animation}
    </>
  );
  if (!log && !event && !navigation) return <View style={style}>{layers}</View>;
  return (
    <Pressable
      role="button"
      aria-label={event?.type === 'appliedGiveaways' ? event.params.title : t('event/picture')}
      onPress={press}
      style={style}
    >
      {layers}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  animation: { position: 'absolute', top: 0, left: 0, width: unit2x(360) },
  slider: { overflow: 'hidden' },
  strip: { flex: 1, flexDirection: 'row' },
});
