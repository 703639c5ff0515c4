/*
 * Draws one advertising slide as a pressable picture and tells its parent when it comes into sight
 * or is pressed. It keeps no state of its own: the slide goes back with each callback, so one pair
 * of handlers can serve many slides.
 */
import { Image, Pressable, View } from 'react-native';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { getAdBannerImage } from '@/store/urls/media';
import { attachWebCache } from '@/store/webCache';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CountViewForAd, InViewPort } from '../AdTracking';
import { CachedImage } from '../Pictures';
import type { Slide } from './slides';

interface AdSlideProps {
  slide: Slide;
  /** Where its views are counted. */
  placement: string;
  size: { width: number; height: number };
  /**
   * Offsets of the small ad mark from the edges of the slide, as it is positioned absolutely.
   */
  adPosition: { top?: number; right?: number; bottom?: number; left?: number };
  /**
   * Called with false as well, when the slide is not in view in both directions.
   */
  onSight: (slide: Slide, isOnScreen: boolean) => void;
  onPress: (slide: Slide) => void;
}

export function AdSlide({ slide, placement, size, adPosition, onSight, onPress }: AdSlideProps) {
  // While the screen is not shown, the watching for visibility is switched off.
  const isFocused = useIsShown();
  return (
    <InViewPort
      disabled={!isFocused}
      onChange={(vertical, horizontal) => onSight(slide, vertical && horizontal)}
    >
      <Pressable role="link" aria-label={t('ad/label', { name: slide.info })} onPress={() => onPress(slide)}>
        <CachedImage
          source={attachWebCache({ uri: getAdBannerImage(slide.image) })}
          style={[size, { borderRadius: unit2x(5) }]}
        />
        {slide.params.adYn === 'Y' && (
          <View style={[{ position: 'absolute' }, adPosition]}>
            <Image source={images.ad} style={{ width: unit2x(18), height: unit2x(12) }} />
          </View>
        )}
        <CountViewForAd id={slide.id} location={placement} />
      </Pressable>
    </InViewPort>
  );
}
