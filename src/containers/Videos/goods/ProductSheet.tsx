/*
 * Fills the product popup for one cosmetic: picture, names, price and options first, then videos
 * and a description if there are any. `useProductSheet` supplies the loaded parts and the handlers
 * that open other places, and the sheet lays them out without state of its own. The heart and the
 * details button stand outside the scrolling part, so they stay in view however long the
 * description is.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { EOLSticker } from '@/entities/cosmetic/EOLSticker';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { useHeart } from '@/entities/cosmetic/hearts';
import { LikeButton, OutlinedButton } from '@/entities/like/LikeButton';
import { t } from '@/store/texts';
import { getYoutubeThumbnailUrl } from '@/store/urls/content';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, getBottomSpaceForIPhoneX, layout, line2x, unit, unit2x } from '@/theme';
import type { VideoId } from '../detail/model';
import { heartOf, onClickProductLike, type ShownGoods } from './likeProduct';
import { OptionRow } from './OptionRow';
import { useProductSheet } from './useProductSheet';

/**
 * Limits the thumbnails and also decides on the button for more. Two videos give two thumbnails
 * and no button; three or eight give three thumbnails and the button.
 */
const THUMBNAILS = 3;

export function ProductSheet({ goods, video }: { goods: ShownGoods; video: VideoId }) {
  // `ways` gathers what is left of the hook's result, here the `open...` handlers. `movlist` is
  // read without a check, so the hook must give an array even while nothing is loaded. `movCount`
  // is a figure of its own and need not equal the list's length.
  const { options, desc, movCount, movlist, ...ways } = useProductSheet(goods, video);
  // Taken from the shared like state and not from `goods`, which a press does not replace here.
  const isLiked = useHeart(heartOf(goods));
  const { shopId, goodsNo, goodsAmt } = goods;
  // Conditions are written as `> 0` or `!!` so that they yield false when there is nothing to
  // show. A bare 0 would be printed as text, and React Native does not accept text outside a
  // `Text`. Without a price its line is left out, and the brand gets a bottom margin instead, so
  // the options do not move up against it. Thumbnails use their url as key, so the urls shown must
  // differ.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <View style={styles.main}>
          <View>
            <CachedImage
              source={{ uri: getGoodsRepImage(shopId, goodsNo, goods.GOODS_CHASU_IMG) }}
              style={styles.picture}
            />
            <EOLSticker endYn={goods.endYn} />
          </View>
          <Pressable role="link" style={styles.names} onPress={ways.openTitle}>
            <Text numberOfLines={3} style={styles.name}>
              {goods.goodsName}
            </Text>
            <Text numberOfLines={1} style={[styles.note, !goodsAmt && styles.withoutPrice]}>
              {goods.goodsBrand}
            </Text>
            {goodsAmt > 0 && (
              <Text style={styles.text}>
                {t('realPrice')} {toCommaNumber(goodsAmt)}
              </Text>
            )}
            <OptionRow shopId={shopId} goodsNo={goodsNo} options={options} />
          </Pressable>
        </View>
        {movlist.length > 0 && (
          <View>
            <Text style={styles.label}>
              {t('cosmetic/moreVideoReview')} {movCount > 0 && toCommaNumber(movCount)}
            </Text>
            <View style={styles.videos}>
              {movlist.slice(0, THUMBNAILS).map(({ url }) => (
                <Pressable
                  key={url}
                  role="link"
                  aria-label={t('cosmetic/moreVideoReview')}
                  onPress={ways.openThumbnail}
                >
                  <CachedImage source={{ uri: getYoutubeThumbnailUrl(url) }} style={styles.thumbnail} />
                </Pressable>
              ))}
              {movlist.length >= THUMBNAILS && (
                <Pressable role="link" style={styles.more} onPress={ways.openReviews}>
                  <Text style={styles.moreText}>+ {t('seeMore')}</Text>
                </Pressable>
              )}
            </View>
          </View>
        )}
        {!!desc && (
          <View>
            <Text style={styles.label}>{t('product/desc')}</Text>
            <Text style={styles.text}>{desc}</Text>
          </View>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <LikeButton isLiked={isLiked} onPress={() => onClickProductLike(goods)} />
        <OutlinedButton label={t('detailsButton')} onPress={ways.openDetails} />
      </View>
    </>
  );
}

/**
 * The picture has a fixed width and `names` takes the rest, so a long name wraps, up to three
 * lines. In the same way `more` fills whatever the three fixed thumbnails leave of their row.
 */
const styles = StyleSheet.create({
  body: { padding: unit2x(18), gap: unit2x(30) },
  main: { flexDirection: 'row', gap: unit2x(14) },
  picture: { ...layout.thumbBorder, width: unit2x(104), height: unit2x(104), borderRadius: unit2x(10) },
  names: { flex: 1, gap: unit2x(2) },
  name: { ...font.baseB32, ...line2x(22), color: color.black3 },
  note: { ...font.baseR26, color: color.gray_400 },
  withoutPrice: { marginBottom: unit(20) },
  text: { ...font.baseR28, ...line2x(21), color: color.gray_800 },
  label: { ...font.baseB28, marginBottom: unit2x(8), color: color.black3 },
  videos: { flexDirection: 'row', gap: unit(12) },
  thumbnail: {
    width: unit2x(82),
    height: unit2x(48),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_50,
  },
  more: { ...layout.center, flex: 1, borderRadius: unit2x(5), backgroundColor: color.gray_50 },
  moreText: { ...font.baseR22, color: color.gray_700 },
  footer: {
    ...layout.flexRow,
    justifyContent: 'center',
    gap: unit2x(8),
    paddingTop: unit2x(12),
    paddingBottom: getBottomSpaceForIPhoneX(unit2x(12)),
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
  },
});
