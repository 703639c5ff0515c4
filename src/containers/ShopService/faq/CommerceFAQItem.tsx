/*
 * Draws one FAQ article as a row that opens to its answer. A press flips the expanded state, which
 * lets useLoad fetch the answer's HTML through getDetailArticles; a failed fetch puts a retry
 * button in the answer's place. The HTML goes into a web view, held back until the screen allows
 * it through isVisibleWebview.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RetryButton } from '@/components/Loading';
import { useRowState } from '@/components/RecyclingList/rowState';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { bg, color, font, line2x, unit2x } from '@/theme';
import { HtmlAnswer } from '../parts';
import { getDetailArticles, type FaqArticle } from './useCommerceFAQ';

/**
 * The answers bring their own markup, and !important lets these rules win over ordinary inline
 * styles in it.
 */
const ANSWER_CSS = '* { font-size: 14px !important; font-weight: 500 !important; color: #999 !important; }';

const CommerceFAQContentItem = ({ content }: { content?: string }) => (
  <View style={styles.answer}>
    <HtmlAnswer html={content} css={ANSWER_CSS} />
  </View>
);

export function CommerceFAQItem({ data, isVisibleWebview }: { data: FaqArticle; isVisibleWebview: boolean }) {
  const { articleNo } = data;
  // Keyed by article number, so that one row's open state is not taken for another's.
  const [isExpanded, setExpanded] = useRowState(`answer/${articleNo}`, false);
  // The second argument holds the request back until the row opens; the article number in the key
  // keeps the answers apart.
  const {
    data: answer,
    hasFailed,
    retry,
  } = useLoad(() => getDetailArticles(articleNo), isExpanded, ['faqAnswer', articleNo]);

  return (
    <View style={isExpanded && bg.gray_10}>
      <View style={styles.row}>
        <Text style={styles.category}>{data.categoryLabel}</Text>
        <Pressable
          role="button"
          aria-expanded={isExpanded}
          hitSlop={unit2x(10)}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.question}
        >
          <Text style={[styles.text, font.baseB28]}>{t('inquiry/question')}</Text>
          <Text style={[styles.text, styles.title]}>{data.articleTitle}</Text>
        </Pressable>
      </View>
      {isExpanded && hasFailed && (
        <View style={styles.retry}>
          <RetryButton onPress={retry} />
        </View>
      )}
      {isExpanded && !hasFailed && isVisibleWebview && <CommerceFAQContentItem content={answer} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(22), padding: unit2x(16) },
  category: { ...font.baseM22, ...line2x(20), width: unit2x(52), color: color.primary_pink },
  question: { flex: 1, flexDirection: 'row', columnGap: unit2x(4) },
  text: { ...font.baseR28, ...line2x(20), color: color.gray_800 },
  title: { flex: 1 },
  retry: { alignItems: 'center', paddingBottom: unit2x(16) },
  answer: {
    paddingLeft: unit2x(16),
    paddingVertical: unit2x(14),
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
  },
});
