/*
 * Builds the top of a post page: a bar with the back button and an optional menu, and the author's
 * row with face, name, time and follow button. The two do not refer to each other; whoever draws
 * the bar passes its middle part in as centerComponent. The follow state comes from useFollow,
 * which starts from the post's record and supplies the press handler and a popup to draw.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { BackButton, HeaderBar, HeaderIcon } from '@/components/Header';
import { useFollow } from '@/entities/person/useFollow';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { authorOf } from '@/entities/post/author';
import type { FeedRecord } from '@/entities/post/record';
import { goToYourQiv, usePushThrottle } from '@/shared/links';
import { timeAgo } from '@/store/dates/relative';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { shortened } from '@/store/utils/text';
import { c, color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Holds no state. When following, the second style lays a white ground and a border over the dark
 * one, and the text turns from white to grey to stay readable.
 */
const FollowButton = ({
  followStatus,
  onClickFollowButton,
}: {
  followStatus: boolean;
  onClickFollowButton: () => void;
}) => (
  <Pressable
    role="button"
    hitSlop={unit2x(10)}
    onPress={onClickFollowButton}
    style={[styles.follow, followStatus && styles.following]}
  >
    <Text style={[styles.small, followStatus ? c.gray_800 : c.white]}>
      {t(followStatus ? 'following' : 'follow')}
    </Text>
  </Pressable>
);

/**
 * The profile part leads to the author's page through a throttle, so that quick repeated presses
 * do not stack several pages.
 */
export function FeedUser({ item }: { item: FeedRecord }) {
  const navigation = useNavigation();
  const pushWithThrottle = usePushThrottle();
  // The time shown is the update's, so an edited post tells when it was changed and not when it
  // was written.
  const { userId, updDatm: updateDate, isModify } = item.feed;
  // Name, picture and badge come from authorOf and not from item.feeder, which may be missing.
  const { name, uri, hasBadge } = authorOf(userId, item);
  // What counts is whether `following` is there at all, not its value: null and undefined mean not
  // followed, and anything else, even 0, means followed.
  const {
    isFollowing: isFollow,
    press,
    popup,
  } = useFollow({
    userId,
    isFollowing: item.following !== null && item.following !== undefined,
    record: item,
    nickname: item.feeder?.nick,
    place: 'feed',
  });
  // The follow button is left out on one's own post and where the record has no feeder, but the
  // popup is placed regardless. isModify is compared with the string '1', so a number 1 would not
  // show the mark for an edited post. The name is cut twice: by `shortened` with a limit of 10,
  // and by the single line if it is still too wide.
  return (
    <View style={styles.user}>
      <Pressable
        role="link"
        onPress={() => pushWithThrottle(() => goToYourQiv(navigation, userId))}
        style={styles.profile}
      >
        <UserProfileImage user={{ image: { uri, cache: 'web' } }} style={styles.face} />
        <View>
          <View style={styles.nameLine}>
            <Text numberOfLines={1} style={styles.name}>
              {shortened(name, 10)}
            </Text>
            {hasBadge && <Image source={images.icon_partner} style={styles.badge} />}
          </View>
          <Text style={[styles.small, c.gray3]}>
            {timeAgo(updateDate)}
            {isModify === '1' && ` · ${t('feed/modify')}`}
          </Text>
        </View>
      </Pressable>
      {!isMe(userId) && item.feeder && <FollowButton followStatus={isFollow} onClickFollowButton={press} />}
      {popup}
    </View>
  );
}

/** Without a post it only leads back. */
export const Head = ({
  centerComponent,
  onClickMenu,
}: {
  /**
   * Stands right after the back button, in the left part of the bar.
   */
  centerComponent?: ReactNode;
  /**
   * Without a handler the menu icon is not drawn.
   */
  onClickMenu?: () => void;
}) => (
  <HeaderBar
    containerStyle={styles.bar}
    leftComponent={
      <>
        <BackButton />
        {centerComponent}
      </>
    }
    rightComponent={
      onClickMenu && <HeaderIcon source={images.ic_24_etc} label={t('header/more')} onPress={onClickMenu} />
    }
  />
);

/**
 * The name may shrink inside its 140-unit line, which leaves room for the badge beside it.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: unit2x(18) },
  user: {
    width: unit2x(264),
    marginLeft: unit2x(6),
    paddingRight: unit2x(2),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  profile: { minWidth: unit2x(150), flexDirection: 'row', alignItems: 'center', gap: unit2x(8) },
  face: {
    width: unit2x(36),
    height: unit2x(36),
    borderRadius: unit2x(18),
    borderWidth: unit2x(0.5),
    borderColor: color.alpha_5,
  },
  nameLine: { maxWidth: unit2x(140), flexDirection: 'row', alignItems: 'center', gap: unit2x(2) },
  name: { ...font.baseB28, ...line2x(18), flexShrink: 1, color: color.black3 },
  badge: { width: unit2x(12), height: unit2x(12) },
  small: { ...font.baseR26, ...line2x(18) },
  follow: {
    height: unit2x(28),
    justifyContent: 'center',
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(14),
    backgroundColor: color.gray_800,
  },
  following: { borderWidth: 1, borderColor: color.gray_100, backgroundColor: color.white },
});
