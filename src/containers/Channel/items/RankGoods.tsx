/*
 * Draws a panel with a creator's ranked cosmetics as cards in a horizontal row. The order of
 * `rankGoods` is the ranking: nothing is sorted here, and a card's badge follows from its index. A
 * press opens the cosmetic and logs it; a question icon in the heading opens a tooltip on how the
 * ranking is meant. On the channel page this panel takes the place that `Filter` has on the video
 * tab.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ChannelGoods } from '@/api/endpoints/channels';
import { logEvent } from '@/api/logging/analytics';
import { HeaderIcon } from '@/components/Header';
import { ToolTip, type ToolTipHandle } from '@/components/Tooltip';
import { GoodsImage } from '@/entities/cosmetic/GoodsImage';
import { GoodsOption } from '@/entities/cosmetic/GoodsOption';
import { goodsIds, optionOfRow } from '@/entities/cosmetic/wishing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { getImage, images } from '@/theme/images';
import { creatorLog, goodsKey, useBCInfo } from '../model';
import { goCosmeticDetail } from '../navigate';

/** The cosmetics that a creator has shown most often. */
export function RankGoods({ rankGoods }: { rankGoods: readonly ChannelGoods[] }) {
  // Supplies the name in the line under the heading as well as the fields for logging.
  const creator = useBCInfo();
  // The icon opens the tooltip and the content closes it, both through this handle, so no open
  // state is kept here.
  const tooltip = useRef<ToolTipHandle>(null);
  // One debounced handler for the whole row, with the pressed cosmetic as its argument. It logs
  // the common event that a pouch `Item` logs too, and a second one that marks the press as coming
  // from the ranking.
  const open = useDebouncedPress((goods: ChannelGoods) => {
    goCosmeticDetail(goods, creator);
    const params = {
      ...creatorLog(creator),
      ...goodsIds(goods),
      option_name: goods.chasuNm,
      goods_name: goods.goodsNm,
    };
    logEvent('click_bc_cosmetics_all', params);
    logEvent('click_bc_cosmetics_best', params);
  });

  // Without ranked goods the panel disappears together with its heading. This has to stay below
  // the hooks, which must run on every render.
  if (rankGoods.length === 0) return null;
  // Places count from 0 and badges from 1: the first card gets `icon_ranking_1`, the third
  // `icon_ranking_3`, and from the fourth on there is none. The badge comes after the picture in
  // the tree, so it is painted over it.
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Image source={images.icon_best_goods} style={styles.sign} />
        <Text role="heading" style={styles.title}>
          {t('BC/best')}
        </Text>
        <ToolTip
          ref={tooltip}
          content={<TooltipContent title={t('BC/tooltipTxt')} onClose={() => tooltip.current?.close()} />}
        >
          <HeaderIcon
            source={images.icon_gray24_question}
            label={t('BC/tooltipTitle')}
            onPress={() => tooltip.current?.open()}
          />
        </ToolTip>
      </View>
      <Text numberOfLines={1} style={styles.lead}>
        {creator.name + t('BC/usedGoods')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {rankGoods.map((goods, place) => (
          <Pressable key={goodsKey(goods)} role="link" style={styles.card} onPress={() => open(goods)}>
            <GoodsImage {...goods} imgStyle={styles.picture} />
            {place < 3 && <Image source={getImage(`icon_ranking_${place + 1}`)} style={styles.badge} />}
            <Text numberOfLines={1} style={[styles.text, font.baseB24]}>
              {goods.goodsBrand}
            </Text>
            <Text numberOfLines={2} style={styles.text}>
              {goods.goodsNm}
            </Text>
            <GoodsOption {...optionOfRow(goods)} optionNameStyle={font.baseR22} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The whole content is the button, so a press anywhere on it closes the tooltip and the cross is
 * merely a picture.
 */
const TooltipContent = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <Pressable role="button" style={styles.tip} onPress={onClose}>
    <View style={layout.flexRow}>
      <Text style={styles.tipTitle}>{t('BC/tooltipTitle')}</Text>
      <Image source={images.icon_close_12_black} style={styles.cross} />
    </View>
    <Text style={styles.text}>{title}</Text>
  </Pressable>
);

/**
 * A card of 100 units with 8 of padding on both sides leaves 84, the width of the picture; change
 * one and the others must follow. The fixed height keeps the cards equal whether a name takes one
 * line or two.
 */
const styles = StyleSheet.create({
  panel: { paddingVertical: unit2x(18), backgroundColor: '#b4e7ff' },
  head: { ...layout.flexRow, marginHorizontal: unit2x(15), gap: unit2x(6) },
  sign: { width: unit2x(24), height: unit2x(24) },
  title: { ...font.baseB36, flex: 1, color: color.black3 },
  lead: { ...font.baseR26, marginHorizontal: unit2x(15), marginTop: unit2x(4), color: color.gray_800 },
  cards: { paddingTop: unit2x(14), paddingHorizontal: unit2x(15), gap: unit2x(8) },
  card: {
    width: unit2x(100),
    height: unit2x(180),
    padding: unit2x(8),
    borderRadius: unit2x(8),
    backgroundColor: color.white,
  },
  picture: { width: unit2x(84), height: unit2x(84), marginBottom: unit2x(6), borderRadius: unit2x(5) },
  badge: { position: 'absolute', top: 0, left: unit2x(6), width: unit2x(22), height: unit2x(26) },
  text: { ...font.baseR24, ...line2x(17), color: color.black3 },
  tip: { width: unit2x(220), gap: unit2x(4) },
  tipTitle: { ...font.baseR24, flex: 1, color: color.blue1 },
  cross: { width: unit2x(12), height: unit2x(12) },
});
