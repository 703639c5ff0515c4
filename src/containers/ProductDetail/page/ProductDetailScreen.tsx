/*
 * Opens the product named by the route and shows a skeleton until its data has come and the screen
 * is drawn. useProductPage gives the page along with the reload functions, which are handed on to
 * ProductView as they are. The scroll offset travels back up from ProductView to decide whether
 * the header shows. Sharing works on the loaded page and does nothing before that.
 */
import { StyleSheet, View } from 'react-native';
import { CartButton, HomeButton, ShareButton } from '@/components/Header';
import { AnimatedNavigationTitleCenterWithButtons } from '@/components/Header/AnimatedHeader';
import { ScaleRect, Skeleton } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { useHideByScroll } from '@/components/Scroll';
import { moneyWon } from '@/entities/product/formats';
import { previewFactories, sharePreview } from '@/shared/links';
import { useIsDrawn } from '@/store/hooks/timing';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import { ProductView } from './ProductView';
import { useProductPage, type ProductPage } from './useProductPage';

/**
 * Laid out on a width of 360, with the same square on top as the real pictures. The three pills
 * are 104 wide and start 112 apart, which leaves gaps of 8 and ends them at 344, level with the
 * bars above.
 */
const ProductDetailLoader = () => (
  <Skeleton>
    <ScaleRect x={0} y={0} width={360} height={360} />
    <ScaleRect x={16} y={380} width={280} height={22} rx={5} />
    <ScaleRect x={16} y={416} width={150} height={26} rx={5} />
    <ScaleRect x={16} y={458} width={328} height={40} rx={5} />
    <ScaleRect x={16} y={514} width={120} height={18} rx={5} />
    <ScaleRect x={0} y={552} width={360} height={12} />
    {[16, 128, 240].map((x) => (
      <ScaleRect key={x} x={x} y={580} width={104} height={34} rx={17} />
    ))}
  </Skeleton>
);

/**
 * A product without pictures is shared without an image address, as the first one is read
 * optionally.
 */
async function shareProduct({ productId, product: { productName, mainImages, actualPrice } }: ProductPage) {
  const preview = previewFactories.productDetail(
    productId,
    mainImages[0]?.uri,
    moneyWon(actualPrice),
    `[${t('quorvel')}]${productName}`,
  );
  await sharePreview(productName, preview);
}

export default function ProductDetailScreen({ route: { params } }: ScreenProps<'ProductDetail'>) {
  // The parameter may be a number or text, so it is made text first and then read in base 10.
  const { page, ...reloads } = useProductPage(Number.parseInt(String(params.productId), 10));
  const isDrawn = useIsDrawn();
  const header = useHideByScroll(true, true, unit2x(70));
  const share = useSingleRunCallback(() => page && shareProduct(page));

  // A couponId of null becomes undefined here, because Overview compares with undefined and would
  // take null for a coupon. ProductView mounts once there is a page, so its first state is drawn
  // from real data.
  return (
    <View style={styles.page}>
      <AnimatedNavigationTitleCenterWithButtons
        visible={header.isShow}
        showHeaderBottom={false}
        buttons={[
          <ShareButton key="share" onClickButton={share} />,
          <CartButton key="cart" />,
          <HomeButton key="home" />,
        ]}
      />
      {page && isDrawn ? (
        <ProductView
          page={page}
          {...reloads}
          preDownloadCouponId={params.couponId ?? undefined}
          onScroll={header.update}
        />
      ) : (
        <ProductDetailLoader />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.white } });
