/*
 * Draws one page of the hot contents: a picture, a muted and repeating video over it and a
 * gradient on top, then the header, the texts, the goods and an optional link button. `pause` is
 * decided outside and does two things at once: it halts the video and hides the page from screen
 * readers. A press on the link button is logged first and then opens the link. The backdrop and
 * the swaying arrow take no touches, so a swipe that starts on them isn't lost.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CountViewForAd } from '@/components/AdTracking';
import { Looping } from '@/components/Animation/Looping';
import { Gradient } from '@/components/Drawing/Gradient';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { VideoView } from '@/platform/video';
import { openNotificationLink, type PushLink } from '@/shared/links';
import { HOTS_DETAIL, HOTS_LINKING } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { HotContentItem } from '../contents/hots';
import { Tip } from '../sections/parts';
import { ContentsItems } from './ContentsItems';
import { Header } from './Header';
import { logPageClick } from './logs';

/**
 * With no starting point given, the movement begins at the arrow's own place. `alternate` runs
 * every second round backwards: 300 ms to the left by 10 units, then 300 ms back, so there is no
 * jump between rounds.
 */
const swaying = {
  animationName: { to: { transform: [{ translateX: unit2x(-10) }] } },
  animationDuration: 300,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease',
} as const;

/** Shows that there is more to the right. */
function Next() {
  return (
    <Looping animation={swaying} style={styles.next}>
      <Image source={images.next_left} style={styles.nextPicture} />
    </Looping>
  );
}

/**
 * `link` is passed beside `item` because the page has already found it present and not empty, so
 * no second test is needed here.
 */
function LinkButton({ item, link }: { item: HotContentItem; link: PushLink }) {
  const navigation = useNavigation();
  const open = useDebouncedPress(() => {
    // A missing `link.link` is sent as null, which keeps the field in the event. The log comes
    // before the link is opened, while this page is still the current one.
    logPageClick(item, HOTS_LINKING, { link: link.link ?? null, type: 'link' });
    openNotificationLink(undefined, link, 'HotsDetail', navigation);
  });
  return (
    <Pressable role="link" onPress={open} style={styles.link}>
      <Text style={styles.linkText}>{t('see/contents')}</Text>
      <Image source={images.ic_12_next} style={styles.arrow} />
    </Pressable>
  );
}

interface ItemProps {
  item: HotContentItem;
  /** Another page is the current one. */
  pause: boolean;
  isVisibleNext: boolean;
}

export const Item = memo(function Item({ item, pause, isVisibleNext }: ItemProps) {
  // Without a video the picture alone fills the page. Ad counting needs both `isAd` and an `adId`.
  // An empty link object is truthy, so its keys are counted before the button is drawn: {} gives 0
  // and no button.
  const { thumbnail, video, sticker, title, subTitle, link, isAd, adId } = item;
  return (
    <View aria-hidden={pause} style={layout.flex}>
      <View style={styles.backdrop}>
        <CachedImage source={thumbnail} style={StyleSheet.absoluteFill} />
        {video && (
          <VideoView
            source={video}
            paused={pause}
            muted
            volume={0}
            repeat
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
        )}
        <Gradient
          colors={['#00000033', '#00000000', '#00000066']}
          locations={[0, 0.3, 1]}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <Header item={item} />
      <View style={styles.content}>
        {isAd && adId ? <CountViewForAd id={adId} location={HOTS_DETAIL} /> : null}
        <View>
          <Tip text={sticker} />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.subTitle}>{subTitle}</Text>
        </View>
        <ContentsItems item={item} />
        {link && Object.keys(link).length > 0 && <LinkButton item={item} link={link} />}
      </View>
      {isVisibleNext && <Next />}
    </View>
  );
});

/**
 * `content` pushes its children to the bottom, and its top margin of 110 units replaces the
 * general 20, keeping tall contents away from the upper edge. `top: '50%'` puts the upper edge of
 * the arrow at half height, not its middle.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  content: {
    flex: 1,
    justifyContent: 'flex-end',
    rowGap: unit2x(20),
    margin: unit2x(20),
    marginTop: unit2x(110),
  },
  title: { ...font.baseB48, ...line2x(28), color: color.white },
  subTitle: { ...font.baseM28, ...line2x(18), letterSpacing: -0.2, marginTop: unit2x(4), color: color.white },
  link: {
    ...layout.center,
    height: unit2x(50),
    flexDirection: 'row',
    columnGap: unit2x(4),
    borderRadius: unit2x(5),
    backgroundColor: color.white,
  },
  linkText: { ...font.baseB28, color: color.black3 },
  arrow: { width: unit2x(12), height: unit2x(12) },
  next: { position: 'absolute', top: '50%', right: unit2x(10), pointerEvents: 'none' },
  nextPicture: { width: unit2x(100), height: unit2x(48) },
});
