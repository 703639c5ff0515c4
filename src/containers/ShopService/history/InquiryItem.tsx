import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { AnswerBadge, HtmlAnswer } from '../parts';
import type { InquiryRow } from './useMyInquiries';

const InquiryDetailItem = ({ data }: { data: InquiryRow }) => (
  <View style={styles.detail}>
    <View style={styles.question}>
      <Text style={styles.mark}>{t('inquiry/question')}</Text>
      <Text style={[styles.bold, layout.flex]}>{data.inquiryTitle}</Text>
    </View>
    <Text style={styles.content}>{data.inquiryContent}</Text>
    {data.inquiryContentImage && (
      <CachedImage
        source={data.inquiryContentImage}
        aria-label={t('photo')}
        role="img"
        style={styles.photo}
      />
    )}
    {data.replied && data.answers !== '' && (
      <>
        <Separator color={color.gray_100} customStyle={styles.line} />
        <HtmlAnswer
          html={data.answers}
          css="body { color: #3a3a3a; }"
          mark={<Text style={[styles.mark, c.primary_pink]}>{t('inquiry/answer')}</Text>}
        />
      </>
    )}
  </View>
);

export function InquiryItem({ data }: { data: InquiryRow }) {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.row}
      >
        {data.productImage && <CachedImage source={data.productImage} style={styles.product} />}
        <View style={styles.facts}>
          <View style={styles.header}>
            <Text style={styles.bold}>{data.inquiryType}</Text>
            <Text style={[styles.grey, layout.flex]}>{data.inquiryRegisterDate}</Text>
            <AnswerBadge isAnswered={data.replied} />
          </View>
          {!!data.inquiryOrderNo && (
            <Text numberOfLines={1} style={styles.grey}>
              {t('orderDetail/orderNo', data.inquiryOrderNo)}
            </Text>
          )}
          {data.productName !== '' && (
            <Text numberOfLines={data.productImage ? 2 : 1} style={styles.grey}>
              {data.productName}
            </Text>
          )}
        </View>
      </Pressable>
      {isExpanded && <InquiryDetailItem data={data} />}
    </View>
  );
}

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
  content: { ...font.baseR28, ...line2x(20), marginLeft: unit2x(20), color: color.gray_800 },
  photo: { width: unit2x(328), height: unit2x(328), marginTop: unit2x(7), borderRadius: unit2x(5) },
  line: { marginVertical: unit2x(8) },
});
