/*
 * Shows, after a cosmetic was liked, a small picture of it above a sideways row of suggested ones.
 * A press on a suggestion closes the popup, opens that cosmetic with its option and then logs the
 * click. The list draws the items and owns the press handler; an item only reports that it was
 * pressed. The liked cosmetic serves the picture at the top and the reference in the log.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CachedImage } from '@/components/Pictures';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { GoodsOption } from '@/entities/cosmetic/GoodsOption';
import { goodsNames, personalColorLog } from '@/entities/cosmetic/options/logs';
import type { CosmeticInfo } from '@/entities/cosmetic/options/rules';
import { goodsIds, optionOfRow } from '@/entities/cosmetic/wishing';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { bottomSpace, color, font, getHitslop, layout, line2x, unit2x } from '@/theme';
import type { Suggestion } from '../model/requests';

const LOG_PLACE = 'Popup_CosmeticsDetail';

interface SuggestPopupProps {
  popupTitle: string;
  popupItems: readonly Suggestion[];
  /**
   * Logged as `tier`; it never appears on the screen.
   */
  logTitle: string;
  /** The cosmetic that was liked. */
  origin: CosmeticInfo;
  /**
   * Left out, a press still opens the suggestion but closes nothing.
   */
  onCloseSuggestPopup?: () => void;
}

export function CosmeticSuggestPopup({
  popupTitle,
  popupItems,
  logTitle,
  origin,
  onCloseSuggestPopup,
}: SuggestPopupProps) {
  // One debounced handler serves the whole row, so the debounce is shared between the items, not
  // kept for each. The hook stands above the early return for an empty list, because React needs
  // the same hooks at every drawing.
  const open = useDebouncedPress((item: Suggestion) => {
    const { shopId, goodsNo, chasu } = item;
    // Closing comes before the push, so the popup is asked to go before the new page arrives.
    onCloseSuggestPopup?.();
    // A push puts a new page on the stack even when the current one is a cosmetic's page too, so
    // going back leads to the liked one. A `chasu` of 0 opens the cosmetic as a whole.
    navigation.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: chasu });
    // The ids of the suggestion are spread first, so a later field of the same name would replace
    // them. `ref_goods_id` names the liked cosmetic, which ties the click to what led to it.
    logEvent('Cosmetics_click_suggest_goods', {
      ...goodsIds(item),
      brand_id: String(origin.goodsBrandId),
      personalColor: personalColorLog(item.personalColor),
      ref_goods_id: goodsNames(origin).goods_id,
      tier: logTitle,
      goods_name: item.goodsNm,
      brand_name: item.goodsBrand,
      place: LOG_PLACE,
      goods_category_sub: item.goodsCate,
    });
  });
  // Without suggestions nothing is drawn at all, not even the line that confirms the like.
  if (popupItems.length === 0) return null;

  // Items are keyed by their option id, not by the cosmetic's, so two options of one cosmetic can
  // stand side by side. The veil comes after the thumbnail because later siblings are drawn on
  // top.
  return (
    <View style={styles.popup}>
      <View style={styles.liked}>
        <View>
          <CachedImage
            source={{ uri: makeGoodsDefaultRepImage(origin.shopId, origin.goodsNo) }}
            style={styles.thumbnail}
          />
          <View style={styles.veil} />
        </View>
        <Text style={styles.added}>{t('addToMyQiv')}</Text>
      </View>
      <Text role="heading" style={styles.title}>
        {popupTitle}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.items}>
        {popupItems.map((item) => (
          <CosmeticSuggestPopupItem
            key={goodsIds(item).goods_option_id}
            item={item}
            onPress={() => open(item)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Draws one suggestion: picture, option, then the brand in bold and the name in the same Text, so
 * that both flow together and share the limit of two lines.
 */
function CosmeticSuggestPopupItem({ item, onPress }: { item: Suggestion; onPress: () => void }) {
  // The three colour fields may be null or missing and become empty strings below, before
  // `optionOfRow` gets them. The option line is drawn only for a `chasu` above 0; an item for the
  // whole cosmetic shows just its picture.
  const { shopId, goodsNo, chasu, colorNm, colorImg, rgbCd } = item;
  return (
    <Pressable role="link" hitSlop={getHitslop(10, 10, 10, 10)} onPress={onPress} style={styles.item}>
      <View style={[styles.area, layout.center]}>
        <CachedImage
          source={{ uri: getGoodsRepImage(shopId, goodsNo, item.goodsChasuImg) }}
          style={styles.picture}
        />
        {chasu > 0 && (
          <GoodsOption
            {...optionOfRow({
              shopId,
              goodsNo,
              chasu,
              chasuNm: colorNm ?? '',
              colorImg: colorImg ?? '',
              rgbCd: rgbCd ?? '',
            })}
            containerStyle={styles.option}
            optionImgStyle={styles.chip}
            optionNameStyle={font.baseR22}
          />
        )}
        <View style={styles.veil} />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        <Text style={font.baseB24}>{item.goodsBrand} </Text>
        {item.goodsNm}
      </Text>
    </Pressable>
  );
}

/**
 * The bottom padding is 60 where `bottomSpace` is not zero and 22 otherwise. An item's area is 120
 * high and its picture 90, which leaves 30 for the option line; a higher picture would squeeze it.
 * The veil fills its parent, so it tints the area with the option but not the name below.
 */
const styles = StyleSheet.create({
  popup: { paddingTop: unit2x(35), paddingBottom: unit2x(bottomSpace ? 60 : 22) },
  liked: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(8),
    marginHorizontal: unit2x(15),
    paddingBottom: unit2x(12),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  thumbnail: { width: unit2x(40), height: unit2x(40), borderRadius: unit2x(5) },
  veil: { ...StyleSheet.absoluteFill, borderRadius: unit2x(5), backgroundColor: 'rgba(0,0,0,0.03)' },
  added: { ...font.baseM28, color: color.gray_850 },
  title: { ...font.baseB32, color: color.gray_850, margin: unit2x(15), marginTop: unit2x(20) },
  items: { gap: unit2x(10), paddingHorizontal: unit2x(15) },
  item: { width: unit2x(90), gap: unit2x(5) },
  area: { height: unit2x(120) },
  picture: { width: unit2x(90), height: unit2x(90) },
  option: { width: unit2x(70), justifyContent: 'center' },
  chip: { width: unit2x(10), height: unit2x(10) },
  name: { ...font.baseR24, ...line2x(17), color: color.gray_850 },
});
