/*
 * Shows two short rows that scroll sideways: recent matchings and liked cosmetics. Each is read on
 * its own and starts as an empty list, so neither waits for the other. Every row has a link to its
 * full screen, and matched items also open their stored result. The links and the matched items
 * share one debounced press.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { LikedCosmeticRow } from '@/api/endpoints/likes';
import { graphqlApi } from '@/api/graphql';
import { loadLikeCosmetics, rowsOf } from '@/api/rest';
import { CosmeticsHorizontal } from '@/entities/cosmetic/CosmeticsHorizontal';
import { CosmeticsVerticalSmall } from '@/entities/cosmetic/CosmeticsVerticalSmall';
import { keyOfCosmetic } from '@/entities/cosmetic/identity';
import { toCosmeticsFromLikeCosmetics, toOptionSwatch } from '@/entities/cosmetic/record';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { getUserId } from '@/store/session';
import { getGoodsChasuUrl, getProductImgUri } from '@/store/urls/content';
import { debounceLongTime } from '@/store/utils/debounce';
import { chunk } from '@/store/utils/lists';
import { emptyFunc } from '@/store/utils/navigation';
import { c, font, unit2x } from '@/theme';
import { look, roomy } from '../parts';
import { mapToCosmetics, openResult } from './matched';

/**
 * The limit for both rows.
 */
const SHOWN = 6;

/**
 * Unlike fetchMatchedCosmetics it does not insist on an answer: a missing one gives undefined,
 * which the component's default turns into an empty row.
 */
const fetchMatched = async () => (await graphqlApi.listGoodsMatchHistory(0, 0, SHOWN))?.map(mapToCosmetics);

/**
 * Carries two pictures, one of the product and one of the chosen chasu. In the option, colorNm has
 * to come after the spread, so that chasuNm wins over a field of the same name in the row.
 */
function toLiked(row: LikedCosmeticRow) {
  const { id, name, brandName } = toCosmeticsFromLikeCosmetics(row);
  const { shopId, goodsNo, chasu } = id;
  return {
    key: keyOfCosmetic(id),
    thumbnail: { uri: getProductImgUri(shopId, goodsNo) },
    coverImage: { uri: getGoodsChasuUrl(shopId, goodsNo, chasu) },
    name,
    brandName,
    option: toOptionSwatch(shopId, goodsNo, { ...row, colorNm: row.chasuNm }),
  };
}

/**
 * Counts pages from 1, whereas the match history above takes an offset from 0.
 */
const fetchLiked = async () => (await rowsOf(loadLikeCosmetics(1, SHOWN, getUserId()))).map(toLiked);

/** What the person has matched lately, and what they like. */
export function MyProducts() {
  const { data: matched = [] } = useFreshRead(fetchMatched);
  const { data: liked = [] } = useFreshRead(fetchLiked);
  // Takes the action itself as its argument, so one debounce can serve links and items that do
  // different things. Matched items stand in pairs, one above the other: six make three columns,
  // five leave the last column with one.
  const press = useDebouncedPress((open: () => void) => open(), debounceLongTime());
  return (
    <View style={styles.sections}>
      <Section
        title="매칭한 제품"
        more="결과 모아보기"
        gap={10}
        onMore={() => press(() => navigation.push('MatchedCosmeticHistory'))}
      >
        {chunk(matched, 2).map((column) => (
          <View key={column[0]?.matchingId} style={styles.column}>
            {column.map((item) => (
              <Pressable
                key={item.matchingId}
                role="button"
                onPress={() => press(() => openResult(item.matchingId))}
              >
                <CosmeticsHorizontal cosmetics={item} />
              </Pressable>
            ))}
          </View>
        ))}
      </Section>
      <Section
        title="찜한 제품"
        more="더보기"
        gap={15}
        onMore={() => press(() => navigation.push('ZZimCosmetics'))}
      >
        {liked.map((item) => (
          <CosmeticsVerticalSmall key={item.key} cosmetics={item} onClick={emptyFunc} />
        ))}
      </Section>
    </View>
  );
}

/**
 * The gap is in design points; Section scales it.
 */
interface SectionProps {
  title: string;
  more: string;
  gap: number;
  onMore: () => void;
  children: ReactNode;
}

/**
 * The side style goes on the scrolled content and not on the ScrollView, so the margin moves along
 * with the cards instead of cutting them off.
 */
const Section = ({ title, more, gap, onMore, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={[look.ends, look.sides]}>
      <Text role="heading" style={look.title}>
        {title}
      </Text>
      <Pressable role="button" hitSlop={roomy} onPress={onMore}>
        <Text style={[font.baseR26, c.gray_400]}>{more}</Text>
      </Pressable>
    </View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[look.sides, { columnGap: unit2x(gap) }]}
    >
      {children}
    </ScrollView>
  </View>
);

/**
 * The width is fixed because a horizontal scroll view gives its children no width to fill.
 */
const styles = StyleSheet.create({
  sections: { rowGap: unit2x(40) },
  section: { rowGap: unit2x(20) },
  column: { width: unit2x(248), rowGap: unit2x(10) },
});
