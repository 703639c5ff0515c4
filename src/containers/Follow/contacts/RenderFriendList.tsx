/*
 * Draws one contact as a row and tells the two kinds apart by whether the item has a `userId`. A
 * member's row can be pressed for a visit and ends in a follow button, while another contact's row
 * carries the invite pill, whose press goes to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import { logEvent } from '@/api/logging/analytics';
import { goToYourQiv } from '@/shared/links/helpers';
import { t } from '@/store/texts';
import { FollowingButton, Pill } from '../rows/buttons';
import { PersonRow } from '../rows/PersonRow';
import type { QivContact, UsingFriend } from './contacts';

interface FriendProps {
  item: UsingFriend | QivContact;
  onInviteButtonClick?: () => void;
}

/**
 * The key binds the follow button to one user, so a row reused for another member mounts a fresh
 * button.
 */
const FriendListReactionButton = ({ item, onInviteButtonClick }: FriendProps) =>
  'userId' in item ? (
    <FollowingButton
      key={item.userId}
      userId={item.userId}
      nickname={item.nick}
      isFollowing={!!item.following}
    />
  ) : (
    <Pill look="pink" label={t('contactLink/inviteBtn')} onPress={onInviteButtonClick} />
  );

/** One of the phone's contacts: a member to visit and follow, or somebody to invite. */
export function RenderFriendList({ item, onInviteButtonClick }: FriendProps) {
  const navigation = useNavigation();
  // Undefined for somebody who is no member, which leaves the row without a press handler, partner
  // or badge.
  const member = 'userId' in item ? item : undefined;

  function visitToYourQiv(userId: number) {
    goToYourQiv(navigation, userId);
    logEvent('Invite_go_friendprofile');
  }

  return (
    <PersonRow
      userId={member?.userId}
      nickname={item.nick}
      partner={member?.partner}
      hasBadge={!!member?.partner}
      badgeSize={16}
      onPress={member && (() => visitToYourQiv(member.userId))}
    >
      <FriendListReactionButton item={item} onInviteButtonClick={onInviteButtonClick} />
    </PersonRow>
  );
}
