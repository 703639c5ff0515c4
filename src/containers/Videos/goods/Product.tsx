/*
 * Draws one cosmetic of the video as a row with its picture, names, a heart and a button to jump
 * to its second. Pressing the picture or the names sends the cosmetic to the store for the popup,
 * while the jump is left to the parent through `onJump`. Selection and heart are both read from
 * shared state, so the row keeps none of its own.
 */
import { Image, Pressable, StyleSheet, Text, View, type ViewProps } from 'react-native';
import type { VideoGoods } from '@/api/endpoints/videos';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { HeaderIcon } from '@/components/Header';
import { CachedImage } from '@/components/Pictures';
import { EOLSticker } from '@/entities/cosmetic/EOLSticker';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { useHeart } from '@/entities/cosmetic/hearts';
import { showProductsPopup } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { formatTime } from '@/video-player/controls/time';
import { goodsKey } from '../detail/model';
import { heartOf, onClickProductLike } from './likeProduct';

/**
 * The arguments go by position, so their order must match `showProductsPopup`. The user's id is
 * read at the press and not at render, so it is current when the popup opens. A null `OPTION_NM`
 * is passed on as undefined.
 */
const handleClickShowProductPopup = (goods: VideoGoods) =>
  dispatchStore(
    showProductsPopup(
      true,
      goods.goodsUrl,
      goods.goodsName,
      goods.goodsBrand,
      goods.goodsAmt,
      goods.shopId,
      goods.goodsNo,
      getUserId(),
      goods.endYn,
      goods.chasu,
      goods.me,
      goods.GOODS_CHASU_IMG,
      goods.goodsBrandId,
      goods.OPTION_NM ?? undefined,
    ),
  );

/**
 * `onLayout` lets the parent learn where the row landed; its `y` counts from the row's direct
 * parent, not from the screen. `children` come last in the line, after the jump button.
 */
type ProductProps = Pick<ViewProps, 'onLayout' | 'children'> & { item: VideoGoods; onJump: () => void };

/** A cosmetic of the video, at one of its seconds. */
export function Product({ item, onJump, onLayout, children }: ProductProps) {
  // Both key and second must match, because one cosmetic can appear at several seconds. If
  // `1001_2` is listed at 30 and at 95 and the store holds 95, only the second row lights up.
  const isSelected = useAppSelector(
    ({ selectedGoods }) => selectedGoods.goodsNo === goodsKey(item) && selectedGoods.sec === item.sec,
  );
  // The product sheet reads its heart in the same way, so neither has to keep a copy that could go
  // stale.
  const isLiked = useHeart(heartOf(item));
  // Shared by the picture with its names and by the info icon, which exists only on the selected
  // row.
  const showPopup = () => handleClickShowProductPopup(item);

  // The names may be 170 wide, but only 140 on the selected row, which leaves room for the info
  // icon. The jump button is a bare image, so its label speaks the time, and `aria-current` tells
  // screen readers what the pink picture shows.
  return (
    <View role="group" style={[styles.line, isSelected && styles.selected]} onLayout={onLayout}>
      <Pressable role="button" style={styles.about} onPress={showPopup}>
        <View>
          <CachedImage
            source={{ uri: getGoodsRepImage(item.shopId, item.goodsNo, item.GOODS_CHASU_IMG) }}
            style={styles.picture}
          />
          <EOLSticker endYn={item.useYn} />
        </View>
        <View style={[styles.names, { maxWidth: unit2x(isSelected ? 140 : 170) }]}>
          <Text numberOfLines={1} style={styles.brand}>
            {item.goodsBrand}
          </Text>
          <Text numberOfLines={1} style={styles.name}>
            {item.goodsName}
          </Text>
          {!!item.OPTION_NM && (
            <Text numberOfLines={1} style={styles.option}>
              {item.OPTION_NM}
            </Text>
          )}
        </View>
      </Pressable>
      {isSelected && (
        <HeaderIcon source={images.ic_24_info_white} label={t('videoDetail/goodsInfo')} onPress={showPopup} />
      )}
      <ToggleMark
        label={t('rank/like')}
        isOn={isLiked}
        on={images.ic_video_zzim_on}
        off={images.ic_video_zzim_off}
        size={24}
        hitSlop={layout.hitSlop}
        onPress={() => onClickProductLike(item)}
      />
      <Pressable
        role="button"
        aria-label={t('videoDetail/jump', formatTime(item.sec))}
        aria-current={isSelected}
        hitSlop={layout.hitSlop}
        onPress={onJump}
      >
        <Image
          source={isSelected ? images.time_bt_circle_l_pink : images.time_bt_circle_l}
          style={styles.jump}
        />
      </Pressable>
      {children}
    </View>
  );
}

/**
 * `about` takes the width that the buttons leave over, and `names` grows inside it up to the limit
 * set in the row.
 */
const styles = StyleSheet.create({
  line: { ...layout.flexRow, paddingVertical: unit2x(10), paddingHorizontal: unit2x(15), gap: unit2x(12) },
  selected: { backgroundColor: 'rgba(255,255,255,0.05)' },
  about: { ...layout.flexRow, flex: 1, gap: unit2x(12) },
  picture: { width: unit2x(64), height: unit2x(64), borderRadius: unit2x(8), backgroundColor: color.white },
  names: { flex: 1 },
  brand: { ...font.baseB26, ...line2x(19), color: color.white },
  name: { ...font.baseR26, ...line2x(19), color: color.white },
  option: { ...font.baseR24, ...line2x(18), color: color.gray6 },
  jump: { width: unit2x(32), height: unit2x(32), borderRadius: unit2x(16), backgroundColor: color.gray_700 },
});
