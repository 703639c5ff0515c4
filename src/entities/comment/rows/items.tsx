import { Pressable, StyleSheet, Text } from 'react-native';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import type { ThreadTarget } from '../board/types';
import type { CommentIndex } from '../comment';
import { CommentRow, type RowProps } from './CommentRow';

type PreCommentItemProps = RowProps & { onClickMore?: (target: ThreadTarget) => void };

/** A comment in the list of a whole board: answering it leads into its thread. */
export const PreCommentItem = memo(({ onClickMore, ...row }: PreCommentItemProps) => {
  const { item } = row;
  const openThread = useDebouncedPress((toAnswer: boolean) =>
    onClickMore?.({
      rootIndex: item.orgIdx ?? item.idx,
      index: toAnswer ? item.idx : 0,
      nickname: toAnswer ? item.nick : '',
      isFocusTextInput: toAnswer,
    }),
  );
  return (
    <CommentRow {...row} onReply={() => openThread(true)}>
      {!!item.attCnt && <MoreReply count={item.attCnt} onClick={() => openThread(false)} />}
    </CommentRow>
  );
});

type CommentItemProps = RowProps & { keyboardOn?: (index: CommentIndex, nickname: string) => void };

/** A comment in its thread: answering it turns to the composer of the same screen. */
export const CommentItem = memo(({ keyboardOn, ...row }: CommentItemProps) => (
  <CommentRow {...row} onReply={() => keyboardOn?.(row.item.idx, row.item.nick)} />
));

export const MoreReply = ({ count, onClick }: { count: number; onClick: () => void }) => (
  <Pressable role="button" hitSlop={layout.hitSlop} style={styles.more} onPress={onClick}>
    <Text style={styles.moreText}>
      {t('readMoreCocomm')} <Text style={font.baseB24}>{count}</Text>
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  more: {
    ...layout.center,
    alignSelf: 'flex-start',
    minWidth: unit2x(83),
    height: unit2x(26),
    marginTop: unit2x(5),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(13),
    backgroundColor: color.gray_50,
  },
  moreText: { ...font.baseR24, color: color.gray_700 },
});
