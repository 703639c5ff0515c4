import type { ComponentProps } from 'react';
import { MasonryList } from '@/components/MasonryList';
import type { PostPages } from '@/entities/post/usePostPages';

type FeedMasonryListProps<Row> = Omit<ComponentProps<typeof MasonryList<Row>>, 'data'> & {
  pages: PostPages<Row>;
};

/** The two columns of a feed, tied to their pages. */
export const FeedMasonryList = <Row,>({ pages, ...list }: FeedMasonryListProps<Row>) => (
  <MasonryList pages={pages} data={pages.data} onPull={pages.reload} {...list} />
);
