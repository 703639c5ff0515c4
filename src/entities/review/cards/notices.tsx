/*
 * Text blocks that explain what happened to a review. One gives the reasons for missing points or
 * files and draws nothing when no reason holds; the other fills a box with the reason for a
 * takedown. Both are built from the same text line and can offer the same debounced link to the
 * guide. Nothing is kept in state: props choose the texts, and a press only pushes a page.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ParsedText } from '@/components/RichText';
import { isStaging } from '@/config/environment';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime, debounceLongTime } from '@/store/utils/debounce';
import { color, font, layout, line2x, unit2x } from '@/theme';

/**
 * The environment is asked at each press, not when the module loads: staging has other page ids
 * than the rest.
 */
const openGuide = () => navigation.push('Announce', { idx: isStaging() ? 253 : 325 });
const openFaq = () => navigation.push('CommerceFAQ', { categoryNo: isStaging() ? 1483 : 816 });

const Line = ({ text }: { text: string }) => <Text style={styles.text}>{text}</Text>;

/**
 * The caller sets the debounce time, so the two blocks can hold repeated presses back for
 * different spans.
 */
function GuideLink({ wait }: { wait: number }) {
  const open = useDebouncedPress(openGuide, wait);
  return (
    <Pressable role="link" hitSlop={layout.hitSlop} onPress={open}>
      <Text style={[styles.text, styles.link]}>{t('review/guide/button/text')}</Text>
    </Pressable>
  );
}

interface ReviewGuideNoticeProps {
  /**
   * This one wins over notApprovedReview: with both true only the expired line shows.
   * hasDeleteContent adds its line in either case.
   */
  isExpiredPurchaseReview: boolean;
  notApprovedReview: boolean;
  hasDeleteContent: boolean;
}

/** Why a review earns no points, or why some of its files are gone. */
export const ReviewGuideNotice = ({
  isExpiredPurchaseReview,
  notApprovedReview,
  hasDeleteContent,
}: ReviewGuideNoticeProps) =>
  isExpiredPurchaseReview || notApprovedReview || hasDeleteContent ? (
    <View style={[styles.block, styles.ruled]}>
      {isExpiredPurchaseReview ? (
        <Line text={t('review/expired/orderReview')} />
      ) : (
        notApprovedReview && <Line text={t('not/agree/point/review')} />
      )}
      {hasDeleteContent && <Line text={t('review/hide/files')} />}
      <GuideLink wait={debounceLongTime()} />
    </View>
  ) : null;

/** In place of a review that was taken down: "X" by the operators, else for the reason of a report. */
export function ReportedReview({ reportType }: { reportType: string }) {
  // The hook runs for all report types, as hooks may not sit in a branch, though only "S" uses the
  // result. There the link is the part of the text between ‘ and ’, so a translation without these
  // quotes has nothing to press. A type without a text of its own falls back to the one of "O".
  const onPress = useDebouncedPress(openFaq, debounceDefaultTime());
  return (
    <View style={[styles.block, styles.box]}>
      {reportType === 'X' ? (
        <>
          <Line text={t('review/hide/admin/type/x')} />
          <GuideLink wait={debounceDefaultTime()} />
        </>
      ) : reportType === 'S' ? (
        <ParsedText
          style={styles.text}
          parse={[{ pattern: /‘.*’/, style: [styles.link, styles.faq], onPress }]}
        >
          {t('report/type/S')}
        </ParsedText>
      ) : (
        <>
          <Line text={t('review/report/title')} />
          <Line
            text={t('report/desc', t(`report/type/${reportType}`, { defaultValue: t('report/type/O') }))}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: unit2x(4) },
  ruled: { paddingTop: unit2x(14), borderTopWidth: 1, borderTopColor: color.gray_50 },
  box: { padding: unit2x(20), borderRadius: unit2x(5), backgroundColor: color.gray_10 },
  text: { ...font.baseR26, ...line2x(19), color: color.gray_400, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  faq: { color: color.primary_skyblue },
});
