/*
 * Draws a recommended video as a card: the picture with its length, the texts, and under them a
 * row for each cosmetic. The card and the rows share one handler, which logs the press and then
 * opens the video page. A row also passes the id of its cosmetic along, so the page learns which
 * one was pressed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { recordContentVideo } from '@/shared/contentActions';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CosmeticsHorizontal } from '../cosmetic/CosmeticsHorizontal';
import { Clock } from './Clock';
import type { RecommendedVideoContent } from './recommended';

/**
 * Decides whether the title gets one line or two. 15 characters still get one; 16, or a line break
 * in a shorter title, get two. `length` counts UTF-16 units, so an emoji can count as two or more.
 */
export const isTitleLong = (title: string) => title.includes('\n') || title.length > 15;

/** A creator's video with the cosmetics in it. Any press opens the video. */
export const RecommendedVideo = memo(function RecommendedVideo({
  recommendType: type,
  contextForRecommend: { model, category },
  videoId,
  thumbnail,
  title,
  desc,
  duration,
  cosmetics,
  creator,
}: RecommendedVideoContent) {
  const open = useDebouncedPress((initialCosmetic?: RecommendedVideoContent['cosmetics'][number]['id']) => {
    // Only personal recommendations are recorded. This id has an underscore between its halves,
    // while `mov_id` in the log below has none, so the two can't be compared as they are.
    if (type === 'personal') recordContentVideo(`${videoId.memId}_${videoId.movId}`);
    logEvent('Home_click_video', {
      mov_id: `${videoId.memId}${videoId.movId}`,
      mov_name: title,
      type,
      model,
      category,
    });
    // `initialCosmetic` is undefined when the picture or the texts were pressed.
    navigation.push('VideoDetail', { item: videoId, initialCosmetic });
  });

  // The card calls `open()` through an arrow function, because passed directly it would receive
  // the press event as `initialCosmetic`. The rows use their index as key, so a cosmetic that
  // occurs twice causes no duplicate keys.
  return (
    <View style={[styles.section, cosmetics.length > 0 && styles.withRows]}>
      <Pressable role="link" onPress={() => open()}>
        <View>
          <CachedImage source={thumbnail} style={styles.picture} />
          <View style={styles.clock}>
            <Clock seconds={duration} />
          </View>
        </View>
        <View style={styles.texts}>
          {desc !== '' && (
            <Text numberOfLines={1} style={styles.desc}>
              {desc}
            </Text>
          )}
          <Text numberOfLines={isTitleLong(title) ? 2 : 1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.creator}>
            {creator.name}
          </Text>
        </View>
      </Pressable>
      {cosmetics.map((cosmetic, index) => (
        <Pressable key={index} role="link" onPress={() => open(cosmetic.id)} style={styles.row}>
          <CosmeticsHorizontal
            cosmetics={cosmetic}
            theme="dark"
            rightComponent={<CachedImage source={images.time_bt_circle_m} style={styles.play} />}
          />
        </Pressable>
      ))}
    </View>
  );
});

/**
 * `clock` is placed against the inner View that wraps just the picture, so its distances count
 * from the picture's corner and not from that of the whole card.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: color.gray_850 },
  withRows: { paddingBottom: unit2x(5) },
  picture: { width: '100%', height: unit2x(184) },
  clock: { position: 'absolute', right: unit2x(4), bottom: unit2x(4) },
  texts: { width: unit2x(260), marginLeft: unit2x(15), marginVertical: unit2x(20) },
  desc: { ...font.baseR28, lineHeight: unit2x(18), marginBottom: unit2x(7), color: '#fff27a' },
  title: { ...font.baseSB36, lineHeight: unit2x(24), color: color.white },
  creator: { ...font.baseR26, lineHeight: unit2x(18), marginTop: unit2x(2), color: color.gray6 },
  row: { marginHorizontal: unit2x(15), marginBottom: unit2x(14) },
  play: { width: unit2x(28), height: unit2x(28), marginLeft: unit2x(34) },
});
