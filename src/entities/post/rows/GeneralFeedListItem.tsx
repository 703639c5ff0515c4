/*
 * Shows one question or vote as a row of a list, or with short as a bare card. The row stacks a
 * coloured panel, holding the author line and the contents, on a bar with the comments; the card
 * keeps only the contents. Presses lead away from the list: the contents open the post's page, the
 * bar opens the same page with toComment set, and the author line opens the author's page. The
 * component holds no state of its own, and what it shows comes from the record passed in.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { memo } from '@/platform/memo';
import { goToYourQiv } from '@/shared/links/helpers';
import { timeAgo } from '@/store/dates/relative';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { t } from '@/store/texts';
import { shortened } from '@/store/utils/text';
import { c, color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { UserProfileImage } from '../../person/UserProfileImage';
import { authorOf, panelOf } from '../author';
import { FEEDS_TYPE, isVote, type FeedRecord } from '../record';
import { FeedContents } from './FeedContents';

/**
 * Display values only: the list item works them out from the record, so this part needs to know
 * nothing of posts.
 */
interface FeedUserInfoProps {
  profileUri: string;
  userNickName: string;
  showPartnerIcon: boolean;
  createdAt: string;
  isModify: boolean;
  isEndVote: boolean;
  onClickUser: () => void;
}

/**
 * The whole left part, face, name and time, is one link to the author. The badge for an ended vote
 * stands beside it and does not react to presses.
 */
function FeedUserInfo({
  profileUri,
  userNickName,
  showPartnerIcon,
  createdAt,
  isModify,
  isEndVote,
  onClickUser,
}: FeedUserInfoProps) {
  return (
    <View style={styles.authorLine}>
      <Pressable role="link" hitSlop={unit2x(10)} onPress={onClickUser} style={styles.author}>
        <UserProfileImage user={{ image: { uri: profileUri, cache: 'web' } }} style={styles.face} />
        <Text numberOfLines={1} style={styles.name}>
          {shortened(userNickName, 20)}
        </Text>
        {showPartnerIcon && <Image source={images.icon_partner} style={styles.badge} />}
        <Text style={styles.time}>
          {` · ${timeAgo(createdAt)}`}
          {isModify && ` ${t('feed/modify')}`}
        </Text>
      </Pressable>
      {isEndVote && (
        <View style={styles.ended}>
          <Text style={styles.endedText}>{t('feed/completeVote')}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * With no comments a fixed text takes the place of the count, so "0 comments" is never shown. The
 * counted text goes through RichText, the empty one through plain Text.
 */
const FeedCommentView = ({ isEmptyComment, comments }: { isEmptyComment: boolean; comments: number }) =>
  isEmptyComment ? (
    <Text style={[styles.comments, c.gray_400]}>{t('feedList/empty/comment')}</Text>
  ) : (
    <RichText style={styles.comments} text={t('feedList/comment', comments)} />
  );

interface GeneralFeedListItemProps {
  item: FeedRecord;
  /** Only the contents, as a card of a two-column list. */
  short?: boolean;
  /**
   * Handed on to the post's page as fromTab.
   */
  tab?: string;
}

/** A question or a vote in a list. Voting and liking happen on its own page. */
export const GeneralFeedListItem = memo(({ item, short = false, tab }: GeneralFeedListItemProps) => {
  const navigation = useNavigation();
  const { feed } = item;
  // The same handler serves the contents and the comment bar. Without an argument the spread adds
  // nothing; with toComment the page gets that parameter as well.
  const open = useDebouncedPress((extra?: { toComment: true }) =>
    stack.push('FeedDetail', { feedId: feed.id, ...extra, fromTab: tab }),
  );
  // This debounce is separate from that of the post's page.
  const openAuthor = useDebouncedPress(() => goToYourQiv(navigation, feed.userId));

  // A short card carries the panel's colour itself. In a full row the colour lies on the outer
  // panel, so that it also runs behind the author line, and the contents only fill the room that
  // is left.
  const area = short ? [styles.card, panelOf(feed)] : styles.contents;
  // Built once and placed in either of the two wrappers below. For a photo the wrapper is a plain
  // View, because FeedImageItem is already pressable. The other kinds get a Pressable, whose
  // handler calls open with no argument: passed directly, open would take the press event as its
  // extra parameters.
  const contents = <FeedContents contents={item} short={short} />;
  // A photo takes its own presses.
  const body =
    feed.categ === FEEDS_TYPE.IMAGE ? (
      <View style={area}>{contents}</View>
    ) : (
      <Pressable
        role="link"
        aria-label={feed.note || feed.title || undefined}
        onPress={() => open()}
        style={area}
      >
        {contents}
      </Pressable>
    );
  // This return must stay below the hooks above, which have to run in the same order whether or
  // not the item is short.
  if (short) return body;

  // Name, picture and badge are resolved together from the author's id and the record, and only
  // for full rows, since a card shows no author.
  const { name, uri, hasBadge } = authorOf(feed.userId, item);
  // isOpen exists on every kind of post, so the badge for an ended vote also asks isVote. An
  // isOpen that is missing or null does not count as ended.
  return (
    <View role="article" style={styles.card}>
      <View style={[styles.panel, panelOf(feed)]}>
        <FeedUserInfo
          profileUri={uri}
          userNickName={name}
          showPartnerIcon={hasBadge}
          createdAt={feed.updDatm}
          isModify={feed.isModify === '1'}
          isEndVote={isVote(feed) && feed.isOpen === '0'}
          onClickUser={openAuthor}
        />
        {body}
      </View>
      <Pressable
        role="link"
        hitSlop={getHitslop(10, 10, 10, 10)}
        onPress={() => open({ toComment: true })}
        style={styles.commentBar}
      >
        <FeedCommentView isEmptyComment={feed.comments === 0} comments={feed.comments} />
      </Pressable>
    </View>
  );
});

/**
 * The panel has a fixed height, so rows are equally tall whatever the post holds, and contents
 * takes the rest below the author line through flex. In that line the name may shrink and the time
 * may not, so a long name is cut before the time is.
 */
const styles = StyleSheet.create({
  card: { borderRadius: unit2x(10), overflow: 'hidden' },
  panel: { height: unit2x(330) },
  contents: { flex: 1, justifyContent: 'center', marginVertical: unit2x(10), paddingBottom: unit2x(15) },
  authorLine: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: unit2x(8),
    marginTop: unit2x(15),
    marginHorizontal: unit2x(15),
  },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  face: {
    width: unit2x(20),
    height: unit2x(20),
    marginRight: unit2x(4),
    borderRadius: unit2x(10),
    borderWidth: 1,
    borderColor: color.white,
  },
  name: { ...font.baseB24, flexShrink: 1, color: color.gray_800 },
  badge: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(2) },
  time: { ...font.baseR26, flexShrink: 0, opacity: 0.5, color: color.black },
  ended: {
    width: unit2x(36),
    height: unit2x(20),
    borderRadius: unit2x(10),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.alpha_5,
  },
  endedText: { ...font.baseR22, color: color.gray_800 },
  commentBar: {
    height: unit2x(44),
    justifyContent: 'center',
    paddingHorizontal: unit2x(15),
    backgroundColor: color.white,
  },
  comments: { ...font.baseR26, color: color.gray_800 },
});
