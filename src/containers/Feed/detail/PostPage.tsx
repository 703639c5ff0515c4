/*
 * Lays out the page of one post: a head with the author, a comment board that carries the post's
 * body as its contents, and a sheet with the menu. The record and its commands come from usePost;
 * the page keeps a few commands for its own handlers and spreads the rest into the Contents
 * component it was given. The board and the menu are driven through refs, so both can be opened
 * from handlers without extra state. Changes that start here go out through postsChanged or
 * through the commands of usePost.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { CATEGORY_FEED_COMMENTS, getBBSIdFromFeed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { Waiting } from '@/components/Page';
import { SimpleListModal, type ListModalHandle, type MenuItem } from '@/components/SimpleListModal';
import { versusFeedTitleLog } from '@/entities/comment/comment';
import { getContentsLog, type CommentContents } from '@/entities/comment/contents';
import {
  generalFeedSection,
  getFeedCommentLikePushParamsFactory,
  imageFeedSection,
} from '@/entities/comment/likePush';
import { FanGuideModal } from '@/entities/mission/FanGuideModal';
import { useCloseWithWriter } from '@/entities/person/useCloseWithWriter';
import { postsChanged } from '@/entities/post/changes';
import { deleteItem, endVoteItem, isEditable, modifyItem, reportItems } from '@/entities/post/menus';
import { getFeedPostTypeForLog, isOpenVote, type FeedRecord, type Post } from '@/entities/post/record';
import { useIsDrawn } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color } from '@/theme';
import { logFilter } from '../logs';
import type { PostParams } from '../routes';
import { CommentListWithContents, type BoardHandle } from './CommentListWithContents';
import { FeedDetailLoader } from './FeedDetailLoader';
import type { ReactionProps } from './FeedReaction';
import { FeedUser, Head } from './Head';
import { usePost, type PostActions, type PostKind } from './usePost';

/**
 * What the body of a post needs beyond its reactions. The vote and isVoting pair comes straight
 * from usePost, while the callbacks below are made by the page, which alone knows the screen and
 * the navigation.
 */
export type ContentsProps = ReactionProps &
  Pick<PostActions, 'vote' | 'isVoting'> & {
    onFinishVote: () => void;
    onClickHashTag: (tag: string) => void;
  };

/**
 * The kind and the Contents have to fit each other, as nothing in the types ties them. The kind
 * decides the editor that opens, the section for like pushes and the list a hashtag leads to.
 */
type PostPageProps = PostParams & { kind: PostKind; Contents: ComponentType<ContentsProps> };

