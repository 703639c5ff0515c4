/*
 * Lists the blocked people page by page and takes a person out once their row's button reports a
 * click. Until there is data, a waiting view stands in and offers a retry after a failure.
 */
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { fetchBlocked } from '@/entities/person/blocked';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { EmptyText } from './lists/parts';
import { FollowRenderItem } from './rows/FollowRenderItem';

export default function BlockedUserlist() {
  const list = usePaginationQuery(fetchBlocked, { isFresh: true });

  // Matches by id, not by position, so the right row goes even if the list has changed since it
  // was drawn.
  function leaveOut(userId: number) {
    // The next reading may fail.
    list.changeRows((rows) => rows.filter((row) => row.userId !== userId));
    // Runs after the local removal, so the row disappears without waiting for the server. Nothing
    // here waits for the result.
    void list.reload();
  }

  return (
    <Page title={t('setting/blockedUser')}>
      {list.data ? (
        <RecyclingList
          pages={list}
          data={list.data}
          keyExtractor={({ userId }) => String(userId)}
          renderItem={({ item }) => (
            <FollowRenderItem
              type="Unblock"
              userId={item.userId}
              nickname={item.nick}
              onClickButton={() => leaveOut(item.userId)}
            />
          )}
          above={[<Blank key="gap" size={unit2x(10)} />]}
          ListEmptyComponent={<EmptyText>{t('block/emptyList')}</EmptyText>}
          ListFooterComponent={<Blank size={unit2x(50)} />}
          onEndReachedThreshold={0.3}
          showsVerticalScrollIndicator={false}
        />
      ) : (
        <Waiting error={list.hasFailed} onRetry={list.retry} />
      )}
    </Page>
  );
}
