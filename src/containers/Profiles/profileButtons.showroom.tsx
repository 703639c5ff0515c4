/*
 * Shows the profile buttons and the share card on one page of shelves, with fixed sample props.
 * The second pair of buttons has a yourId and a follow state that this page keeps; the first has
 * just a partner.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Page, Shelf } from '@/components/Shelf';
import { UserShareProfile } from '@/entities/profile/card/UserShareProfile';
import { PersonalColorButton, ProfileQivButtons } from './ProfileQivButtons';

export const title = '프로필 버튼과 공유 카드';

export function Content() {
  // The buttons take isFollowing as a prop and report the press, so the page has to flip it:
  // false, true, false again.
  const [isFollowing, setFollowing] = useState(false);
  return (
    <Page>
      <Shelf name="ProfileQivButtons">
        <ProfileQivButtons partner={{ memId: 10_001 }} />
      </Shelf>
      <Shelf name="ProfileQivButtons yourId">
        <ProfileQivButtons
          yourId={1002}
          isFollowing={isFollowing}
          onClickFollowButton={() => setFollowing(!isFollowing)}
        />
      </Shelf>
      <Shelf name="PersonalColorButton" isWide>
        <PersonalColorButton />
      </Shelf>
      <Shelf name="UserShareProfile" isWide>
        <ScrollView horizontal>
          <UserShareProfile userId={1002} userNickName="초코라떼한잔" />
        </ScrollView>
      </Shelf>
    </Page>
  );
}
