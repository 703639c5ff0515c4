/*
 * Draws one cosmetic as a grid cell: picture and option on top, then video count, heart, name and
 * price. The row is turned into a heart entry, whose state comes from `useHeart` and is changed
 * through `pressHeart`, so the cell keeps no liked flag of its own. Picture and name share one
 * debounced handler that opens the cosmetic's page. The `from` value steers the rest: which empty
 * heart is used, where the toast sits and what is logged.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ThemeGoods } from '@/api/endpoints/cosmetics';
import { logEvent } from '@/api/logging/analytics';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { playHaptic } from '@/platform/haptics';
import { cosmeticLikeParams, type ToastForPress } from '@/shared/toasts';
import { hapticImpact } from '@/store/haptics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bg, c, color, font, getHitslop, layout, line2x, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { GoodsImage } from './GoodsImage';
import { GoodsOption } from './GoodsOption';
import { pressHeart, useHeart } from './hearts';
import { idsOfRow, logWish, optionOfRow, toHeart } from './wishing';

interface GoodsTwoColumnsProps {
  /**
   * Serves as the picture's props, the option's source and the heart's source alike, so its ids
   * must belong to one cosmetic.
   */
  item: ThemeGoods;
  /** From where the cosmetic's page is opened. "Z" opens none. */
  ditc?: string;
  /**
   * Passed on to the cosmetic's page and not used in the cell itself.
   */
  themeId?: string | number;
  isWhiteTheme?: boolean;
  /**
   * Hides the heart too when false, since both sit in the same row.
   */
  isVisibleVideoCount?: boolean;
  /** The list that shows it. Saved items have no heart. */
  from?: 'zzim' | 'rank' | 'relativeGoods' | 'class' | (string & {});
  tabCode?: string;
  place?: string;
  /** The list is that of another member, `userId`. */
  isNotMyQiv?: boolean;
  /**
   * Read only for the log of another member's list; 0 is logged when it is missing.
   */
  userId?: number;
  onClick?: () => void;
  /**
   * Runs after the toast is shown and before the wish is logged.
   */
  productOptionLikeAction?: () => void;
}

/**
 * A `from` without an entry here, such as "zzim" or the default empty text, gives a cell without a
 * heart. A new kind of list needs an entry to get one.
 */
const emptyHearts: Record<string, PackagedImage | undefined> = {
  rank: images.icon_like_black,
  class: images.icon_like_black,
  relativeGoods: images.ic_24_zzim_dark,
};

interface GoodsNoteProps {
  item: ThemeGoods;
  isWhiteTheme: boolean;
  isVisibleVideoCount?: boolean;
  likeMe: boolean;
  /** The empty heart and the full one. Without them there is no heart. */
  likeIconPath?: [PackagedImage, PackagedImage];
  onPressLikeButton: () => void;
  onPressName: () => void;
}

/**
 * Holds no state: the parent passes the liked flag and both handlers. The count's label is joined
 * and then trimmed, so a missing `movCnt` leaves just the word for video without a trailing space.
 * The price appears only on the dark theme.
 */
function GoodsNote({
  item,
  isWhiteTheme,
  isVisibleVideoCount = true,
  likeMe,
  likeIconPath,
  onPressLikeButton,
  onPressName,
}: GoodsNoteProps) {
  const ink = isWhiteTheme ? c.black3 : c.white;
  return (
    <>
      {isVisibleVideoCount && (
        <View style={styles.counts}>
          <View style={[styles.chip, isWhiteTheme ? bg.gray_50 : bg.gray_900]}>
            <Image source={images.ic_etc_youtube} style={styles.play} />
            <Text style={[font.baseR24, ink]}>{[t('video'), item.movCnt].join(' ').trim()}</Text>
          </View>
          {likeIconPath && (
            <ToggleMark
              label={t('rank/like')}
              isOn={likeMe}
              on={likeIconPath[1]}
              off={likeIconPath[0]}
              size={24}
              owner={`${item.shopId}_${item.goodsNo}_${item.chasu}`}
              hitSlop={getHitslop(10, 10, 10, 10)}
              onPress={onPressLikeButton}
            />
          )}
        </View>
      )}
      <Text role="link" numberOfLines={2} style={[styles.name, ink]} onPress={onPressName}>
        [{item.goodsBrand}] {item.goodsNm}
      </Text>
      {!isWhiteTheme && (
        <Text style={styles.price}>
          {t('searchText16')} {item.goodsAmt}
        </Text>
      )}
    </>
  );
}

