/*
 * Shows a sample row for each post category found among the first twenty newest question posts,
 * then a reported row and the category picker. One request on mount fills `records`; until it
 * resolves `kinds` is empty, so just the picker shows.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { FeedCategoryModalList } from '@/entities/post/pickers';
import { FEEDS_TYPE, type FeedRecord } from '@/entities/post/record';
import { ReportedFeed } from '@/entities/post/ReportedFeed';
import { GeneralFeedListItem } from '@/entities/post/rows/GeneralFeedListItem';
import { FEEDS_QA_TYPE } from '@/store/constants/app';
import { emptyFunc } from '@/store/utils/navigation';
import { unit2x } from '@/theme';

export const title = '게시물';

export function Content() {
  const [category, setCategory] = useState(0);
  const [records, setRecords] = useState<FeedRecord[]>();
  useEffect(() => void graphqlApi.listFeeds(1, 20, 'new', FEEDS_QA_TYPE).then(setRecords), []);
  // `find` takes the first record of each category. A category without one gives `[]`, which
  // `flatMap` drops, so `kinds` has no holes: two categories found among three give two rows.
  const kinds = Object.values(FEEDS_TYPE).flatMap(
    (categ) => records?.find(({ feed }) => feed.categ === categ) ?? [],
  );
  return (
    <ScrollView>
      <View style={styles.cards}>
        {kinds.map((item) => (
          <GeneralFeedListItem key={item.feed.id} item={item} short />
        ))}
        {kinds[0] && <ReportedFeed item={kinds[0]} type="X" onClickMenu={emptyFunc} />}
      </View>
      <FeedCategoryModalList currentCategory={category} onClickCategory={setCategory} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: unit2x(12),
    paddingLeft: unit2x(15),
  },
});
