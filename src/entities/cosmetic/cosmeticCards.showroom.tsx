/*
 * Draws each cosmetic card, the snapping covers, the progress mark and the strip banner on one
 * page from fixed sample data. `Content` spreads two shared records into the cards and adds on top
 * only what a given card needs. The cards' press handlers are `emptyFunc`, so pressing one leads
 * nowhere.
 */
import { StyleSheet, Text, View } from 'react-native';
import { StripBanner } from '@/components/Banners/StripBanner';
import { Progress, SnapSection } from '@/components/Parallax';
import { Page, Shelf } from '@/components/Shelf';
import { bannerCode } from '@/store/constants/codes';
import { getProductImgUri } from '@/store/urls/content';
import { emptyFunc } from '@/store/utils/navigation';
import { c, font, unit2x } from '@/theme';
import { Thumbnail } from '@/video-player/Thumbnail';
import { BrandProduct } from './BrandProduct';
import { CosmeticsHorizontalCard } from './CosmeticsHorizontalCard';
import { CosmeticsVerticalMid } from './CosmeticsVerticalMid';
import { CosmeticsVerticalSmall } from './CosmeticsVerticalSmall';
import { toCosmeticId } from './identity';

export const title = '화장품 카드와 표지';

/**
 * Sample pictures all come from shop 10, so a shelf needs to give the goods number alone.
 */
const picture = (goodsNo: number) => ({ uri: getProductImgUri(10, goodsNo) });
/**
 * No star rate is held here because the cards below get it on different scales: 45 for the
 * horizontal card, 4.5 for the middle one. The small card gets none.
 */
const cosmetics = {
  thumbnail: picture(10154),
  brandName: '틴트로지',
  name: '촉촉한 과즙 틴트 가을 한정 기획 세트',
  option: { name: '02 피치크럼블', color: 'f0a087' },
  reviewCount: 1284,
  isAdvertisement: true,
  adId: 1,
};
/**
 * `chasu` has a branded type that a plain number lacks, so the id has to come from `toCosmeticId`;
 * 0 stands for the cosmetic as a whole. The first `BrandProduct` adds flags and the discount mark,
 * the second shows the bare record.
 */
const product = {
  ...toCosmeticId({ shopId: 10, goodsNo: 10004, chasu: 0 }),
  brandNm: '새벽단',
  goodsNm: '흑효모 퍼스트 토너',
  goodsCategory: 4010,
};

export const Content = () => (
  <Page>
    <Shelf name="CosmeticsHorizontalCard">
      <CosmeticsHorizontalCard
        cosmetics={{ ...cosmetics, starRate: 45, efficacy: '보습,진정,미백' }}
        onClick={emptyFunc}
      />
    </Shelf>
    <Shelf name="CosmeticsVerticalMid, CosmeticsVerticalSmall">
      <View style={styles.row}>
        <CosmeticsVerticalMid
          cosmetics={{ ...cosmetics, starRate: 4.5 }}
          onClick={emptyFunc}
          showReviewButton
          isAd
        />
        <CosmeticsVerticalSmall cosmetics={cosmetics} onClick={emptyFunc} showLike />
      </View>
    </Shelf>
    <Shelf name="BrandProduct">
      <View style={styles.products}>
        <BrandProduct product={{ ...product, flags: 1, isMatchingDiscountItem: true }} type="search" />
        <BrandProduct product={product} type="search" />
      </View>
    </Shelf>
    <Shelf name="SnapSection, Thumbnail">
      <SnapSection
        data={[10154, 10004, 10160]}
        width={unit2x(330)}
        height={unit2x(330)}
        renderItem={({ item, normalizedScroll }) => (
          <Thumbnail
            backgroundSource={picture(item)}
            normalizedScroll={normalizedScroll}
            coverComponent={<Text style={[font.baseB40, c.black3]}>따라오는 제목</Text>}
          />
        )}
      />
    </Shelf>
    <Shelf name="Progress">
      <View style={styles.row}>
        <Progress current={2} max={12} />
      </View>
    </Shelf>
    <Shelf name="StripBanner" isWide>
      <StripBanner bannerCode={bannerCode.adBanner} isNotContactPage />
    </Shelf>
  </Page>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: unit2x(15) },
  products: { flexDirection: 'row' },
});
