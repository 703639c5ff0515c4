/*
 * Draws the bar under a post with its like, comment and share buttons. Liking goes through one
 * switch made at load: the bar shows the switch's state at once, while `send` asks the server and
 * tells the page the new total only when the like was accepted. Comments and shares are left to
 * the caller's handlers.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { stickerAction } from '@/entities/mission/stickers';
import { postKey } from '@/entities/post/keys';
import type { FeedRecord } from '@/entities/post/record';
import { toastRefusal } from '@/shared/toasts';
import { countWith, createSwitch } from '@/store/hooks/switch';
import { outdate } from '@/store/queryCache';
import { t } from '@/store/texts';
import { labelWithCount } from '@/store/utils/text';
import { color, font, getHitslop, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

export interface ReactionProps {
  item: FeedRecord;
  /** What the comment board has counted, once it has. */
  commentCount?: number;
  /**
   * Gets the server's total, not the number worked out for display.
   */
  onModifiedLike: (liked: boolean, likes: number) => void;
  onClickComment: () => void;
  onClickShare: () => void;
}

const postLikes = createSwitch<Pick<ReactionProps, 'item' | 'onModifiedLike'>>({
  // The state is kept per post id, so two posts do not share a like.
  keyOf: ({ item }) => item.feed.id,
  // The state that the record itself gives, before any press.
  isOn: ({ item }) => Boolean(item.likeMe),
  rest: 350,
  refusal: toastRefusal,
  // `liked` is the state wanted. Returning true confirms it, and false reports a refusal.
  async send({ item: { feed, feeder, goods }, onModifiedLike }, liked) {
    const likes = await (liked ? graphqlApi.addLikeFeeds : graphqlApi.delLikeFeeds)(feed.id, feed.section);
    // A negative total is the server's refusal. The cached post is outdated so that it is read
    // anew, and onModifiedLike is not called, so the page never takes the negative number for a
    // count.
    if (likes < 0) {
      // It may be done all the same: the post knows.
      void outdate(postKey(feed.id));
      return false;
    }
    // From here on the server has accepted the change. The sticker action is not waited for, so it
    // cannot hold up the like.
    void stickerAction('feeds_like');
    logEvent('click_recommend_usercontents', {
      feed_id: feed.id,
      other_id: feed.userId,
      other_name: feeder?.nick,
      type: 'feed_post',
      goods_tag_cnt: goods?.length ?? 0,
    });
    onModifiedLike(liked, likes);
    return true;
  },
});

/**
 * Made once and shared by all three buttons.
 */
const hitSlop = getHitslop(14, 10, 14, 10);

export function FeedReaction(props: ReactionProps) {
  const { item, commentCount, onClickComment, onClickShare } = props;
  const post = { ...props, record: item };
  // May run ahead of item.likeMe while a press is still on its way to the server.
  const isLikeSelected = postLikes.use(post);
  // Takes the record's total, whether that total already includes the person's like, and the state
  // shown now. The second is needed so that one's own like is not counted twice.
  const likes = countWith(item.feed.likes, Boolean(item.likeMe), isLikeSelected);
  // `??` and not `||`: a counted 0 is a real count, so with commentCount 0 and 3 in the record the
  // bar shows 0.
  const comments = commentCount ?? item.feed.comments;
  return (
    <View style={styles.bar}>
      <ToggleMark
        label={t('feed/like')}
        count={likes}
        isOn={isLikeSelected}
        on={images.icon_like_thumb_on}
        off={images.icon_like_thumb_off}
        size={24}
        hitSlop={hitSlop}
        onPress={() => postLikes.press(post)}
        style={styles.item}
      >
        <Text style={styles.count}>{likes}</Text>
      </ToggleMark>
      <Pressable
        role="button"
        aria-label={labelWithCount(t('feed/comment'), comments)}
        hitSlop={hitSlop}
        onPress={onClickComment}
        style={styles.item}
      >
        <Image source={images.icon_reply} style={styles.icon} />
        <Text style={styles.count}>{comments}</Text>
      </Pressable>
      <Pressable role="button" aria-label={t('header/share')} hitSlop={hitSlop} onPress={onClickShare}>
        <Image source={images.ic_24_url} style={styles.icon} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: unit2x(20), margin: unit2x(15), marginTop: unit2x(12) },
  item: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  icon: { width: unit2x(24), height: unit2x(24) },
  count: { ...font.numberR28, ...line2x(20), color: color.gray_800 },
});
