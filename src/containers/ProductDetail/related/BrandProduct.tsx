/*
 * Shows a product's brand with a like button and a strip of its other products. The brand's shop
 * number drives a search, whose result is stripped of the product already on the page and cut to
 * length. The head opens the brand's page, the cards open their products, and the like button
 * works on the shared like state of brands.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { CachedImage } from '@/components/Pictures';
import { brandLikes } from '@/entities/like/switches';
import { ProductCardW156 } from '@/entities/product/cards';
import { brandProductsKey } from '@/entities/product/keys';
import { ProductStrip } from '@/entities/product/ProductStrip';
import { getProductSearchRequest, LIMIT, searchCommerceProduct } from '@/entities/product/search';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { getBrandImgUri } from '@/store/urls/content';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { Seller } from '../page/detail';
import { openSeller } from '../page/seller';
import { useProductPress } from './useProductPress';

/**
 * The most products that the strip shows, counted after the current one is taken out.
 */
const SHOWN = 10;

function readBrandProducts(mallId: number) {
  // An empty keyword and a single brand make the search list whatever that brand sells, in the
  // recommended order.
  const condition = {
    keyword: '',
    sort: 'Recommend',
    isAscending: true,
    isDiscountedOnly: false,
    isFreeDeliveryOnly: false,
    brands: [{ id: mallId }],
  } as const;
  // Asks for the first page only, as the strip has no paging.
  return searchCommerceProduct(getProductSearchRequest(condition, 1, LIMIT));
}

/** Nothing until the search has answered, and none where it failed: the brand itself still shows. */
function useBrandProducts(mallId = 0) {
  // A seller without a shop number gets 0, which turns the second argument false, so no search is
  // meant to run for it.
  const { data, hasFailed } = useLoad(
    () => readBrandProducts(mallId),
    mallId !== 0,
    brandProductsKey(mallId),
  );
  return hasFailed ? [] : data;
}

function LikeButton({ seller }: { seller: Seller }) {
  const { id, name, isBrandLiked, record } = seller;
  // The same object goes to use and to press, so the state on show and the state that a press
  // changes belong to one brand and one reading of it.
  const brand = { brandId: id, isLike: isBrandLiked, record };
  const isLiked = brandLikes.use(brand);
  function toggle() {
    // Put together before the press is handed over, so the logged place is the route on which the
    // person pressed.
    const liked = {
      brand_id: id,
      brand_name: name,
      ce_name: 'wish_brand',
      is_shopping: true,
      place: getCurrentRouteName().currentRouteName,
    };
    // Logs only once the press has been taken and has ended in a like; taking a like back is not
    // logged.
    brandLikes.press(brand, { onTaken: (isOn) => isOn && logEvent('wish_brand', liked) });
  }
  return (
    <ToggleMark
      isOn={isLiked}
      on={images.ic_24_zzim_on}
      off={images.ic_24_zzim}
      size={18}
      onPress={toggle}
      style={styles.like}
    >
      <Text style={styles.likeText}>{`${t('searchText12')} ${t('homeText9')}`}</Text>
    </ToggleMark>
  );
}

/** The brand, and what else it sells here. */
export function BrandProduct({ seller, productId }: { seller: Seller; productId: number }) {
  // The current product is removed before the cut, so it doesn't use up one of the ten places. If
  // it were cut first, the strip could show nine although there is a tenth.
  const others = useBrandProducts(seller.mallId)
    ?.filter((product) => product.productId !== productId)
    .slice(0, SHOWN);
  // The type is fixed to a brand, whatever the seller's own type says. The id still has to be a
  // whole number, or openSeller does nothing.
  const openBrand = useDebouncedPress(() => openSeller({ type: 'brand', id: seller.id }));
  const press = useProductPress('brand');
  // An empty list passes this check, so after a failed search, or for a brand with nothing else on
  // sale, the head appears without a strip.
  if (!others) return null;

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Pressable role="link" onPress={openBrand} style={[layout.flexRow, layout.flex]}>
          <CachedImage source={{ uri: getBrandImgUri(seller.id) }} contentFit="contain" style={styles.logo} />
          <View style={layout.flex}>
            <Text numberOfLines={1} style={styles.name}>
              {seller.name}
            </Text>
            {seller.enName !== '' && (
              <Text numberOfLines={1} style={styles.enName}>
                {seller.enName}
              </Text>
            )}
          </View>
        </Pressable>
        <LikeButton seller={seller} />
      </View>
      {others.length > 0 && (
        <ProductStrip
          products={others}
          renderCard={(product) => <ProductCardW156 product={product} onPressItem={press} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingVertical: unit2x(20),
    rowGap: unit2x(16),
    borderBottomWidth: unit2x(10),
    borderBottomColor: color.gray_50,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: unit2x(16) },
  logo: { width: unit2x(60), height: unit2x(60), marginRight: unit2x(12), borderRadius: unit2x(8) },
  name: { ...font.baseB32, color: color.defaultFontColor },
  enName: { ...font.baseR24, color: color.gray_400 },
  like: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(4),
    height: unit2x(34),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  likeText: { ...font.baseM24, color: color.gray_800 },
});
