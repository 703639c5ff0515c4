/*
 * Lists the announcements page by page and opens the one that is tapped. Pages from `fetchPage`
 * are joined by the pagination hook, with repeated rows removed on the way. A tap opens nothing by
 * itself but starts a short timer.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { rowsOf } from '@/api/rest/isDone';
import { loadAnnouncelist } from '@/api/rest/notices';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { useScreen } from '@/store/navigation/screen';
import { bottomSpace } from '@/theme';
import { AnnouncementRenderItem } from './AnnouncementRenderItem';
import { checkDuplication } from './model';

const PAGE_SIZE = 30;
/** Milliseconds after the last of several taps. */
const TAP_DELAY = 300;

async function fetchPage(page: number) {
  const response = await rowsOf(loadAnnouncelist(page, PAGE_SIZE));
  // A short first page does not end the list: 12 rows on page 1 still lead to page 2. From then
  // on, fewer than 30 rows end it.
  return { response, isEnd: page > 1 && response.length < PAGE_SIZE };
}

export default function Announcelist() {
  const navigation = useNavigation();
  const screen = useScreen();
  // A row can come again when entries shift between pages. The list keys are made from C04, so it
  // has to stay unique.
  const list = usePaginationQuery(fetchPage, {}, (old, next) => checkDuplication([...old, ...next]));
  const tap = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Each tap cancels the one before: rows 5 and 7 tapped within 300 milliseconds open only 7.
  function open(idx: number) {
    clearTimeout(tap.current);
    // The timer can outlast the screen, so it checks that the screen is still shown before it
    // navigates.
    tap.current = setTimeout(() => screen.isShown() && navigation.navigate('Announce', { idx }), TAP_DELAY);
  }

  return (
    <Page>
      {list.data ? (
        <RecyclingList
          pages={list}
          data={list.data}
          keyExtractor={({ C04 }) => String(C04)}
          renderItem={({ item }) => <AnnouncementRenderItem row={item} onClick={() => open(item.C04)} />}
          showsVerticalScrollIndicator={false}
          ListFooterComponent={<Blank size={bottomSpace} />}
        />
      ) : (
        <Waiting error={list.hasFailed} onRetry={list.retry} />
      )}
    </Page>
  );
}
