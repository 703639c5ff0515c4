/*
 * Pages through one person's reviews and draws each as a card, below whatever the surrounding page
 * lends through `frame`. Each page of raw rows is converted, then stripped of hidden reviews
 * unless the list is the owner's own. On that own list, when it isn't narrowed to one cosmetic, a
 * separately read total stands as a heading above the rows. `useReviewChanges` is given the list
 * too, with `ID` and `text` as the field names to work by.
 */
import { StyleSheet, Text } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { getGoodsAnsPage, rowsOf } from '@/api/rest';
import { toUserReview } from '@/api/rest/cosmetics';
import { Blank } from '@/components/Layout';
import { RecyclingList } from '@/components/RecyclingList';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { MyReviewCard } from '../../review/cards/MyReviewCard';
import { OWN_REVIEW_COUNT } from '../../review/keys';
import { useReviewChanges } from '../../review/useReviewChanges';
import { convertReview } from './convertReview';
import { EmptyReview } from './empty';
import type { ListFrame } from './frame';

/**
 * Serves both as the size asked for and as the measure of the end: a page with fewer rows is taken
 * as the last. With exactly 60 reviews a third, empty page is needed to find that out.
 */
const PAGE_SIZE = 30;

interface ReviewListPageProps {
  /** The signed-in person, when there is none. */
  userId?: number;
  isNotMyQiv?: boolean;
  shopId?: number;
  /**
   * Zero stands for no particular cosmetic; any other value also switches off the count.
   */
  goodsId?: number;
  frame?: ListFrame;
}

/** One person's reviews, read anew whenever their screen is shown. */
export function ReviewListPage({
  userId,
  isNotMyQiv = false,
  shopId = 0,
  goodsId = 0,
  frame,
}: ReviewListPageProps) {
  // With `||` a user id of 0 falls back to the signed-in person as well.
  const owner = userId || getUserId();
  const skinTypes = useCodeRows(contentCode.skinType);
  // Of all reviews, not of those of one cosmetic.
  const count = useFreshRead(
    () => graphqlApi.countMyReview(owner),
    !isNotMyQiv && !goodsId,
    OWN_REVIEW_COUNT,
  );
  const list = usePaginationQuery(
    async (page) => {
      // The end is judged by the raw rows, not by those left after filtering. If 2 of 30 are
      // hidden, a visitor gets 28, yet the list goes on; measuring the filtered rows would stop it
      // there.
      const rows = await rowsOf(getGoodsAnsPage(shopId, goodsId, owner, page, PAGE_SIZE, 'C'));
      return { response: convertReview(rows.map(toUserReview), !isNotMyQiv), isEnd: rows.length < PAGE_SIZE };
    },
    { isFresh: true },
  );

  useReviewChanges(list, 'ID', 'text');

  // Needs both a total and at least one loaded row. The chain can also yield 0 or undefined, hence
  // the test below before it is put among the elements above the list. The key is there because it
  // becomes part of an array.
  const heading = count.data && list.data?.length && (
    <Text key="count" style={styles.count}>
      {t('myQiv/myReviewCount', count.data)}
    </Text>
  );

  // `above` follows the spread `frame` and so replaces the one in it; that is why the lent
  // elements are copied in again, with the heading last, next to the rows.
  return (
    <RecyclingList
      {...frame}
      above={[...(frame?.above ?? []), ...(heading ? [heading] : [])]}
      pages={list}
      data={list.data}
      keyExtractor={({ ID }) => String(ID)}
      renderItem={({ item }) => (
        <MyReviewCard
          userReview={item}
          isNotMyQiv={isNotMyQiv}
          userId={owner}
          skinTypeCommonCodes={skinTypes}
        />
      )}
      ListEmptyComponent={<EmptyReview isNotMyQiv={isNotMyQiv} />}
      ListFooterComponent={<Blank size={unit2x(40)} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  count: { ...font.baseB28, paddingHorizontal: unit2x(15), paddingTop: unit2x(20), color: color.gray_800 },
});
