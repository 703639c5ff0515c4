/*
 * Draws a post as a card of fixed width: its photo or a pencil on a plain ground, up to two lines
 * of text and, over the picture, a button for following the author. A press on the card tells the
 * caller first and then opens the post. The follow button only reports the wanted state, so the
 * mark changes once the caller passes a new `isFollowing`. The card holds no state of its own.
 */
import { Image, Pressable, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { UserProfileImage } from '../person/UserProfileImage';
import type { FeedListItem } from './listItem';

/**
 * Photo heights are worked out from it and ReportedFeed takes it too, so a change here resizes
 * both kinds of card.
 */
export const FEED_CARD_WIDTH = unit2x(158);

interface FeedCardProps {
  feed: FeedListItem;
  /**
   * Only sets how urgently the photo loads: 0 to 9 are normal, 10 and above low.
   */
  index?: number;
  fromTab?: string;
  onClick?: () => void;
  /**
   * `follow` is the state the person wants, the opposite of the one shown.
   */
  onClickFollow?: (userId: number, follow: boolean) => void;
}

export const FeedCard = memo(({ feed, index = 0, fromTab, onClick, onClickFollow }: FeedCardProps) => {
  const { id, source, aspectRatio = 1, text, user, isFollowing } = feed;
  const open = useDebouncedPress(() => {
    onClick?.();
    navigation.push(feed.isQuestion ? 'FeedDetail' : 'NewFeedDetail', { feedId: id, fromTab });
  });
  // The ratio is width over height: at 2 the photo is half as high as the card is wide. Without a
  // ratio it is a square. The follow button is placed from the same height, so it stays near the
  // photo's lower edge.
  const height = FEED_CARD_WIDTH / aspectRatio;

  // The follow button lies beside the pressable card, not inside it, so following doesn't open the
  // post. It shows only when `isFollowing` is true or false and there is a user; undefined hides
  // it.
  return (
    <View style={styles.card}>
      <Pressable role="link" aria-label={text || t('feed/photo')} onPress={open}>
        {source ? (
          <CachedImage
            source={{ ...source, priority: index > 9 ? 'low' : 'normal' }}
            style={[styles.photo, { height }]}
          />
        ) : (
          <View style={styles.noPhoto}>
            <Image source={images.emo_100_pencil} style={styles.pencil} />
          </View>
        )}
        {feed.isMultiImage && <MultiMark />}
        {!!text && (
          <Text numberOfLines={2} style={styles.text}>
            {text}
          </Text>
        )}
      </Pressable>
      {typeof isFollowing === 'boolean' && user && (
        <Pressable
          role="checkbox"
          aria-checked={isFollowing}
          aria-label={t('feed/followAuthor', user.name)}
          onPress={() => onClickFollow?.(user.id, !isFollowing)}
          style={[styles.follow, { top: height - unit2x(44) }]}
        >
          <UserProfileImage user={user} style={styles.face} />
          <Image source={isFollowing ? images.btn_following : images.btn_follow} style={styles.followMark} />
        </Pressable>
      )}
    </View>
  );
});

/** In the corner of a picture that stands for several. */
export const MultiMark = () => <Image source={images.icon_image_more} style={styles.multi} />;

/** The white ground on which the two-column lists lay their cards. */
export const CardGround = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.ground, style]} />
);

/**
 * `overflow` cuts the photo to the card's round corners. The negative offsets let the follow mark
 * stick out past the face.
 */
const styles = StyleSheet.create({
  ground: {
    borderRadius: unit2x(10),
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  card: { width: FEED_CARD_WIDTH, borderRadius: unit2x(10), overflow: 'hidden' },
  photo: { width: FEED_CARD_WIDTH, backgroundColor: color.gray_50 },
  noPhoto: {
    height: FEED_CARD_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f2e1ba',
  },
  pencil: { width: unit2x(56), height: unit2x(56) },
  text: { ...font.baseR24, ...line2x(16), margin: unit2x(10), color: color.gray_800 },
  multi: { position: 'absolute', top: unit2x(5), right: unit2x(5), width: unit2x(18), height: unit2x(18) },
  follow: { position: 'absolute', left: unit2x(10) },
  face: {
    width: unit2x(34),
    height: unit2x(34),
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.white,
  },
  followMark: {
    position: 'absolute',
    right: unit2x(-6),
    bottom: unit2x(-3),
    width: unit2x(18),
    height: unit2x(18),
  },
});
