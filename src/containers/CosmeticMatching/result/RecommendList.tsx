/*
 * Shows up to two titled groups of suggested cosmetics and opens one when its tile is pressed. The
 * titles and row lists are paired into groups, groups without rows are dropped, and with none left
 * nothing is drawn. A press goes through one handler that opens the cosmetic and logs it together
 * with the event item.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { GoodsPicture, look } from '../parts';
import type { Suggestion } from './analysis';
import { openCosmetic } from './links';
import { cosmeticSuggestLog, toLogContext } from './logs';

interface RecommendListProps {
  title: string;
  subTitle: string;
  recommendItems: Suggestion[];
  subRecommendItems: Suggestion[];
  eventItemDetail: MatchingEventItem | null;
}

/** Other cosmetics that suit the same skin. */
export function RecommendList({
  title,
  subTitle,
  recommendItems,
  subRecommendItems,
  eventItemDetail,
}: RecommendListProps) {
  const open = useDebouncedPress((row: Suggestion) => openCosmetic(row, row.chasu));
  function press(row: Suggestion) {
    open(row);
    // The log takes a cosmetic under other field names than a row has, so goodsBrand becomes
    // brandName, goodsNm becomes goodsName and chasu becomes optionNo. The row's own fields stay
    // in through the spread.
    const cosmetic = {
      ...row,
      brandName: row.goodsBrand,
      goodsName: row.goodsNm,
      optionNo: row.chasu,
      efficacyInfoText: '',
    };
    cosmeticSuggestLog(toLogContext(cosmetic, eventItemDetail));
  }

  // With 3 rows in the first list and 0 in the second, one group is left, and the heading of the
  // empty one goes with it.
  const groups = [
    { heading: title, rows: recommendItems },
    { heading: subTitle, rows: subRecommendItems },
  ].filter(({ rows }) => rows.length > 0);
  // Returning before the section is built keeps its padding and dark background from showing as an
  // empty band.
  if (groups.length === 0) return null;

  return (
    <View style={styles.section}>
      <Text role="heading" style={[look.headline, c.white]}>
        {t('cosmeticMatching/suggest/title')}
      </Text>
      {groups.map(({ heading, rows }) => (
        <View key={heading}>
          <RichText text={heading} style={[look.title, look.centred, look.sides, c.white]} />
          <View style={styles.items}>
            {rows.map((row) => (
              <RecommendItem key={`${row.shopId}_${row.goodsNo}`} row={row} onPress={() => press(row)} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Brand and name sit in one Text, so the limit of two lines counts for both together.
 */
const RecommendItem = ({ row, onPress }: { row: Suggestion; onPress: () => void }) => (
  <Pressable role="link" onPress={onPress} style={styles.item}>
    <GoodsPicture cosmetic={row} size={90} height={120} contentFit="contain" />
    <Text numberOfLines={2} style={styles.name}>
      <Text style={font.baseB24}>{row.goodsBrand}</Text> {row.goodsNm}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  section: { rowGap: unit2x(20), paddingVertical: unit2x(30), backgroundColor: color.gray_850 },
  items: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: unit2x(20),
    marginTop: unit2x(20),
    paddingLeft: unit2x(25),
  },
  item: { width: unit2x(90), rowGap: unit2x(8) },
  name: { ...font.baseR24, lineHeight: unit2x(17), color: color.white },
});
