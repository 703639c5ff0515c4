/*
 * Shows recent products three to a line, with a button that leads back to the top. The hook takes
 * the products that came with the route, or else loads them, and the screen draws the same list
 * for either source.
 */
import { AnimatedTopButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useTopButton } from '@/components/Scroll';
import { requestRecentProducts } from '@/entities/product/lists';
import type { Product } from '@/entities/product/product';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { unit2x, vh } from '@/theme';
import { ProductList } from '../products/layouts';

function useRecentProducts(given: Product[] | undefined) {
  // An empty list counts as not given, so it is loaded like a missing one.
  const isGiven = Boolean(given?.length);
  // The key is false when products were given, as the answer would not be used.
  const { data, isLoading, retry } = useLoad(
    () => requestRecentProducts({ soldout: true, hasMaxcouponAmt: false, hasOptionValues: false }),
    !isGiven && 'recent',
  );
  return { products: isGiven ? given : data, isLoading, retry };
}

const padded = { paddingTop: unit2x(16) };

export default function RecentProductsScreen({ route }: ScreenProps<'RecentProducts'>) {
  const { products, isLoading, retry } = useRecentProducts(route.params?.products);
  const { list, button } = useTopButton<Product[]>(vh(60));
  // An empty answer is still an array and shows an empty list. Only a missing one leads to
  // Waiting, which turns into an error once loading is over.
  return (
    <Page title={t('recent/products')}>
      {products ? (
        <ProductList {...list} products={products} perRow={3} contentContainerStyle={padded} />
      ) : (
        <Waiting error={!isLoading} onRetry={retry} />
      )}
      <AnimatedTopButton {...button} />
    </Page>
  );
}
