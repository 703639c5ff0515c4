import { useEffect, useState } from 'react';
import { AnimatedTopButton } from '@/components/Header';
import { Page } from '@/components/Page';
import { useTopButton } from '@/components/Scroll';
import type { ScreenProps } from '@/components/screens';
import { requestRecentProducts } from '@/entities/product/lists';
import type { Product } from '@/entities/product/product';
import { t } from '@/store/texts';
import { unit2x, vh } from '@/theme';
import { ProductList } from '../products/layouts';

function useRecentProducts(given: Product[] | undefined) {
  const [read, setRead] = useState<Product[]>();
  const isGiven = Boolean(given?.length);
  useEffect(() => {
    if (!isGiven)
      void requestRecentProducts({ soldout: true, hasMaxcouponAmt: false, hasOptionValues: false }).then(
        setRead,
      );
  }, [isGiven]);
  return isGiven ? given : read;
}

const padded = { paddingTop: unit2x(16) };

export default function RecentProductsScreen({ route }: ScreenProps<'RecentProducts'>) {
  const products = useRecentProducts(route.params?.products);
  const { list, button } = useTopButton<Product[]>(vh(60));
  return (
    <Page title={t('recent/products')}>
      <ProductList {...list} products={products} perRow={3} contentContainerStyle={padded} />
      <AnimatedTopButton {...button} />
    </Page>
  );
}
