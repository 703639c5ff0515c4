/*
 * Draws the two panes of the follow screen, the followers and the followings of one person. Each
 * pane reads its pages through a hook, shows a waiting view until there is data, and then hands
 * the whole query to the recycling list for paging. The followings pane works on entries instead
 * of plain rows, because a person's own list mixes suggestions, headings and followings.
 */
import { StyleSheet, View } from 'react-native';
import { Blank, Separator } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { useIsDrawn } from '@/store/hooks/timing';
import { unit2x } from '@/theme';
import { FollowRow } from '../rows/FollowRenderItem';
import { followingEntries, idOf, ownEntries, type Entry } from './entries';
import {
  FollowingListEmpty,
  FollowingListHeader,
  FollowListEmpty,
  RecommendedRozozaSectionHeader,
  YourListEmpty,
  type FollowingListHeaderProps,
} from './parts';
import { keyOfRow } from './sections';
import { useFollowerlist, useFollowinglist } from './useFollowLists';

/**
 * `isMylist` does more than style the rows: in the followings pane it decides whether suggestions,
 * the contacts header and bouncing are there.
 */
interface PaneProps {
  userId: number;
  isMylist: boolean;
  onClickUser: (userId: number) => void;
}

export function FollowerList({
  userId,
  listEmptyTextNickname,
  isMylist,
  onClickUser,
}: PaneProps & { listEmptyTextNickname: string }) {
  const list = useFollowerlist(userId);
  const isDrawn = useIsDrawn();
  // An empty array is truthy and passes this check, so a person without followers gets the list
  // with its empty text, not the waiting view.
  if (!list.data) return <Waiting error={list.hasFailed} onRetry={list.retry} />;
  if (!isDrawn) return null;
  return (
    <RecyclingList
      pages={list}
      data={list.data}
      keyExtractor={keyOfRow}
      renderItem={({ item }) => <FollowRow row={item} isMylist={isMylist} onClickUser={onClickUser} />}
      above={[<Blank key="gap" size={unit2x(10)} />]}
      ListEmptyComponent={<FollowListEmpty nickname={listEmptyTextNickname} />}
      ListFooterComponent={<Blank size={unit2x(50)} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

interface FollowingListProps extends PaneProps {
  nickname: string;
  listHeaderType: FollowingListHeaderProps['type'];
  onClickHeader: () => void;
  onClickRecommendRozozaHeader: () => void;
}

export function FollowingList({ userId, nickname, isMylist, onClickUser, ...pane }: FollowingListProps) {
  const list = useFollowinglist(userId, isMylist);
  const { followinglist, recommandedRozozalist } = list;
  // Must stay above the early returns, since React needs the same hooks in the same order on every
  // render.
  const isDrawn = useIsDrawn();
  if (!list.data) return <Waiting error={list.hasFailed} onRetry={list.retry} />;
  if (!isDrawn) return null;

  // The entries that carry a person are recognised by their `row` field, whatever their kind. The
  // last return is left for 'recommendHeader', so a new kind without a row needs its own branch
  // above it.
  function draw(entry: Entry) {
    if ('row' in entry) return <FollowRow row={entry.row} isMylist={isMylist} onClickUser={onClickUser} />;
    if (entry.kind === 'listEmptyText') return <FollowingListEmpty />;
    if (entry.kind === 'divider') return <Separator customStyle={styles.divider} />;
    return <RecommendedRozozaSectionHeader onClick={pane.onClickRecommendRozozaHeader} />;
  }

  // A person's own list always has at least one entry, the empty text, so `ListEmptyComponent`
  // appears on other people's lists alone. Keys of people begin with the kind, which keeps a
  // suggestion and a following with the same user ID apart, as in 'following7' and
  // 'recommendRozozaSection7'. The kinds without a row occur once at most and can be their own
  // keys. `getItemType` keeps a divider's view from being reused for a person.
  return (
    <RecyclingList
      pages={list}
      data={isMylist ? ownEntries(followinglist, recommandedRozozalist) : followingEntries(followinglist)}
      keyExtractor={(entry) => ('row' in entry ? `${entry.kind}${idOf(entry.row)}` : entry.kind)}
      getItemType={({ kind }) => kind}
      renderItem={({ item }) => draw(item)}
      above={[
        <View key="head" style={!isMylist && styles.gap}>
          {isMylist && <FollowingListHeader type={pane.listHeaderType} onClickButton={pane.onClickHeader} />}
        </View>,
      ]}
      ListEmptyComponent={<YourListEmpty nick={nickname} />}
      ListFooterComponent={<Blank size={unit2x(50)} />}
      bounces={isMylist || followinglist.length > 0}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({ gap: { height: unit2x(10) }, divider: { marginVertical: unit2x(20) } });
