/*
 * Draws one review: its author, the first of its media and the text, all within a link. A photo is
 * simply shown, while a video goes to ReviewVideo, which switches between a thumbnail with a play
 * button and the player. What it shows depends on two visibility flags passed down from the
 * carousel and on whether the video has been seen before.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { MEDIA_TYPE, type WidgetArticle } from '@/api/endpoints/widget';
import { WebCacheImage } from '@/components/Pictures';
import { isProduction } from '@/config/environment';
import { VideoView } from '@/platform/video';
import { moveToLink } from '@/shared/links';
import { t } from '@/store/texts';
import { getVideoOutputUrl, makeReviewVideoThumbnail } from '@/store/urls/media';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Author } from './parts';

/**
 * The horizontal flag says whether the review is visible within its row, the vertical one whether
 * the whole card is on the screen.
 */
interface Sight {
  horizontalInViewPort: boolean;
  verticalInViewPort: boolean;
}

/** Starts by itself only the first time it is seen. */
function ReviewVideo({ url, horizontalInViewPort, verticalInViewPort }: Sight & { url: string }) {
  const [state, setState] = useState({ isVisible: false, isPlaying: false, isFirstTime: true });
  // Adjusts the state during rendering, so React renders again before anything outdated is shown.
  // It ends after one round because isVisible then equals the prop. The first sight gives visible
  // and playing; scrolled away, both turn false; back again, it is visible but not playing, as
  // isFirstTime is already false. While the card is off the screen vertically nothing changes.
  if (verticalInViewPort && horizontalInViewPort !== state.isVisible)
    setState({
      isVisible: horizontalInViewPort,
      isPlaying: horizontalInViewPort && state.isFirstTime,
      isFirstTime: false,
    });
  // Makes a handler for pressing play, reaching the end and failing. It changes only isPlaying, on
  // top of the latest state, so the visibility is preserved.
  const play = (isPlaying: boolean) => () => setState((old) => ({ ...old, isPlaying }));

  if (state.isPlaying && state.isVisible)
    return (
      <VideoView
        source={{ uri: getVideoOutputUrl(url) }}
        muted={isProduction()}
        style={styles.film}
        onEnd={play(false)}
        onError={play(false)}
      />
    );
  // The play button lies inside the review's link. The inner Pressable takes the touch, so
  // pressing it starts the video without opening the review.
  return (
    <>
      <WebCacheImage
        source={{ uri: makeReviewVideoThumbnail(url) }}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
      <Pressable
        role="button"
        aria-label={t('matching/review/play')}
        style={styles.cover}
        onPress={play(true)}
      >
        <Image source={images.icon_40_px_play} style={styles.play} />
      </Pressable>
    </>
  );
}

export function RecommendReview({
  reviewInfo: { link, user, mediaList, content },
  ...sight
}: Sight & { reviewInfo: WidgetArticle }) {
  // Only the first entry is used. Without one the grey box is left out too, and the text follows
  // the author directly.
  const media = mediaList?.[0];
  return (
    <Pressable role="link" style={styles.review} onPress={() => link && moveToLink(link)}>
      <Author user={user} />
      {media && (
        <View style={styles.media}>
          {media.type === MEDIA_TYPE.Video ? (
            <ReviewVideo url={media.url} {...sight} />
          ) : (
            <WebCacheImage source={{ uri: media.url }} style={StyleSheet.absoluteFill} />
          )}
        </View>
      )}
      <Text numberOfLines={4} style={styles.content}>
        {content}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  review: { width: unit2x(180), gap: unit2x(8) },
  media: {
    height: unit2x(180),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    backgroundColor: color.gray_50,
  },
  film: { ...StyleSheet.absoluteFill, backgroundColor: color.black },
  cover: { ...StyleSheet.absoluteFill, ...layout.center, backgroundColor: 'rgba(59, 59, 59, 0.5)' },
  play: { width: unit2x(40), height: unit2x(40) },
  content: { ...font.baseR26, lineHeight: unit2x(19), color: color.gray_800 },
});
