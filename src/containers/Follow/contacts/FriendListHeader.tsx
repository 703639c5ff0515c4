/*
 * Chooses between the two sides of the contacts banner: with access granted its button opens
 * 'UsingFriendList', and without it the press goes to the caller's handler, or does nothing if
 * none was given.
 */
import { useNavigation } from '@react-navigation/native';
import { bannerCode } from '@/store/constants/codes';
import { FollowingListHeader } from '../lists/parts';

const contactBannerCode = bannerCode.InviteFriend;

interface FriendListHeaderProps {
  isAccessGranted: boolean;
  /** Asks for what the contacts still need. */
  onClickLink?: () => void;
}

export function FriendListHeader({ isAccessGranted, onClickLink }: FriendListHeaderProps) {
  const navigation = useNavigation();
  return (
    <FollowingListHeader
      hasBanner
      bannerCode={contactBannerCode}
      type={isAccessGranted ? 'VerifiedPhone' : 'UnverifiedPhone'}
      onClickButton={() => (isAccessGranted ? navigation.navigate('UsingFriendList') : onClickLink?.())}
    />
  );
}
