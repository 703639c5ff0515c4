/*
 * Shows a creator's cosmetics by category. `BCPouch` draws one category with a heading and a way
 * to its full list, and `Item` draws one cosmetic; `BCPouchDetail` uses the same `Item` for that
 * full list. A row has two targets: the cosmetic itself, and the count of videos at its side. Both
 * read the creator from context, so these components have to be rendered inside `BCInfoContext`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ChannelGoods, GoodsGroup } from '@/api/endpoints/channels';
import { logEvent } from '@/api/logging/analytics';
import { GoodsImage } from '@/entities/cosmetic/GoodsImage';
import { GoodsOption } from '@/entities/cosmetic/GoodsOption';
import { goodsIds, optionOfRow } from '@/entities/cosmetic/wishing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { unitNumber } from '@/store/utils/text';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { creatorLog, goodsKey, goodsOf, useBCInfo } from '../model';
import { goCosmeticDetail, goCosmeticsMultiTab, goPouchDetail } from '../navigate';

/** One category of a creator's pouch, with its first cosmetics. */
export function BCPouch({ item }: { item: GoodsGroup }) {
  const creator = useBCInfo();
  const goods = goodsOf(item);
  // Passes the creator along, because the page it opens takes id and name from its params and not
  // from this context.
  const openAll = useDebouncedPress(() => goPouchDetail(item, creator));
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {t('BC/usedGoods1')} <Text style={c.blue1}>{item.cateNm}</Text> {t('BC/usedGoods2')}
        </Text>
        <Pressable role="button" hitSlop={layout.largeHitSlop} onPress={openAll}>
          <Text style={styles.more}>{t('readMore')}</Text>
        </Pressable>
      </View>
      <View role="list">
        {goods.map((row, idx) => (
          <Item key={goodsKey(row)} item={row} idx={idx} length={goods.length} type="list" />
        ))}
      </View>
    </View>
  );
}

/**
 * `length` is the number of rows in the list around the item. `type` says which list that is and
 * ends up in the name of a logged event.
 */
type ItemProps = { item: ChannelGoods; idx: number; length: number; type: 'list' | 'more' };

/**
 * The dividing line is left out under the last row: of three, rows 0 and 1 have one. The number of
 * videos is `showCnt`, and since `||` also passes over zero, a `showCnt` of 0 with a `movCnt` of 7
 * shows 7; with neither, it shows 0.
 */
export function Item({ item, idx, length, type }: ItemProps) {
  const creator = useBCInfo();
  // Built once for the three events below, so that they describe the cosmetic with the same
  // fields.
  const logParams = {
    ...creatorLog(creator),
    ...goodsIds(item),
    goods_name: item.goodsNm,
    brand_name: item.goodsBrand,
    option_name: item.chasuNm,
  };
  // Logs twice: under a name that tells the lists apart, `click_bc_cosmetics_list` or
  // `click_bc_cosmetics_more`, and under a common one that `RankGoods` logs as well. Renaming a
  // value of `type` would therefore rename an event.
  const clickCosmeticItem = useDebouncedPress(() => {
    goCosmeticDetail(item, creator);
    logEvent(`click_bc_cosmetics_${type}`, logParams);
    logEvent('click_bc_cosmetics_all', logParams);
  });
  // Opens the cosmetic's tabs and not its detail page, and needs no creator for it. The event
  // repeats its own name in `ce_name`.
  const clickCosmeticsMultiTab = useDebouncedPress(() => {
    goCosmeticsMultiTab(item);
    logEvent('click_bc_cosmetics_timejump', { ...logParams, ce_name: 'click_bc_cosmetics_timejump' });
  });

  return (
    <View role="listitem" style={[styles.row, idx < length - 1 && styles.lined]}>
      <Pressable role="link" style={styles.about} onPress={clickCosmeticItem}>
        <GoodsImage {...item} imgStyle={styles.picture} />
        <View style={layout.flex}>
          <Text numberOfLines={1} style={[styles.text, font.baseB26]}>
            {item.goodsBrand}
          </Text>
          <Text numberOfLines={1} style={styles.text}>
            {item.goodsNm}
          </Text>
          <GoodsOption {...optionOfRow(item)} />
        </View>
      </Pressable>
      <Pressable role="button" style={styles.videos} onPress={clickCosmeticsMultiTab}>
        <Text style={styles.count}>{t('homeText8')}</Text>
        <Text style={[styles.count, font.baseB24]}>{unitNumber(item.showCnt || (item.movCnt ?? 0))}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The text column takes the width that the picture and the count leave, since both of those are
 * fixed at 66 and 52 units.
 */
const styles = StyleSheet.create({
  group: { paddingTop: unit2x(24) },
  head: { ...layout.flexRow, marginHorizontal: unit2x(15), marginBottom: unit2x(4), gap: unit2x(10) },
  title: { ...font.baseB32, flex: 1, color: color.black3 },
  more: { ...font.baseR24, color: color.gray_400 },
  row: { ...layout.flexRow, height: unit2x(90), marginHorizontal: unit2x(15), gap: unit2x(12) },
  lined: { borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  about: { ...layout.flexRow, flex: 1, gap: unit2x(12) },
  picture: { width: unit2x(66), height: unit2x(66), borderRadius: unit2x(8) },
  text: { ...font.baseR26, ...line2x(19), color: color.black3 },
  videos: {
    ...layout.center,
    width: unit2x(52),
    height: unit2x(46),
    borderRadius: unit2x(8),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  count: { ...font.baseR22, ...line2x(16), color: color.blue1 },
});
