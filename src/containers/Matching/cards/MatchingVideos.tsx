/*
 * Shows a carousel of videos for a skin type or a personal colour. The topic selects the card to
 * request and a pair of titles: one that names the user's own type, and a general one for when it
 * isn't known. The type itself is read from hooks and stays out of the request, so MatchingVideos
 * fetches again whenever the name it shows appears or changes.
 */
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { WidgetVideo } from '@/api/endpoints/widget';
import { WebCacheImage } from '@/components/Pictures';
import { usePersonalColor } from '@/entities/personalColor/usePersonalColor';
import { useSkinType } from '@/entities/skinType/useSkinType';
import { Clock } from '@/entities/video/Clock';
import { moveToLink } from '@/shared/links';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { cardRequest, topicOf, useWidget, type CardProps, type Topic } from '../widget';
import { CommonCarousel, hashtags } from './parts';

const tones: Record<string, string> = { WS: '봄웜톤', WA: '가을웜톤', CS: '여름쿨톤', CW: '겨울쿨톤' };
/**
 * Only the first two letters of the code matter: any code that starts with "WS" gives 봄웜톤. A
 * prefix missing from the table gives the general word 퍼스널컬러, so the title is never left with a
 * gap.
 */
const changeNameFromCodeToToneName = (code: string) => tones[code.slice(0, 2)] ?? '퍼스널컬러';

/**
 * The texts under myTitle are called with a name, those under title without one. The const
 * assertion keeps the literal strings in the types instead of widening them to string.
 */
const cards = {
  skin: { card: 'RecommendVideoSkin', title: 'matching/video/skin', myTitle: 'matching/video/mySkin' },
  personalColor: {
    card: 'RecommendVideoPersonalColor',
    title: 'matching/video/personalColor',
    myTitle: 'matching/video/myPersonalColor',
  },
} as const;

/**
 * A missing duration counts as 0 seconds, so the clock is drawn in any case. The creator's line
 * also stays, blank, when there is no user.
 */
const MatchingVideoCard = ({
  videoInfo: { link, imageUrl, duration = 0, name, tagList, user },
}: {
  videoInfo: WidgetVideo;
}) => (
  <Pressable role="link" style={styles.card} onPress={() => link && moveToLink(link)}>
    <View style={styles.picture}>
      <WebCacheImage source={{ uri: imageUrl }} style={StyleSheet.absoluteFill} />
      <View style={styles.clock}>
        <Clock seconds={duration} />
      </View>
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    {!!tagList?.length && (
      <Text numberOfLines={1} style={styles.tags}>
        {hashtags(tagList)}
      </Text>
    )}
    <Text numberOfLines={1} style={styles.creator}>
      {user?.name}
    </Text>
  </Pressable>
);

function MatchingVideos({ topic, refreshing }: CardProps & { topic: Topic }) {
  const { card, title, myTitle } = cards[topic];
  // Both hooks run whatever the topic is, since hooks must not be called conditionally; only one
  // result is used.
  const [skinType, own] = [useSkinType(), usePersonalColor()];
  // A skin type brings its own name, while a personal colour's is worked out from its code. The
  // result is falsy as long as the type is unknown, and both the title and the effect below rely
  // on that.
  const name = topic === 'skin' ? skinType?.name : own && changeNameFromCodeToToneName(own.code);
  const { data, refetch } = useWidget(
    {
      ...cardRequest(card),
      method: 'RECOMMENDATION_BY_BEAUTY',
      category: 'VIDEO',
      topic: topicOf(topic),
      language: 'ko',
    },
    refreshing,
  );

  // The request doesn't name the type, so the cache can't know that its answer is for another.
  const askAgain = useEffectEvent(() => void refetch({ cancelRefetch: false }));
  // This also runs on mounting when the name is already known. With cancelRefetch set to false, a
  // request that is still running is joined rather than cancelled and sent again. The effect event
  // reads the latest refetch, so the name can be the only dependency.
  useEffect(() => {
    if (name) askAgain();
  }, [name]);

  if (!data?.videoList) return null;
  return (
    <CommonCarousel
      title={name ? t(myTitle, name) : t(title)}
      data={data.videoList}
      initialNumToRender={2}
      renderItem={({ item }) => <MatchingVideoCard videoInfo={item} />}
    />
  );
}

export const MatchingVideoPersonalColor = (props: CardProps) => (
  <MatchingVideos {...props} topic="personalColor" />
);

export const MatchingVideoSkin = (props: CardProps) => <MatchingVideos {...props} topic="skin" />;

const styles = StyleSheet.create({
  card: { width: unit2x(260), gap: unit2x(3) },
  picture: {
    height: unit2x(146),
    marginBottom: unit2x(6),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    backgroundColor: color.gray_50,
  },
  clock: { position: 'absolute', right: unit2x(6), bottom: unit2x(6) },
  name: { ...font.baseM28, lineHeight: unit2x(20), color: color.gray_900 },
  tags: { ...font.baseR24, color: color.blue1 },
  creator: { ...font.baseR24, color: color.gray_400 },
});
