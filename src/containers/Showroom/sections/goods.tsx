/*
 * Renders a page of product pictures, option chips and cosmetic rows, each group on a shelf named
 * after the components it shows. The samples are fed from module constants: goods holds the shop
 * and goods numbers, chip adds a chasu to them, and cosmetics joins a ready thumbnail address with
 * its texts. Content keeps no state, so each render passes the same values. Variants differ by the
 * props they are given, such as an option with a picture, with a colour or with neither.
 */
import { Image, StyleSheet, View } from 'react-native';
import { DynamicHeightImage, FastImageWithPlaceholder, WebCacheImage } from '@/components/Pictures';
import { Page, Shelf } from '@/components/Shelf';
import { CosmeticOptionIcon } from '@/entities/cosmetic/CosmeticOptionIcon';
import { CosmeticsHorizontal } from '@/entities/cosmetic/CosmeticsHorizontal';
import { CosmeticsIcon, GoodsImage } from '@/entities/cosmetic/GoodsImage';
import { GoodsOption, GoodsOptionColorChip } from '@/entities/cosmetic/GoodsOption';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { getGoodsChasuColorUrl, getProductImgUri } from '@/store/urls/content';
import { bg, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const title = '화장품';

/**
 * The key names matter, because the object is spread straight into GoodsImage as props and into
 * chip.
 */
const goods = { shopId: 10, goodsNo: 10154 };
/**
 * Resolves to shopId 10, goodsNo 10154 and chasu 2. The picture option further down passes a
 * literal 2 rather than chip.chasu, so a different chasu has to be entered in both places.
 */
const chip = { ...goods, chasu: 2 };
/**
 * The thumbnail address is computed once, when the module loads, and also feeds
 * FastImageWithPlaceholder and DynamicHeightImage. The colour is six hex digits without a leading
 * #, the same form as the rgb props below.
 */
const cosmetics = {
  thumbnail: { uri: getProductImgUri(goods.shopId, goods.goodsNo) },
  brandName: '새벽이슬',
  name: '촉촉한 과즙 틴트 가을 한정 기획 세트 (4.5g + 미니 증정)',
  option: { name: '02 피치크럼블', color: 'f0a087' },
};

export function Content() {
  return (
    <Page>
      <Shelf name="GoodsImage, CosmeticsIcon">
        <View style={styles.row}>
          <GoodsImage {...goods} imgStyle={styles.picture} />
          <GoodsImage {...chip} chasuImg="Y" imgStyle={styles.picture} />
          <CosmeticsIcon cosmeticsId={toCosmeticId(chip)} style={styles.picture} />
        </View>
      </Shelf>
      <Shelf name="GoodsOption, GoodsOptionColorChip">
        <GoodsOption name="02 피치크럼블" imgPath={chip} />
        <GoodsOption name="03 자두절임" rgb="6f2540" suffix=" 외 3개" />
        <GoodsOption name="색이 없는 옵션" />
        <GoodsOptionColorChip name="02 피치크럼블" imgPath={chip} />
        <GoodsOptionColorChip name="03 자두절임" rgb="6f2540" />
      </Shelf>
      <Shelf name="CosmeticOptionIcon">
        <View style={styles.options}>
          <CosmeticOptionIcon option={{ name: '색', color: '6f2540' }} />
          <CosmeticOptionIcon
            option={{ name: '그림', imageUri: getGoodsChasuColorUrl(goods.shopId, goods.goodsNo, 2) }}
          />
          <CosmeticOptionIcon option={{ name: '이름만 아주아주 아주아주 긴 옵션이 있는 화장품' }} />
        </View>
      </Shelf>
      <Shelf name="CosmeticsHorizontal">
        <CosmeticsHorizontal cosmetics={cosmetics} />
        <View style={[bg.gray_850, styles.dark]}>
          <CosmeticsHorizontal cosmetics={cosmetics} theme="dark" />
        </View>
      </Shelf>
      <Shelf name="FastImageWithPlaceholder, WebCacheImage fallback">
        <View style={styles.row}>
          <FastImageWithPlaceholder
            source={cosmetics.thumbnail}
            placeholder={images.icon_review_skeleton}
            style={styles.picture}
          />
          <WebCacheImage
            source={{ uri: getProductImgUri(0, 'missing') }}
            fallback={<Image source={images.default_profile} style={styles.picture} />}
            style={styles.picture}
          />
        </View>
      </Shelf>
      <Shelf name="DynamicHeightImage">
        <DynamicHeightImage uri={cosmetics.thumbnail.uri} showLoadingSpinner />
      </Shelf>
    </Page>
  );
}

/**
 * Remote images have no size of their own in React Native, so picture fixes both sides. The
 * fallback shares that style, which keeps the row's layout the same whichever image is drawn.
 */
const styles = StyleSheet.create({
  options: { rowGap: unit2x(6) },
  row: { flexDirection: 'row', gap: unit2x(12) },
  picture: { width: unit2x(80), height: unit2x(80) },
  dark: { marginTop: unit2x(12), padding: unit2x(12), borderRadius: unit2x(12) },
});
