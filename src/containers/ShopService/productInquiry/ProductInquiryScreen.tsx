/*
 * Lists the questions asked about one product and lets a row open to show its full text and the
 * seller's answer. The list reads its pages through the product inquiry service, while each row
 * looks after its own opening and knows whether its text is cut short. A notice above the rows
 * leads to the writer screen.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import { Separator } from '@/components/Layout';
import { Page } from '@/components/Page';
import { MAX_LINES } from '@/components/ReadMore';
import { ClampedText } from '@/components/ReadMore/ClampedText';
import { RecyclingList } from '@/components/RecyclingList';
import { useRowState } from '@/components/RecyclingList/rowState';
import type { ScreenProps } from '@/components/screens';
import { getDotFormattedDate } from '@/store/dates';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bg, color, font, layout, line2x, unit2x } from '@/theme';
import { inquiriesKey } from '../history/useMyInquiries';
import { AnswerBadge, Notice, SellerAnswer } from '../parts';
import { useShopPages } from '../useShopPages';
import { getProductInquiryItems, type ProductInquiryItem } from './service';

function Item({ inquiry }: { inquiry: ProductInquiryItem }) {
  // Kept under the inquiry's id rather than in plain state, as the list can drop a row that
  // scrolls away and draw it anew later.
  const [isOpen, setOpen] = useRowState(`answer/${inquiry.id}`, false);
  // The two cut flags are reported by the clamped texts themselves once they are laid out, so a
  // drawn row can still become pressable a moment later.
  const [isTitleCut, setTitleCut] = useState(false);
  const [isTextCut, setTextCut] = useState(false);
  // Decides the badge and whether the row can be pressed. The answer block below goes by the
  // answer's own text, so a finished inquiry with an empty answer opens without one.
  const isAnswered = inquiry.answerType === 'finish';
  // A row can be pressed only if that shows or hides something: an answer, or text beyond the
  // clamp. An unanswered question of one short line stays disabled. The open state counts as well,
  // because opening lifts the clamp; if the texts then no longer report a cut, the row must still
  // be able to close.
  return (
    <View style={isOpen && bg.gray_10}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        disabled={!isAnswered && !isTitleCut && !isTextCut && !isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.item}
      >
        <View style={styles.header}>
          <Text style={styles.nickname}>{inquiry.nickname}</Text>
          <Text style={styles.date}>{getDotFormattedDate(inquiry.date)}</Text>
          <AnswerBadge isAnswered={isAnswered} />
        </View>
        <View style={styles.block}>
          <Text style={[styles.bold, styles.mark]}>Q</Text>
          <View style={layout.flex}>
            {!!inquiry.title && (
              <ClampedText numberOfLines={isOpen ? undefined : 2} onCut={setTitleCut} style={styles.bold}>
                {inquiry.title}
              </ClampedText>
            )}
            <ClampedText
              numberOfLines={isOpen ? undefined : MAX_LINES}
              onCut={setTextCut}
              style={styles.text}
            >
              {inquiry.question}
            </ClampedText>
          </View>
        </View>
      </Pressable>
      {isOpen && !!inquiry.answer && (
        <View style={styles.answer}>
          <SellerAnswer html={inquiry.answer} mark="A" />
        </View>
      )}
    </View>
  );
}

export default function ProductInquiryScreen({ route }: ScreenProps<'ProductInquiry'>) {
  const { productId } = route.params;
  // The query key begins with inquiriesKey, the key the writer screen marks as outdated after
  // sending, and goes on with the product so that each product has its own list.
  const list = useShopPages({
    pageSize: 15,
    // The list knows only pages, so the product is bound in here.
    read: (pageNumber, pageSize) => getProductInquiryItems(productId, pageNumber, pageSize),
    keyOf: ({ id }) => id,
    queryKey: [...inquiriesKey, 'product', productId],
    isFresh: true,
  });
  // Debounced so that a quick double tap does not open two writers on top of each other.
  const write = useDebouncedPress(() => navigation.push('ProductInquiryWriter', { productId }));

  // Each Item is keyed by its inquiry. When a cell is used again for another inquiry, the row
  // starts afresh and does not inherit the cut flags of the one before.
  return (
    <Page title={t('inquiry/product/title')} showHeaderBottom={false}>
      <RecyclingList
        pages={list}
        data={list.data}
        keyExtractor={list.keyExtractor}
        renderItem={({ item }) => <Item key={item.id} inquiry={item} />}
        ItemSeparatorComponent={Separator}
        above={[
          <View key="notice" style={styles.top}>
            <Notice text={t('inquiry/product/desc')}>
              <View style={layout.flexRow}>
                <BarButton small look="pinkOutline" label={t('productInquiry/makeInquiry')} onPress={write} />
              </View>
            </Notice>
          </View>,
        ]}
      />
    </Page>
  );
}

/**
 * The fixed width of the mark lines up the title and the question in one column beside the Q.
 */
const styles = StyleSheet.create({
  top: { paddingHorizontal: unit2x(16), paddingVertical: unit2x(8) },
  item: { padding: unit2x(16), rowGap: unit2x(10) },
  answer: { paddingHorizontal: unit2x(16), paddingBottom: unit2x(16) },
  header: { ...layout.flexRow, columnGap: unit2x(6) },
  nickname: { ...font.baseM26, color: color.gray_800 },
  date: { ...font.baseR24, flex: 1, color: color.gray_400 },
  block: { flexDirection: 'row' },
  mark: { width: unit2x(20) },
  bold: { ...font.baseB28, ...line2x(21), color: color.gray_800 },
  text: { ...font.baseR28, ...line2x(21), color: color.gray_800 },
});
