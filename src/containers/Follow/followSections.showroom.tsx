/*
 * Puts the two user sections and a row of type "Delete" on shelves, fed with fixed sample users,
 * so that they can be looked at without loading data.
 */
import { View } from 'react-native';
import { Page, Shelf } from '@/components/Shelf';
import { unit2x } from '@/theme';
import { FollowingUserSection, RecommendedRozozaSection } from './lists/sections';
import { FollowRenderItem } from './rows/FollowRenderItem';

export const title = '사용자 목록';

/**
 * The pair covers a short and a very long name, and a friend and a non-friend. Both sections take
 * the same users, but the recommended one expects them wrapped as `{ user }`.
 */
const users = [
  { userId: 1002, nick: '초코라떼한잔', isFriend: true },
  { userId: 1012, nick: '두 줄에 걸칠 만큼 아주 긴 이름의 사용자', isFriend: false },
];

export const Content = () => (
  <Page>
    <Shelf name="RecommendedRozozaSection" isWide>
      <View style={{ height: unit2x(230) }}>
        <RecommendedRozozaSection recommendRozozalist={users.map((user) => ({ user }))} />
      </View>
    </Shelf>
    <Shelf name="FollowingUserSection" isWide>
      <View style={{ height: unit2x(150) }}>
        <FollowingUserSection followinglist={users} />
      </View>
    </Shelf>
    <Shelf name='FollowRenderItem type="Delete"' isWide>
      <FollowRenderItem type="Delete" userId={1003} nickname="오늘가입했어요" />
    </Shelf>
  </Page>
);
