/*
 * Lays out a board's comments as one scrolling list, with the host's own content and a button for
 * earlier comments above the first row. Data, paging and callbacks come from the host; this
 * component only shares them out between the list and its rows. Through the ref the host can
 * scroll to where the comments begin, past the content above them.
 */
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BottomSpinner } from '@/components/Loading';
import type { FlashListRef, ListPages, RecyclingListProps } from '@/components/RecyclingList';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import type { ThreadTarget } from './board/types';
import type { Comment } from './comment';
import { CommentList } from './rows/CommentList';
import type { RowProps } from './rows/CommentRow';
import { EmptyComments } from './rows/EmptyComments';
import { PreCommentItem } from './rows/items';

export type CommentContainerHandle = { scrollToComment: () => void };

interface CommentContainerProps
  extends
    Omit<RowProps, 'item'>,
    Pick<RecyclingListProps<Comment>, 'onEndReachedThreshold' | 'onRefresh' | 'refreshing' | 'onScroll'> {
  ref?: Ref<CommentContainerHandle>;
  /**
   * Not touched here: it reaches `CommentList` with the rest of the props.
   */
  pages: ListPages;
  commentList: readonly Comment[];
  onClickMore?: (target: ThreadTarget) => void;
  /** There are comments in front of those in the list. */
  isShowMoreComment?: boolean;
  onClickMoreFrontComments?: () => void;
  /**
   * Scrolling is off unless this is exactly true, so a host that leaves it out gets a list that
   * doesn't scroll by touch.
   */
  scrollEnable?: boolean;
  headComponent?: ReactNode;
  bottomSpace?: number;
}

/** The list of a whole board, under whatever it belongs to. */
export function CommentContainer({
  ref,
  category,
  commentList,
  onClickMore,
  onClickLike,
  onChangeLike,
  isShowMoreComment,
  onClickMoreFrontComments,
  scrollEnable,
  headComponent,
  bottomSpace = unit2x(30),
  ...rest
}: CommentContainerProps) {
  const list = useRef<FlashListRef<Comment>>(null);
  // Remade on each render, so `scrollToComment` sees the current number of comments.
  useImperativeHandle(ref, () => ({
    scrollToComment() {
      // With comments the target is 44 units above the first row, which leaves some room over it.
      // Without any there is no first row to measure, and a fixed 720 units is used.
      const offset =
        commentList.length > 0 ? (list.current?.getFirstItemOffset() ?? 0) - unit2x(44) : unit2x(720);
      // A first row less than 44 units from the top would give a negative offset; it becomes 0.
      list.current?.scrollToOffset({ offset: Math.max(0, offset), animated: true });
    },
  }));

  // The same for every row; only the item differs.
  const row = { category, onClickMore, onClickLike, onChangeLike };
  // The rest of the props is spread last, so a threshold from the host takes the place of the 1.5
  // here.
  return (
    <CommentList
      ref={list}
      data={commentList}
      renderItem={({ item }) => <PreCommentItem item={item} {...row} />}
      above={[
        <View key="head">
          {headComponent}
          {isShowMoreComment && <MoreComments onClick={onClickMoreFrontComments} />}
        </View>,
      ]}
      waiting={<BottomSpinner />}
      ListEmptyComponent={<EmptyComments />}
      ListFooterComponentStyle={{ paddingBottom: bottomSpace }}
      scrollEnabled={scrollEnable === true}
      onEndReachedThreshold={1.5}
      {...rest}
    />
  );
}

/**
 * The press event is not passed on, and without a handler a press does nothing.
 */
const MoreComments = ({ onClick }: { onClick?: () => void }) => (
  <Pressable role="button" style={styles.more} onPress={() => onClick?.()}>
    <Text style={styles.moreText}>{t('readMoreComm')}</Text>
  </Pressable>
);

/**
 * The radius is half the height, which makes the button's ends round.
 */
const styles = StyleSheet.create({
  more: {
    ...layout.center,
    alignSelf: 'center',
    height: unit2x(34),
    marginBottom: unit2x(20),
    paddingHorizontal: unit2x(16),
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  moreText: { ...font.baseR26, color: color.gray_700 },
});