/** A cosmetic in a grid of two columns, dark unless told otherwise. */
export function GoodsTwoColumns({ item, ditc, from = '', place, ...list }: GoodsTwoColumnsProps) {
  const isWhiteTheme = list.isWhiteTheme ?? false;
  const { shopId, goodsNo, goodsNm, goodsBrand } = item;
  // The flag from the row counts as liked only when `melikeCnt` is exactly 1. What is drawn comes
  // from `useHeart`, not from the row.
  const heart = toHeart(item, item.melikeCnt === 1);
  const isLiked = useHeart(heart);
  const names = { brand_id: item.goodsBrandId, brand_name: goodsBrand, goods_name: goodsNm, place };

  const openSaved = useDebouncedPress(() => navigation.push('ZZimCosmetics'));
  // Handed to `pressHeart` along with the heart rather than run straight from the press. It closes
  // over `names` and `openSaved`, so the toast leads to the saved cosmetics and the log carries
  // the same brand and place as the one for opening.
  function celebrate(toast: ToastForPress) {
    playHaptic(hapticImpact);
    const bottomOffset = from === 'relativeGoods' ? unit2x(40) : undefined;
    toast(cosmeticLikeParams({ isBlackTheme: !isWhiteTheme, bottomOffset, onPress: openSaved }));
    list.productOptionLikeAction?.();
    logWish(item, { ...idsOfRow(item), ...names, option_name: item.chasuNm });
  }

  // `onClick` runs first, so a list that passes "Z" still hears of the press although no page
  // opens and nothing is logged here. An empty `ditc` becomes "G", as a missing one does. The
  // extra `from` is sent only for tab "D" of the rank list; otherwise spreading `false` adds
  // nothing.
  const open = useDebouncedPress(() => {
    list.onClick?.();
    if (ditc === 'Z') return;
    navigation.push('CosmeticsDetail', {
      data: { shopId, goodsNo, ditc: ditc || 'G', themeId: list.themeId },
      selectedOpt: heart.chasu,
      ...(from === 'rank' && list.tabCode === 'D' && { from: 'personalcolor_rank' }),
    });
    if (from !== 'zzim') return;
    logEvent(list.isNotMyQiv ? 'Yourqiv_click_cosmetics' : 'Myqiv_click_cosmetics', {
      ...names,
      goods_id: goodsNo,
      ...(list.isNotMyQiv && { other_id: list.userId ?? 0 }),
    });
  });

  const emptyHeart = emptyHearts[from];
  return (
    <View style={styles.cell}>
      <Pressable role="button" aria-label={goodsNm} onPress={open}>
        <GoodsImage {...item} imgStyle={styles.picture} />
        <GoodsOption {...optionOfRow(item)} optionNameStyle={!isWhiteTheme && c.gray6} />
      </Pressable>
      <GoodsNote
        item={item}
        isWhiteTheme={isWhiteTheme}
        isVisibleVideoCount={list.isVisibleVideoCount}
        likeMe={isLiked}
        likeIconPath={emptyHeart ? [emptyHeart, images.icon_like_pink] : undefined}
        onPressLikeButton={() => pressHeart(heart, celebrate)}
        onPressName={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: unit2x(162), marginBottom: unit2x(24), gap: unit2x(4) },
  picture: {
    width: unit2x(162),
    height: unit2x(162),
    marginBottom: unit2x(4),
    borderRadius: unit2x(8),
    backgroundColor: color.white,
  },
  counts: { ...layout.flexRow, justifyContent: 'space-between' },
  chip: {
    ...layout.flexRow,
    height: unit2x(24),
    paddingHorizontal: unit2x(8),
    borderRadius: unit2x(12),
    gap: unit2x(4),
  },
  play: { width: unit2x(12), height: unit2x(9) },
  name: { ...font.baseR26, ...line2x(18) },
  price: { ...font.baseR24, color: color.gray6 },
});
