/*
 * Draws one card of the face matching result: the creator with rank and match percentage, a heart,
 * tags, videos, and buttons for the pouch and for sharing. The member row supplies all the
 * content, and the rank is decided by the parent. The like state is read from the shared
 * creatorLikes switches rather than from the row, and the presses are handed to memberActions.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { FaceMatchMember } from '@/api/endpoints/matching';
import { Button } from '@/components/HomeBlock/Button';
import { CachedImage } from '@/components/Pictures';
import { creatorLikes } from '@/entities/like/switches';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { getYoutubeThumbnailUrl } from '@/store/urls/content';
import { parseList } from '@/store/utils/parse';
import { color, font, layout, unit2x, windowH } from '@/theme';
import { images } from '@/theme/images';
import { CreatorPicture } from './CreatorPicture';
import { heartOf, openPouch, openVideo, setLiked, share } from './memberActions';
import type { FaceMatchVideo } from './model';

/**
 * The member's MOV_URL holds a whole list of videos to be parsed, while the MOV_URL of each parsed
 * video is the address its thumbnail is made from. The portrait shrinks on low windows: a height
 * of 640 gives size 90, and 650 already gives 124.
 */
export function MatchResultItem({ member, rank }: { member: FaceMatchMember; rank: number }) {
  const screen = useScreen();
  const isLiked = creatorLikes.use(heartOf(member));
  // Used by both the creator area and the pouch button, so the two share one debounce.
  const goPouch = useDebouncedPress(() => openPouch(member));
  // A hook can't be called inside the map over the videos, so one handler serves them all and
  // takes the video as its argument.
  const goVideo = useDebouncedPress((video: FaceMatchVideo) => openVideo(member, video));
  // The wanted state is passed, not a request to toggle, so it depends on the isLiked of the
  // latest render.
  const like = useSingleRunCallback(() => setLiked(member, !isLiked));
  const onShare = useSingleRunCallback(() => share(member, screen.isShown));
  // The check matters for an empty note: splitting '' gives one empty string, which would show as
  // a lone '#'. A note of 'a,b' gives #a and #b.
  const tags = member.MEM_NOTE ? member.MEM_NOTE.split(',') : [];

  return (
    <View role="article" style={styles.card}>
      <Pressable role="link" style={styles.creator} onPress={goPouch}>
        <Text numberOfLines={1} style={styles.rank}>{`${rank}위 ${member.CONF_ID}%`}</Text>
        <CreatorPicture uri={member.MEM_IMG} size={unit2x(windowH() < 650 ? 90 : 124)} />
        <Text style={styles.name}>{member.MEM_NM}</Text>
      </Pressable>
      <Pressable
        role="checkbox"
        aria-label={t('faceMatching/result/like')}
        aria-checked={isLiked}
        hitSlop={layout.hitSlop}
        style={styles.heart}
        onPress={() => void like()}
      >
        <Image source={isLiked ? images.icon_like_pink : images.icon_like_black} style={styles.icon} />
      </Pressable>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tags}>
        {tags.map((tag, index) => (
          <Text key={index} style={styles.tag}>{`#${tag}`}</Text>
        ))}
      </ScrollView>
      <View style={styles.row}>
        {parseList<FaceMatchVideo>(member.MOV_URL).map((video) => (
          <Pressable key={video.MOV_ID} role="link" style={styles.video} onPress={() => goVideo(video)}>
            <View style={styles.still}>
              <CachedImage
                source={{ uri: getYoutubeThumbnailUrl(video.MOV_URL) }}
                style={StyleSheet.absoluteFill}
              />
              <Image source={images.icon_timejump_pink_circle} style={styles.icon} />
            </View>
            <Text numberOfLines={2} style={styles.title}>
              {video.MOV_NM}
            </Text>
          </Pressable>
        ))}
      </View>
      <View style={styles.row}>
        <Button fill round bold containerStyle={styles.button} onPress={goPouch}>
          {t('faceMatching/result/goPouch')}
        </Button>
        <Button round bold containerStyle={styles.button} onPress={() => void onShare()}>
          공유하기
        </Button>
      </View>
    </View>
  );
}

/**
 * The heart is placed over the card as a sibling of the creator link, so pressing it does not open
 * the pouch. The card leaves 300 - 2 × 18 = 264 for its rows; two videos with a gap of 8 get 128
 * each, and the 16:9 still is then 72 high. The tags grow to the full width, so a few are centered
 * and many scroll.
 */
const styles = StyleSheet.create({
  card: {
    width: unit2x(300),
    padding: unit2x(18),
    gap: unit2x(14),
    borderRadius: unit2x(20),
    backgroundColor: color.white,
  },
  creator: { alignItems: 'center', gap: unit2x(10) },
  rank: { ...font.baseB44, color: color.primary_pink },
  name: { ...font.baseB36, color: color.gray_900, textAlign: 'center' },
  heart: { position: 'absolute', top: unit2x(20), right: unit2x(18) },
  icon: { width: unit2x(26), height: unit2x(26) },
  tags: { flexGrow: 1, justifyContent: 'center', gap: unit2x(5) },
  tag: {
    ...font.baseR24,
    paddingHorizontal: unit2x(9),
    paddingVertical: unit2x(4),
    borderRadius: unit2x(13),
    color: color.gray_800,
    backgroundColor: color.pink2,
  },
  row: { flexDirection: 'row', gap: unit2x(8) },
  video: { flex: 1, gap: unit2x(5) },
  still: { ...layout.center, aspectRatio: 16 / 9, borderRadius: unit2x(8), overflow: 'hidden' },
  title: { ...font.baseR24, lineHeight: unit2x(16), color: color.gray_800 },
  button: { flex: 1, height: unit2x(40) },
});
