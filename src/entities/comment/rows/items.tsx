import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, type TextLayoutEvent } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { ReadMoreText } from '@/components/ReadMore';
import { getPropsForParsedText, ParsedText } from '@/components/RichText';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import type { ThreadTarget } from '../board/types';
import { separateComm, type Comment, type CommentIndex } from '../comment';
import { CommentRow, type RowProps } from './CommentRow';

const MAX_LINES = 20;

function Words({ item }: { item: Comment }) {
  const rules = getPropsForParsedText(useNavigation());
  const { nickname, comment } = separateComm(item.comm ?? '');
  return (
    <>
      <ParsedText parse={rules} style={font.baseM28}>
        {nickname}
      </ParsedText>
      <ParsedText parse={rules}>{comment}</ParsedText>
    </>
  );
}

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
    <CommentRow
      {...row}
      onReply={() => openThread(true)}
      text={
        <Text style={styles.text}>
          <Words item={item} />
        </Text>
      }
    >
      {!!item.attCnt && <MoreReply count={item.attCnt} onClick={() => openThread(false)} />}
    </CommentRow>
  );
});

function reportEmptyLine({ nativeEvent }: TextLayoutEvent) {
  const last = nativeEvent.lines[MAX_LINES - 1];
  if (last && !last.text) logEvent('includes_error_comment');
}

type CommentItemProps = RowProps & { keyboardOn?: (index: CommentIndex, nickname: string) => void };

/** A comment in its thread: answering it turns to the composer of the same screen. */
export const CommentItem = memo(({ keyboardOn, ...row }: CommentItemProps) => {
  const { item } = row;
  return (
    <CommentRow
      {...row}
      onReply={() => keyboardOn?.(item.idx, item.nick)}
      text={
        <ReadMoreText
          owner={item.idx}
          numberOfLines={MAX_LINES}
          style={styles.text}
          onTextLayout={reportEmptyLine}
        >
          <Words item={item} />
        </ReadMoreText>
      }
    />
  );
});

export const MoreReply = ({ count, onClick }: { count: number; onClick: () => void }) => (
  <Pressable role="button" hitSlop={layout.hitSlop} style={styles.more} onPress={onClick}>
    <Text style={styles.moreText}>
      {t('readMoreCocomm')} <Text style={font.baseB24}>{count}</Text>
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  text: { ...font.baseR28, ...line2x(20), color: color.black3 },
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
