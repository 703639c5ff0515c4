/*
 * Lists the cosmetics of a video under a heading and closes with the policy box. A press on a
 * product's jump goes up to the page through `playFrom`, and only if that succeeds are the
 * selection, the tooltip, the haptic and the event dealt with. The page also learns where each
 * line was laid out, so both components return their lines without a view around them: `layout.y`
 * is measured from the parent.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import type { VideoGoods } from '@/api/endpoints/videos';
import { logEvent } from '@/api/logging/analytics';
import { useRedDot } from '@/components/RedDot';
import { idsOfRow } from '@/entities/cosmetic/wishing';
import { setSelectedGoods } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { iosHaptic } from '@/store/utils/platform';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { goodsKey, movKey, type VideoDetailData, type VideoId } from '../detail/model';
import { Product } from './Product';
import { TimeJumpPolicy } from './TimeJumpPolicy';
import { useJumpReport } from './useJumpReport';

interface UsedGoodsProps {
  id: VideoId;
  detailData: VideoDetailData;
  /** False when the video can't play. */
  playFrom: (sec: number) => boolean;
  clickProdTimeJump: () => void;
  /** Where a line stands in the scroll view around. */
  onPlaced: (goods: VideoGoods, y: number) => void;
}

/** The cosmetics of a video, each with the way to its second. */
export function UsedGoods({ id, detailData: { video, goodslist }, ...page }: UsedGoodsProps) {
  const submitQuestion = useJumpReport(id);
  // No list at all shows nothing. An empty list only loses the heading; the policy box stays, so a
  // missing product can still be reported.
  if (!goodslist) return null;
  return (
    <>
      {goodslist.length > 0 && (
        <Text role="heading" style={styles.title}>
          {t('productInVideo')}
        </Text>
      )}
      <Products {...page} products={goodslist} movId={movKey(id)} movTitle={video.title} />
      <TimeJumpPolicy onClickErrorButton={() => void submitQuestion()} />
    </>
  );
}

/**
 * `Products` takes the page's callbacks as they are; the id and the video data arrive already
 * reduced to a key and a title.
 */
interface ProductsProps extends Omit<UsedGoodsProps, 'id' | 'detailData'> {
  products: readonly VideoGoods[];
  movId: string;
  movTitle: string;
}

function Products({ products, movId, movTitle, ...page }: ProductsProps) {
  // The tooltip hangs on the first line only. Pressing it or making a successful jump from any
  // line puts it away.
  const [showsTooltip, setShowsTooltip] = useRedDot('showVideoTooltip', true);

  function clickProductTimeLink(goods: VideoGoods) {
    // Must come first: when the video can't play, no line may be marked as selected and no jump
    // may be logged.
    if (!page.playFrom(goods.sec)) return;
    dispatchStore(setSelectedGoods(goodsKey(goods), goods.sec));
    page.clickProdTimeJump();
    setShowsTooltip(false);
    iosHaptic();
    logEvent('click_cosmetics_timejump', {
      ...idsOfRow(goods),
      mov_id: movId,
      sec: goods.sec,
      goods_name: goods.goodsName,
      brand_name: goods.goodsBrand,
      brand_id: goods.goodsBrandId,
      mov_name: movTitle,
      option_name: goods.OPTION_NM,
      ce_name: 'click_cosmetics_timejump',
    });
  }

  // The place is part of the key because one product may stand in the list more than once, for
  // instance with two options or at two seconds.
  return products.map((goods, place) => (
    <Product
      key={`${goods.shopId}_${goods.goodsNo}_${place}`}
      item={goods}
      onJump={() => clickProductTimeLink(goods)}
      onLayout={({ nativeEvent }) => page.onPlaced(goods, nativeEvent.layout.y)}
    >
      {place === 0 && showsTooltip && (
        <Pressable
          role="button"
          aria-label={t('videoDetail/closeHint')}
          style={styles.tooltip}
          onPress={() => setShowsTooltip(false)}
        >
          <Image source={images.new_video_tooltip} style={styles.bubble} />
        </Pressable>
      )}
    </Product>
  ));
}

const styles = StyleSheet.create({
  title: { ...font.baseB32, marginHorizontal: unit2x(15), marginVertical: unit2x(10), color: color.white },
  tooltip: { position: 'absolute', top: unit2x(-14), right: unit2x(6) },
  bubble: { width: unit2x(170), height: unit2x(36) },
});
