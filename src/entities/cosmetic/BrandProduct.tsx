import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AdWatcher, countAdClick } from '@/components/AdTracking';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { COSMETIC_MATCHING } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Names, Veil } from './cardParts';
import { getShowCosmeticMatchingStatus } from './goods';
import type { MatchingListItem } from './matchingItem';
import { loggingCosmeticAd } from './sponsored';
import { goodsIds } from './wishing';

interface BrandProductProps {
  product: MatchingListItem;
  /** The list that it stands in, for analytics. */
  type: 'popular' | 'search' | 'searchBrand';
  /** For lists with sponsored cosmetics. */
  logParams?: { place: string; index: number };
}

function requestMatching(product: MatchingListItem) {
  const { shopId, goodsNo, chasu, goodsNm, brandNm, goodsCategory } = product;
  navigation.push('CosmeticsMatchingMissing', {
    cosmetic: { shopId, goodsNo, optionNo: chasu, goodsName: goodsNm, brandName: brandNm },
    logParams: {
      brand_name: brandNm || '',
      ...goodsIds(product),
      goods_name: goodsNm || '',
      goods_category_sub: goodsCategory || '',
    },
  });
}

/** A cosmetic to match, or to ask for where it can't be matched yet. Two stand in a row, with their margins. */
export const BrandProduct = memo(function BrandProduct({ product, type, logParams }: BrandProductProps) {
  const { shopId, goodsNo, isAdvertisement, adId } = product;
  const canMatch = getShowCosmeticMatchingStatus(product.goodsCategory, product.flags);
  const open = useDebouncedPress(() =>
    canMatch
      ? navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type, isAd: isAdvertisement })
      : requestMatching(product),
  );

  function press() {
    if (isAdvertisement && adId) {
      countAdClick(adId, COSMETIC_MATCHING);
      loggingCosmeticAd(product, logParams?.place, logParams?.index ?? 0);
    }
    open();
  }

  return (
    <Pressable role="button" onPress={press} style={styles.card}>
      <View>
        <CachedImage
          source={{ uri: makeGoodsDefaultRepImage(shopId, goodsNo), cache: 'web' }}
          style={styles.picture}
        />
        <Veil />
        {product.isMatchingDiscountItem && (
          <CachedImage
            role="img"
            source={images.matching_deal_icon}
            aria-label={t('product/matchingDeal')}
            style={styles.deal}
          />
        )}
      </View>
      {isAdvertisement && <AdWatcher key={product.goodsId} adId={adId} location={COSMETIC_MATCHING} />}
      <View style={styles.texts}>
        <Names
          brandName={product.brandNm}
          name={product.goodsNm}
          isMarked={isAdvertisement}
          lines={3}
          nameStyle={styles.name}
        />
      </View>
      <View style={[styles.button, canMatch ? styles.filled : styles.outlined]}>
        <Text style={canMatch ? styles.match : styles.request}>
          {t(canMatch ? 'matching' : 'cosmeticsMatchingMissing/request')}
        </Text>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    width: unit2x(158),
    height: unit2x(288),
    marginRight: unit2x(14),
    marginBottom: unit2x(14),
    borderRadius: unit2x(5),
    overflow: 'hidden',
    backgroundColor: 'rgba(17,17,17,0.03)',
  },
  picture: { width: unit2x(158), height: unit2x(158) },
  deal: { position: 'absolute', top: unit2x(4), left: unit2x(4), width: unit2x(62), height: unit2x(18) },
  texts: { marginTop: unit2x(10), marginHorizontal: unit2x(12) },
  name: { marginTop: unit2x(2) },
  button: {
    position: 'absolute',
    left: unit2x(12),
    bottom: unit2x(12),
    width: unit2x(134),
    height: unit2x(32),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: color.matching_blue },
  outlined: { backgroundColor: color.white, borderWidth: 1, borderColor: color.gray_150 },
  match: { ...font.baseB26, color: color.white },
  request: { ...font.baseR26, color: color.black3 },
});
