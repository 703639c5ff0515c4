/*
 * Draws one person of a list with the button that fits the list. `FollowRow` translates a row from
 * the server into the props of `FollowRenderItem`, which lays it out through `PersonRow` and adds
 * the follow, unblock or delete button. Lists of followers, followings and suggestions go through
 * the first, while others can use the second directly and choose the button by `type`.
 */
import type { FollowListRow } from '@/entities/person/follow';
import { isWhiteListUser } from '@/entities/person/whiteList';
import { memo } from '@/platform/memo';
import { isMe } from '@/store/session';
import { FollowDeleteButton, FollowingButton, UnblockUserButton } from './buttons';
import { PersonRow, type Partner } from './PersonRow';

export interface RowHandlers {
  /** The list is the signed-in person's own. */
  isMylist?: boolean;
  /**
   * Without it the row is not pressable at all, instead of being a link that does nothing.
   */
  onClickUser?: (userId: number) => void;
}

interface FollowRenderItemProps extends RowHandlers {
  /**
   * 'Empty' draws no button; `FollowRow` uses it for the signed-in person.
   */
  type: 'Following' | 'Empty' | 'Unblock' | 'Delete';
  userId: number;
  nickname: string;
  isFollowed?: boolean;
  description?: string | null;
  partner?: Partner | null;
  /** The server's row, as the follow button takes it. */
  record?: object;
  /** Somebody was unblocked. */
  onClickButton?: () => void;
}

export const FollowRenderItem = memo(function FollowRenderItem({
  type,
  isMylist,
  isFollowed = false,
  onClickUser,
  onClickButton,
  record,
  ...person
}: FollowRenderItemProps) {
  const { userId, nickname, partner } = person;
  // The buttons are keyed by the user ID because a recycling list may give this row another
  // person. A new key mounts a new button, so state from the previous person, such as a running
  // request or an open popup, is not carried over. The badge needs a partner's name or a place in
  // the white list, and is left out where people are unblocked.
  return (
    <PersonRow
      {...person}
      hasBadge={type !== 'Unblock' && (!!partner?.memNm || isWhiteListUser(userId))}
      onPress={onClickUser && (() => onClickUser(userId))}
    >
      {type === 'Following' && (
        <FollowingButton
          key={userId}
          userId={userId}
          nickname={nickname}
          isFollowing={isFollowed}
          place={isMylist ? 'myQiv' : 'yourQiv'}
          record={record}
        />
      )}
      {type === 'Unblock' && (
        <UnblockUserButton key={userId} userId={userId} nickname={nickname} onClickButton={onClickButton} />
      )}
      {type === 'Delete' && <FollowDeleteButton />}
    </PersonRow>
  );
});

/** A row as the server lists it. Nobody follows themselves. */
export const FollowRow = ({ row: { user, partner }, ...handlers }: RowHandlers & { row: ListedUser }) => (
  <FollowRenderItem
    {...handlers}
    type={isMe(user.userId) ? 'Empty' : 'Following'}
    userId={user.userId}
    nickname={user.nick}
    isFollowed={user.isFriend}
    description={user.major}
    partner={partner}
    record={user}
  />
);

/**
 * Looser than the server's follow row: `major` and `partner` may be missing, so suggestions and
 * bare users fit as well.
 */
export type ListedUser = {
  user: Omit<FollowListRow['user'], 'major'> & { major?: string | null };
  partner?: Partner | null;
};