/** What the pages of photo posts and of questions have in common: author, menu and comment board. */
export function PostPage({
  kind,
  Contents,
  feedId = 0,
  fromTab,
  upIdx,
  isPivotCommentReply,
  toComment,
}: PostPageProps) {
  const navigation = useNavigation();
  const screen = useScreen();
  const isPhoto = kind === 'photo';
  const isDrawn = useIsDrawn();
  // After the named ones are taken out, actions holds onClickShare, vote and isVoting. A command
  // newly returned by usePost therefore reaches Contents too, unless it is picked out here.
  const { item, hasFailed, retry, deleteFeed, finishVote, handleModifiedLike, ...actions } = usePost(
    kind,
    feedId,
    fromTab,
  );
  // The hook has to run on each render, so it is called before the post is known and gets
  // undefined until then.
  useCloseWithWriter(item?.feed.userId);
  // Stays undefined until the board first reports a count. Until then the number in the record is
  // the one to compare with.
  const [commentCount, setCommentCount] = useState<number>();
  const board = useRef<BoardHandle>(null);
  const menu = useRef<ListModalHandle>(null);

  // Someone else's post offers the report items only. One's own offers up to three entries in a
  // fixed order: an editable question with an open vote gets end vote, modify and delete, while a
  // photo post never gets the first.
  function getMenus(feed: Post): MenuItem[] {
    if (!isMe(feed.userId)) return reportItems(feed);
    const modify = () =>
      isPhoto
        ? navigation.navigate('FeedEditor', { feedId })
        : navigation.navigate('FeedGeneralForm', { idForModifying: feedId });
    return [
      ...(!isPhoto && isOpenVote(feed) ? [endVoteItem(() => void finishVote())] : []),
      ...(isEditable(feed) ? [modifyItem(modify)] : []),
      deleteItem(t('feed/deleteDesc'), '', () => void deleteFeed()),
    ];
  }

  // The entries are built at the tap and not at render, so they follow the record as it is then:
  // once a refreshed record shows the vote as closed, the entry for ending it is missing.
  const handleClickMenu = ({ feed }: FeedRecord) => menu.current?.open(getMenus(feed));
  // Does nothing while the board isn't mounted, which is the case as long as the loader is shown.
  const handleClickComment = () => board.current?.showInput('0', '', true);

  // Leaves this page for the list of the tag. The check comes first, so that a tap arriving when
  // the screen is no longer shown can't go back a second time. Going back before navigating keeps
  // the list from being opened on top of this page.
  function handleClickFeedHashTagSort(tag: string) {
    if (!screen.isShown()) return;
    logFilter(isPhoto ? 'feed' : null, 'hashtag', [tag]);
    screen.goBack();
    if (isPhoto) navigation.navigate('FeedMain', { hashTag: tag });
    else navigation.navigate('FeedWorryCategory', { tag });
  }

  function handleAddComment(record: FeedRecord, contents: CommentContents | null) {
    logEvent('write_comment', {
      post_type: getFeedPostTypeForLog(record),
      feed_id: feedId,
      place: 'FeedDetail',
      ...getContentsLog(contents),
      ...versusFeedTitleLog(record.feed),
    });
  }

  function handleChangeCommentCount({ feed }: FeedRecord, count: number) {
    // Others are told only when the count really moves. With 3 comments in the record, a first
    // report of 3 stays silent, a report of 4 is passed on, and a second 4 is silent again because
    // the state now holds 4.
    if (count !== (commentCount ?? feed.comments)) postsChanged({ id: feedId });
    setCommentCount(count);
  }

  // A failed read offers a retry; otherwise the skeleton stands in. It is shown only while there
  // is no record or the screen isn't drawn yet, so a failure with a known record doesn't replace
  // the post.
  const waiting = hasFailed ? <Waiting error onRetry={retry} /> : <FeedDetailLoader />;
  // The board starts at its comments when toComment is set or upIdx is neither missing nor 0. The
  // menu sheet sits outside the condition and stays mounted while the post loads.
  return (
    <View style={styles.page}>
      <Head
        centerComponent={item && <FeedUser item={item} />}
        onClickMenu={item && (() => handleClickMenu(item))}
      />
      {item && isDrawn ? (
        <CommentListWithContents
          ref={board}
          category={CATEGORY_FEED_COMMENTS}
          bbsId={getBBSIdFromFeed(feedId)}
          canSearch
          pivotIndex={upIdx}
          isPivotReply={isPivotCommentReply}
          startsAtComments={toComment || !!upIdx}
          likePushParamsFactory={getFeedCommentLikePushParamsFactory(
            feedId,
            isPhoto ? imageFeedSection : generalFeedSection,
          )}
          onAddComment={(_isRoot, contents) => handleAddComment(item, contents)}
          onChangeCommentCount={(count) => handleChangeCommentCount(item, count)}
          onClickLike={(other_id, other_name) =>
            logEvent('click_recommend_usercontents', {
              type: 'feed_comment',
              other_id,
              other_name,
              feed_id: feedId,
            })
          }
          contents={
            <Contents
              {...actions}
              item={item}
              commentCount={commentCount}
              onModifiedLike={handleModifiedLike}
              onFinishVote={() => void finishVote()}
              onClickComment={handleClickComment}
              onClickHashTag={handleClickFeedHashTagSort}
            />
          }
        />
      ) : (
        waiting
      )}
      <SimpleListModal ref={menu} />
      {item && <FanGuideModal missionId="602" actionString="following" />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.white } });
