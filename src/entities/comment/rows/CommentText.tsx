import { useNavigation } from '@react-navigation/native';
import { StyleSheet, type TextLayoutEvent } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { MAX_LINES, ReadMoreText } from '@/components/ReadMore';
import { getPropsForParsedText, ParsedText } from '@/components/RichText';
import { color, font, line2x } from '@/theme';
import { separateComm, type Comment } from '../comment';

function reportEmptyLine({ nativeEvent }: TextLayoutEvent) {
  const last = nativeEvent.lines[MAX_LINES - 1];
  if (last && !last.text) logEvent('includes_error_comment');
}

/** A comment's words, with whom they answer in bold. */
export function CommentText({ item }: { item: Comment }) {
  const rules = getPropsForParsedText(useNavigation());
  const { nickname, comment } = separateComm(item.comm ?? '');
  return (
    <ReadMoreText owner={item.idx} style={styles.text} onTextLayout={reportEmptyLine}>
      <ParsedText parse={rules} style={font.baseM28}>
        {nickname}
      </ParsedText>
      <ParsedText parse={rules}>{comment}</ParsedText>
    </ReadMoreText>
  );
}

const styles = StyleSheet.create({ text: { ...font.baseR28, ...line2x(20), color: color.black3 } });
