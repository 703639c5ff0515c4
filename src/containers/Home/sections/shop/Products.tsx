/*
 * Shows groups of products as pages that snap sideways, two products to a page under the title of
 * their group. The groups are loaded through a query kept under `madeAt`; until there is data, a
 * spinner or a retry button stands in the same room. Each product then gets its own price from a
 * hook, and a press anywhere on its card logs it and opens its detail screen.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Gradient } from '@/components/Drawing/Gradient';
import { LoadingSpinner, RetryButton } from '@/components/Loading';
import { SnapSection } from '@/components/Parallax';
import { CachedImage } from '@/components/Pictures';
import type { HomeProduct } from '@/entities/product/homeProducts';
import { useOwnHomePrice } from '@/entities/product/matchingOffers';
import { getDiscountRate } from '@/entities/product/price';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { queryClient, screenRead } from '@/store/queryCache';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ContentOf } from '../../contents/assemble';
import { loadProductGroups } from '../../contents/editorial';
import { contentWidth, PageTitle, sectionStyles } from '../parts';
import { logProductClick, Price, productStyles } from './product';

/**
 * Used for the carousel and for the box that waits for it, so the sections below don't jump when
 * the products arrive. Head and item need 20 + 48 + 20 + 284 = 372 of the 410.
 */
export const contentHeight = unit2x(410);

function ProductVertical({ product }: { product: HomeProduct }) {
  const { thumbnail, name, originalPrice, delivery } = product;
  const { price } = useOwnHomePrice(product);
  // Compared with the member's own price, not with a rate from the data. At an equal or higher
  // price both the struck out figure and the percentage are left out, so a reduction of nothing is
  // never shown.
  const isDiscounted = originalPrice > price;
  return (
    <View>
      <CachedImage source={thumbnail} style={productStyles.picture} />
      <Text numberOfLines={2} style={[productStyles.name, styles.name]}>
        {name}
      </Text>
      {isDiscounted && <Text style={styles.listPrice}>{toCommaNumber(originalPrice)}</Text>}
      <Price
        rate={isDiscounted ? `${getDiscountRate(originalPrice, price)}%` : undefined}
        price={toCommaNumber(price)}
      />
      {delivery?.type === 'free' && (
        <Image
          role="img"
          source={images.tooltip_share_cosmetics_uri}
          aria-label={t('home/freeDelivery')}
          style={styles.free}
        />
      )}
    </View>
  );
}

const buying = [color.primary_pink, color.primary_orange] as const;
/**
 * A gradient takes a list of colours, so the same grey stands twice and comes out flat.
 */
const soldOut = [color.gray_c, color.gray_c] as const;

/**
 * A sold out product changes only the colours and the words of the button; its card still opens
 * the detail screen. The button has no handler of its own, since the press belongs to the whole
 * card.
 */
function ProductItem({ product }: { product: HomeProduct }) {
  const open = useDebouncedPress(() => {
    logProductClick(product.id, product.name);
    navigation.push('ProductDetail', { productId: product.id });
  });
  return (
    <Pressable role="button" onPress={open} style={[productStyles.column, styles.item]}>
      <ProductVertical product={product} />
      <Gradient direction="right" colors={product.soldOut ? soldOut : buying} style={styles.button}>
        <Text style={styles.buttonText}>{product.soldOut ? 'sold out' : t('productDetail/buy')}</Text>
      </Gradient>
    </Pressable>
  );
}

/** The products are read once for each Home that was loaded, however often the list draws the section. */
export const Products = memo(function Products({ groups, madeAt }: ContentOf<'Products'>) {
  // With a new `madeAt` the former groups stay on screen while the next ones load, instead of
  // giving way to the spinner. The client is passed explicitly, so the query doesn't depend on one
  // from the context.
  const { data, isError, refetch } = useQuery(
    {
      ...screenRead,
      staleTime: Infinity,
      queryKey: ['homeProducts', madeAt],
      // `groups` isn't part of the key, so a change of it alone starts no read; it has to come
      // with a new `madeAt`.
      queryFn: () => loadProductGroups(groups),
      placeholderData: keepPreviousData,
    },
    queryClient,
  );
  // Without data the read is either under way or has failed, and only a failure offers another
  // try.
  if (!data) {
    return (
      <View style={styles.missing}>
        {isError ? <RetryButton onPress={() => void refetch()} /> : <LoadingSpinner />}
      </View>
    );
  }
  // The first two places of a group are taken before empty ones are skipped, so a third product
  // doesn't move up into a gap.
  return (
    <SnapSection
      data={data}
      width={contentWidth}
      height={contentHeight}
      renderItem={({ item: { title, products }, normalizedScroll }) => (
        <>
          <PageTitle scroll={normalizedScroll}>
            <Text role="heading" numberOfLines={2} style={[sectionStyles.title, sectionStyles.head]}>
              {title}
            </Text>
          </PageTitle>
          <View style={sectionStyles.pair}>
            {products
              .slice(0, 2)
              .map((product) => product && <ProductItem key={product.id} product={product} />)}
          </View>
        </>
      )}
    />
  );
});

/**
 * The fixed item height with `space-between` keeps the buttons of a pair level, even if one name
 * takes two lines and the other one.
 */
const styles = StyleSheet.create({
  missing: { ...layout.center, height: contentHeight },
  item: { height: unit2x(284), justifyContent: 'space-between' },
  name: { marginBottom: unit2x(4) },
  listPrice: {
    ...font.baseR26,
    lineHeight: unit2x(16),
    color: color.gray_400,
    textDecorationLine: 'line-through',
  },
  free: { width: unit2x(50), height: unit2x(18), marginTop: unit2x(3) },
  button: { ...layout.center, minHeight: unit2x(32), borderRadius: unit2x(5) },
  buttonText: { ...font.baseB28, color: color.white },
});
