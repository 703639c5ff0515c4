/*
 * Draws a trend as a square card for a list: a picture or a video under two gradients, with
 * titles, a count and a badge for its kind. `toCard` turns the record into plain props, and
 * `TrendItem` takes these along with `isShowing` and `onClick` from the list. Media exist only
 * while the screen has the focus, and a video plays only while its card is showing.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Gradient } from '@/components/Drawing/Gradient';
import { StagingLabel } from '@/components/Layout/StagingLabel';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { bg, c, font, layout, softTextShadow, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { DirectVideoPlayer } from '@/video-player/direct/DirectVideoPlayer';
import type { LikeType } from '../detail/CommentBar';
import {
  getRecruitingType,
  isVideoFile,
  trendPictureUri,
  trendTypes,
  type RecruitingType,
  type TrendRecord,
} from '../trend';

interface DescriptionProps {
  subTitle: string;
  mainTitle: string;
  likeCount: number;
  likeType: LikeType;
}

/**
 * Likes and comments make one number: 30 and 4 show as 34, and a missing comment count adds 0.
 * `||` lets an empty brand name fall back to the general title, which `??` would not. `as const`
 * keeps `likeType` as "like" or "expect" instead of any string, as `Description` requires.
 */
export function toCard(trend: TrendRecord) {
  const { id, header, likes, commentCnt } = trend;
  const isMagazine = trend.contentType === trendTypes.magazine;
  return {
    bbsId: String(id),
    backgroundUri: trendPictureUri(header.image),
    thumbnail: header.thumbnail,
    subTitle: isMagazine ? t('trend/magazine') : header.brandName || t('trend/title'),
    mainTitle: header.title,
    likeCount: likes + (commentCnt ?? 0),
    likeType: isMagazine ? 'like' : 'expect',
    recruitingType: getRecruitingType(trend),
  } as const;
}

/**
 * A count of 0 hides the whole row. The comparison matters: `likeCount &&` would hand React Native
 * a bare 0 outside a `Text`, which it doesn't accept.
 */
const Description = ({ subTitle, mainTitle, likeCount, likeType }: DescriptionProps) => (
  <View style={styles.description}>
    <Text style={[font.baseB28, styles.words]}>{subTitle}</Text>
    <Text style={[font.baseB44, styles.words]}>{mainTitle}</Text>
    {likeCount > 0 && (
      <View style={styles.likes}>
        <Image
          source={likeType === 'expect' ? images.emoticon_100_fire : images.emoticon_100_thumbsup}
          style={styles.emoji}
        />
        <Text style={[font.numberB28, styles.words]}>{toCommaNumber(likeCount)}</Text>
        <Text style={[font.baseM26, styles.words]}>
          {t(likeType === 'expect' ? 'trend/expect' : 'trend/like')}
        </Text>
      </View>
    )}
  </View>
);

/**
 * A kind that isn't listed gets no badge.
 */
const badges: Partial<Record<RecruitingType, PackagedImage>> = {
  recruiting: images.icon_trend_recruiting,
  survey: images.tag_big_survey,
  sampling: images.tag_big_sampling,
};

const RecruitingIcon = ({ recruitingType }: { recruitingType: RecruitingType }) =>
  badges[recruitingType] && (
    <Image
      role="img"
      aria-label={t(`trend/badge/${recruitingType}`)}
      source={badges[recruitingType]}
      style={styles.badge}
    />
  );

/**
 * Follows `toCard`, so a field added there becomes a prop here and, unless it is taken out by
 * name, goes on to `Description` with `words`.
 */
type TrendItemProps = ReturnType<typeof toCard> & { isShowing: boolean; onClick: () => void };

export function TrendItem({
  bbsId,
  backgroundUri,
  thumbnail,
  recruitingType,
  isShowing,
  onClick,
  ...words
}: TrendItemProps) {
  // Without the focus, picture and video are unmounted, not just paused; the card keeps its gray
  // ground and its words.
  const isFocused = useIsFocused();
  const isVideo = isVideoFile(backgroundUri);
  // A video can't serve as a picture, so its thumbnail stands in. It lies below the player, whose
  // ground is made transparent so that the still shows until the video draws. Without a thumbnail
  // the player keeps its own ground.
  const still = isVideo ? trendPictureUri(thumbnail) : backgroundUri;
  return (
    <Pressable role="link" onPress={onClick}>
      <View style={styles.card}>
        {isFocused && !!still && <CachedImage source={{ uri: still }} style={StyleSheet.absoluteFill} />}
        {isFocused && isVideo && (
          <DirectVideoPlayer
            uri={backgroundUri}
            pauseVideo={!isShowing}
            resizeMode="cover"
            style={[StyleSheet.absoluteFill, !!still && styles.clear]}
          />
        )}
        <Gradient colors={['#00000019', '#00000000']} style={StyleSheet.absoluteFill} />
        <Gradient colors={['#00000000', '#00000066']} style={StyleSheet.absoluteFill} />
        <Description {...words} />
        <StagingLabel text={`Trend ID : ${bbsId}`} />
      </View>
      <RecruitingIcon recruitingType={recruitingType} />
    </Pressable>
  );
}

/**
 * The badge reaches 3 units past the right edge and 10 below the bottom. It is therefore drawn
 * beside the card and not in it, where `overflow: 'hidden'` would cut it off; whatever stands
 * below needs room for those 10 units.
 */
const styles = StyleSheet.create({
  card: {
    // Its words are white, also before the picture comes.
    ...bg.gray_700,
    width: unit2x(336),
    height: unit2x(336),
    borderRadius: unit2x(10),
    overflow: 'hidden',
  },
  clear: { backgroundColor: 'transparent' },
  description: { position: 'absolute', left: unit2x(12), bottom: unit2x(20), maxWidth: unit2x(300) },
  words: { ...c.white, ...softTextShadow(4) },
  likes: { ...layout.flexRow, gap: unit2x(4), marginTop: unit2x(10) },
  emoji: { width: unit2x(20), height: unit2x(20) },
  badge: {
    position: 'absolute',
    right: unit2x(-3),
    bottom: unit2x(-10),
    width: unit2x(83),
    height: unit2x(85),
  },
});
