/*
 * Draws two looping banner carousels for the home page: a large one with pictures or videos and
 * titles, and a slim strip of pictures. Both move on by themselves while the parent says they are
 * visible, and both log a click before following the banner's target. The large one also keeps the
 * current index for its progress badge and pauses its videos when the screen is not shown.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Carousel } from '@/components/Carousel';
import { Progress, SnapSection } from '@/components/Parallax';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { navigatePage } from '@/shared/links';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { color, font, softTextShadow, unit2x } from '@/theme';
import { Thumbnail } from '@/video-player/Thumbnail';
import type { ContentOf } from '../contents/assemble';
import { contentWidth, sectionStyles } from './parts';

/** In units of the design. */
export const mainBannerContentHeight = 180;
/**
 * Already scaled, unlike the height above, which has to go through unit2x where it is used.
 * Scaling this one again would make the strip the wrong height.
 */
export const SLIDE_BANNER_HEIGHT = unit2x(60);

const INTERVAL = 4000;
/**
 * Compared with a zero-based index, so banners 0, 1 and 2 get high priority and those from index 3
 * on do not.
 */
const LOADED_FIRST = 3;

/**
 * While isVisible is false, both carousels get undefined in place of an interval, so they stay
 * mounted but are given no autoplay.
 */
type BannersProps<Banners> = { banners: Banners; isVisible: boolean };

export const MainBanner = memo(function MainBanner({
  banners,
  isVisible,
}: BannersProps<ContentOf<'MainBanner'>>) {
  const openLink = useOpenLink('Home');
  // A second condition for videos alone: one is paused unless the section is visible and this is
  // true as well.
  const isFocused = useIsShown();
  // Zero-based, and used just for the badge, which adds one. The state outlives a change of the
  // list, hence the cap there: with 4 stored and a new list of 3 banners, the badge reads 3 of 3
  // rather than 5 of 3. A single banner has no badge.
  const [current, setCurrent] = useState(0);
  const height = unit2x(mainBannerContentHeight);

  function open({ id, title, navigationParams }: (typeof banners)[number]) {
    logEvent('click_banner', { from: 'Home_Main', banner_id: id, banner_name: title });
    // A banner may have no target. Its click is logged all the same, and nothing opens.
    if (navigationParams) openLink(navigationParams);
  }

  // A banner without a title has no words on its cover, so it gets a generic label instead.
  return (
    <View>
      <SnapSection
        data={banners}
        width={contentWidth}
        height={height}
        loop
        autoplayInterval={isVisible ? INTERVAL : undefined}
        showProgress={false}
        onIndexChange={setCurrent}
        renderItem={({ item, index, normalizedScroll }) => (
          <Thumbnail
            backgroundSource={item.image}
            backgroundVideoUri={item.videoUri}
            backgroundVideoPause={!isVisible || !isFocused}
            videoResizeMode="cover"
            height={height}
            normalizedScroll={normalizedScroll}
            isHighPriority={index < LOADED_FIRST}
            label={item.title ? undefined : t('see/contents')}
            onClick={() => open(item)}
            coverComponent={
              item.title ? (
                <>
                  <Text style={styles.title}>{item.title}</Text>
                  {item.subTitle ? <Text style={sectionStyles.subCaption}>{item.subTitle}</Text> : null}
                </>
              ) : null
            }
          />
        )}
      />
      {banners.length > 1 && (
        <View style={styles.badge}>
          <Progress current={Math.min(current + 1, banners.length)} max={banners.length} />
        </View>
      )}
    </View>
  );
});

export const SlideBanner = memo(function SlideBanner({
  banners,
  isVisible,
}: BannersProps<ContentOf<'SlideBanner'>>) {
  const navigation = useNavigation();

  // The target is taken apart in the parameter list, so directNavigationParams must be present on
  // these banners, while the large ones may lack a target.
  function open({ id, title, directNavigationParams: { page, uri, params } }: (typeof banners)[number]) {
    logEvent('click_banner', { banner_id: id, banner_name: title, from: 'Home_Sub' });
    navigatePage(navigation, page, uri, params);
  }

  // The strips are bare pictures, so the label tells them apart by position: index 0 of 3 banners
  // is given as position 1 with count 3.
  return (
    <Carousel
      data={banners}
      width={contentWidth}
      height={SLIDE_BANNER_HEIGHT}
      loop
      autoplayInterval={isVisible ? INTERVAL : undefined}
      renderItem={({ item, index }) => (
        <Pressable
          role="link"
          aria-label={t('banner/open', { position: index + 1, count: banners.length })}
          onPress={() => open(item)}
        >
          <CachedImage source={item.image} style={styles.strip} />
        </Pressable>
      )}
    />
  );
});

/**
 * The badge ignores touches, so a press on it reaches the banner beneath.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB44, ...softTextShadow(5), lineHeight: unit2x(26), color: color.white },
  badge: { position: 'absolute', top: unit2x(10), right: unit2x(10), pointerEvents: 'none' },
  strip: { width: contentWidth, height: SLIDE_BANNER_HEIGHT },
});
