/*
 * Draws a person's past inquiries as rows that open to the question, its photo and the seller's
 * answer. The two exported items turn an order or product inquiry row into the shared Expandable,
 * giving their own header as children and the rest as detail props. Expandable keeps the open
 * state and mounts the detail only while open. The reply flag does double duty: it sets the badge
 * in the header and, together with a non-empty answer, lets the answer show.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { useRowState } from '@/components/RecyclingList/rowState';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { AnswerBadge, SellerAnswer } from '../parts';
import type { OrderInquiryRow, ProductInquiryRow } from './useMyInquiries';

interface InquiryDetail {
  inquiryReplyStatue: boolean;
  inquiryTitle: string;
  inquiryContent: string;
  /**
   * Product inquiries leave this out, since their picture is of the product and stands in the
   * header row.
   */
  inquiryImage?: { uri: string };
  /** HTML. */
  inquiryAnswer: string;
}

/**
 * The mark for the question stands beside the title, or beside the content where the title is
 * empty; with a title, the content moves to a line below. The answer needs both the reply flag and
 * some text, so neither a flag without text nor text without a flag draws the separator.
 */
const InquiryDetailItem = ({
  inquiryReplyStatue,
  inquiryTitle,
  inquiryContent,
  inquiryImage,
  inquiryAnswer,
}: InquiryDetail) => (
  <View style={styles.detail}>
    <View style={styles.question}>
      <Text style={styles.mark}>{t('inquiry/question')}</Text>
      {inquiryTitle === '' ? (
        <Text style={[styles.content, layout.flex]}>{inquiryContent}</Text>
      ) : (
        <Text style={[styles.bold, layout.flex]}>{inquiryTitle}</Text>
      )}
    </View>
    {inquiryTitle !== '' && <Text style={[styles.content, styles.below]}>{inquiryContent}</Text>}
    {inquiryImage && (
      <CachedImage source={inquiryImage} aria-label={t('photo')} role="img" style={styles.photo} />
    )}
    {inquiryReplyStatue && inquiryAnswer !== '' && (
      <>
        <Separator color={color.gray_100} customStyle={styles.line} />
        <SellerAnswer html={inquiryAnswer} />
      </>
    )}
  </View>
);

interface ExpandableProps extends InquiryDetail {
  id: string;
  children: ReactNode;
}

/** Opens to the question and its answer. */
function Expandable({ id, children, ...detail }: ExpandableProps) {
  // The id has to be stable and distinct, as the open state hangs on it; the rows build theirs
  // from the inquiry's facts.
  const [isExpanded, setExpanded] = useRowState(`answer/${id}`, false);
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.row}
      >
        {children}
      </Pressable>
      {isExpanded && <InquiryDetailItem {...detail} />}
    </View>
  );
}

interface InquiryItemHeaderProps {
  inquiryType: string;
  inquiryDate: string;
  isInquiryReplyDone: boolean;
}

const InquiryItemHeader = ({ inquiryType, inquiryDate, isInquiryReplyDone }: InquiryItemHeaderProps) => (
  <View style={styles.header}>
    <Text style={styles.bold}>{inquiryType}</Text>
    <Text style={[styles.grey, layout.flex]}>{inquiryDate}</Text>
    <AnswerBadge isAnswered={isInquiryReplyDone} />
  </View>
);

/**
 * An empty text gives false, which React draws as nothing, so no blank line takes up a row gap.
 */
const GreyLine = ({ text, lines = 1 }: { text: string; lines?: number }) =>
  text !== '' && (
    <Text numberOfLines={lines} style={styles.grey}>
      {text}
    </Text>
  );

/**
 * The spread passes id, title and content under names that match; the three props after it cover
 * fields that the row names differently.
 */
export const MyOrderInquiryItem = ({ data }: { data: OrderInquiryRow }) => (
  <Expandable
    {...data}
    inquiryReplyStatue={data.replyStatus}
    inquiryImage={data.inquiryContentImage}
    inquiryAnswer={data.answers}
  >
    <View style={styles.facts}>
      <InquiryItemHeader
        inquiryType={data.inquiryType}
        inquiryDate={data.inquiryRegisterDate}
        isInquiryReplyDone={data.replyStatus}
      />
      {data.inquiryOrderNo !== '' && <GreyLine text={t('orderDetail/orderNo', data.inquiryOrderNo)} />}
      <GreyLine text={data.productName} />
    </View>
  </Expandable>
);

export const MyProductInquiryItem = ({ data }: { data: ProductInquiryRow }) => (
  <Expandable {...data} inquiryReplyStatue={data.replied} inquiryAnswer={data.answers}>
    <CachedImage source={data.productImage} style={styles.product} />
    <View style={styles.facts}>
      <InquiryItemHeader
        inquiryType={data.inquiryType}
        inquiryDate={data.inquiryRegisterDate}
        isInquiryReplyDone={data.replied}
      />
      <GreyLine text={data.productName} lines={2} />
    </View>
  </Expandable>
);

/**
 * Content below a title is indented by 20 to line up with it: the mark's width of 16 and the
 * column gap of 4.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(8), padding: unit2x(16) },
  product: { ...layout.thumbBorder, width: unit2x(56), height: unit2x(56), borderRadius: unit2x(5) },
  facts: { flex: 1, rowGap: unit2x(4) },
  header: { ...layout.flexRow, columnGap: unit2x(4) },
  bold: { ...font.baseB28, ...line2x(20), color: color.gray_800 },
  grey: { ...font.baseR26, ...line2x(18), color: color.gray_400 },
  detail: {
    padding: unit2x(16),
    rowGap: unit2x(8),
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
    backgroundColor: color.gray_10,
  },
  question: { flexDirection: 'row', columnGap: unit2x(4) },
  mark: { ...font.baseB30, ...line2x(20), width: unit2x(16), color: color.gray_800 },
  content: { ...font.baseR28, ...line2x(20), color: color.gray_800 },
  below: { marginLeft: unit2x(20) },
  photo: { width: unit2x(328), height: unit2x(328), marginTop: unit2x(7), borderRadius: unit2x(5) },
  line: { marginVertical: unit2x(8) },
});
