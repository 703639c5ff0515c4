/*
 * Provides what follows the list of followed posts: cards that lead elsewhere, a row of people and
 * two columns of posts. useSuggestions fetches the people and the posts once and hands them over
 * as plain arrays, which the sections take as props. Both sections draw nothing for an empty
 * array, so loading, failure and a lack of suggestions look the same. Following from a suggested
 * post goes through the shared follows store.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { graphqlApi, succeeded } from '@/api/graphql';
import { Box } from '@/components/HomeBlock';
import { follows } from '@/entities/person/follow';
import { UserCard } from '@/entities/person/UserCard';
import { createNormalUserIcon, type UserIcon } from '@/entities/person/userIcon';
import { toFeedListItem, type FeedListItem } from '@/entities/post/listItem';
import { gotoUserProfile } from '@/shared/links';
import { getNickname, getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { indexKeyExtractor } from '@/store/utils/listSections';
import { color, font, line2x, unit2x } from '@/theme';
import { PostCard } from '../lists/widgets';

/**
 * Splits a text at its spaces and takes one leading # off each word: '#dry  skin' gives 'dry' and
 * 'skin', as the empty piece between the two spaces is filtered out. Null gives an empty list.
 */
const tagsOf = (words: string | null) =>
  (words ?? '')
    .split(' ')
    .filter(Boolean)
    .map((word) => word.replace(/^#/, ''));

/** Loaded once; what fails is left out. */
export function useSuggestions() {
  const [posts, setPosts] = useState<FeedListItem[]>([]);
  const [users, setUsers] = useState<UserIcon[]>([]);
  // The two requests run side by side and set their states separately, so one that is slow or
  // fails doesn't hold back the other. The default for rows covers an undefined answer.
  useEffect(() => {
    void graphqlApi
      .feedsFollowContent()
      .then((answer) => setPosts(succeeded(answer) ? answer.suggestFeeds.map(toFeedListItem) : []));
    void graphqlApi
      .suggestFollowings(0, 10)
      .then((rows = []) =>
        setUsers(
          rows.map(({ user }) => createNormalUserIcon(user.userId, user.nick, false, tagsOf(user.profileNm))),
        ),
      );
  }, []);
  return { posts, users };
}

/**
 * The common look of an invitation: a title and one button. The caller supplies the texts and
 * where the button leads.
 */
const NavigationCard = ({
  title,
  buttonTitle,
  onClick,
}: {
  title: string;
  buttonTitle: string;
  onClick: () => void;
}) => (
  <View style={styles.invitation}>
    <Text style={styles.invitationTitle}>{title}</Text>
    <Pressable role="link" hitSlop={unit2x(10)} onPress={onClick} style={styles.button}>
      <Text style={styles.buttonText}>{buttonTitle}</Text>
    </Pressable>
  </View>
);

export function FriendNavigationCard() {
  const navigation = useNavigation();
  // The id and nickname are taken from the session at the tap, so they are those of whoever is
  // signed in at that moment.
  const open = () =>
    navigation.navigate('FollowTab', {
      tab: 'following',
      userId: getUserId(),
      nickname: getNickname(),
      isFromMyQiv: true,
    });
  return (
    <NavigationCard
      title={t('feed/navigationCard/friend/title')}
      buttonTitle={t('feed/navigationCard/friend/button')}
      onClick={open}
    />
  );
}

export function SuggestedQivfluencer({ title, users }: { title: string; users: UserIcon[] }) {
  const navigation = useNavigation();
  // This has to stay below useNavigation: hooks must run in the same order on each render, even
  // when the list goes from empty to filled.
  if (users.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.users}>
        {users.map((user, index) => (
          <Box key={indexKeyExtractor(user, index)} style={styles.user}>
            <UserCard user={user} onClick={() => gotoUserProfile(user, navigation)} />
          </Box>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A component of its own because follows.use is a hook and can't be called in the loop that lays
 * out the cards.
 */
function SuggestedPost({ item, index }: { item: FeedListItem; index: number }) {
  // The author starts as not followed, and the store's answer replaces that. An item without a
  // user falls back to id 0.
  const author = { userId: item.user?.id ?? 0, isFollowing: false };
  const isFollowing = follows.use(author);
  // The item is copied with the current follow state, so the card changes after a press while the
  // array from useSuggestions stays untouched.
  return (
    <PostCard
      item={{ ...item, isFollowing }}
      index={index}
      fromTab="following"
      onClickFollow={() => follows.press(author)}
    />
  );
}

/** Each card goes below the shorter column. They are few, and a list can't stand inside another. */
function toColumns(posts: FeedListItem[]) {
  // Heights are estimates in units of the column's width, and places holds indexes into posts
  // rather than the posts themselves.
  const left = { height: 0, places: [] as number[] };
  const right = { height: 0, places: [] as number[] };
  for (const [index, { aspectRatio = 1, text }] of posts.entries()) {
    // On equal heights the left column wins, so the first post is always on the left. Take a
    // square post with text (1 + 0.4 = 1.4), then one of ratio 0.5 without (2 + 0.1 = 2.1), then a
    // third: they go left, right and left, as 1.4 is less than 2.1. The result is [0, 2] and [1].
    const column = left.height <= right.height ? left : right;
    column.places.push(index);
    // A missing ratio counts as 1, that is, as a square. The added 0.4 or 0.1 stands for what is
    // below the picture, with and without text.
    column.height += 1 / aspectRatio + (text ? 0.4 : 0.1);
  }
  return [left.places, right.places];
}

/**
 * Each card keeps its index in the original array, so the index given to PostCard follows the
 * order of the suggestions and not the place within a column.
 */
export const SuggestedPosts = ({ posts }: { posts: FeedListItem[] }) =>
  posts.length > 0 && (
    <>
      <Text role="heading" style={styles.title}>
        {t('feed/suggestionsTitle', getNickname())}
      </Text>
      <View style={styles.columns}>
        {toColumns(posts).map((places, side) => (
          <View key={side}>
            {places.map(
              (index) => posts[index] && <SuggestedPost key={index} item={posts[index]} index={index} />,
            )}
          </View>
        ))}
      </View>
    </>
  );

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', gap: unit2x(10), paddingVertical: unit2x(40) },
  invitationTitle: { ...font.baseB36, ...line2x(26), textAlign: 'center', color: color.gray_800 },
  button: {
    height: unit2x(36),
    justifyContent: 'center',
    paddingHorizontal: unit2x(20),
    borderRadius: unit2x(18),
    backgroundColor: color.gray_800,
  },
  buttonText: { ...font.baseB28, color: color.white },
  section: { borderTopWidth: 1, borderTopColor: color.gray_50, paddingTop: unit2x(10) },
  title: { ...font.baseB32, margin: unit2x(15), color: color.gray_800 },
  users: { gap: unit2x(14), paddingHorizontal: unit2x(15), paddingTop: unit2x(5), paddingBottom: unit2x(25) },
  user: { width: unit2x(140), height: unit2x(186), marginLeft: 0 },
  columns: { flexDirection: 'row', gap: unit2x(14), paddingHorizontal: unit2x(15) },
});
