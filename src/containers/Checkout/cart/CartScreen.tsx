/*
 * Shows the cart grouped by seller, with selection, totals and a button that turns the selection
 * into an order. `useCart` holds the data and the actions; the outer component chooses between
 * waiting, empty and filled, and the inner one draws the sellers and runs the order. When an order
 * is refused, the product at fault is looked up and scrolled into view through the map that the
 * product rows fill.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { Separator } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useReveal } from '@/components/Scroll';
import { cartNosOf } from '@/entities/cart/convert';
import { moneyWon } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { layout } from '@/theme';
import { CartItem } from './CartItem';
import { CartCover, CartEmpty, CartFloating, CartFooter, CartHeader } from './parts';
import { useRecommendProduct } from './recommendations';
import { useCart } from './useCart';

export default function CartScreen({ route }: ScreenProps<'Cart'>) {
  const cart = useCart(route.params?.logType ?? '');
  // Also true before anything is read, which is why loading and failure are tested first below.
  const isEmpty = Object.keys(cart.cartList).length === 0;
  return (
    <Page title={t('cart')} showHeaderBottom={false}>
      {cart.isLoading || cart.hasFailed ? (
        <Waiting error={!cart.isLoading} onRetry={() => void cart.cartFunction.read()} />
      ) : isEmpty ? (
        <CartEmpty />
      ) : (
        <Cart {...cart} />
      )}
      {cart.isFetchLoading && <CartCover />}
    </Page>
  );
}

function Cart({
  cartList,
  cartNumbersByProduct,
  totalPrice,
  deliveryAmt,
  selectedProducts,
  disableButton,
  cartFunction,
}: ReturnType<typeof useCart>) {
  const screen = useScreen();
  const { brandProductsMapping, cacheAddItem } = useRecommendProduct(cartList);
  const { scroller, content, reveal } = useReveal();
  // Made once and then changed in place by the rows, so entering or removing a view causes no
  // render.
  const [places] = useState(() => new Map<string, View>());
  // Once the list shows it.
  const [refused, setRefused] = useState<{ key: string }>();
  // Reads the latest `reveal` without making it a dependency, so the effect runs for a new refusal
  // and not because a function changed.
  const revealProduct = useEffectEvent((key: string) => reveal(places.get(key)));
  // The key comes wrapped in a new object each time, so a second refusal of the same product
  // scrolls to it again. A bare string would compare as equal and do nothing.
  useEffect(() => {
    if (refused) revealProduct(refused.key);
  }, [refused]);

  async function order() {
    // There are three outcomes: null starts the search for the refused product, any other empty
    // result ends quietly, and a sheet leads on to the order.
    const sheet = await cartFunction.obtainOrderSheet();
    if (sheet === null) {
      const key = await cartFunction.findRefused();
      if (key) setRefused({ key });
    }
    // Asked after the wait, since the user may have moved on in the meantime; the order sheet
    // opens only if the answer is yes.
    if (!sheet || !(await screen.isBack())) return;
    logEvent('click_order_button', { type: 'cart', ...cartFunction.makeOrderLog() });
    navigation.push('OrderSheet', { orderSheetNo: sheet.orderSheetNo });
  }
  // Keeps a quick second press from asking for another order sheet.
  const buy = useDebouncedPress(() => void order(), debounceDefaultTime());

  // Stands below all the hooks, because React doesn't allow a return before some of them. Until
  // the recommendations are settled the cart isn't drawn.
  if (brandProductsMapping === undefined) return <Waiting onRetry={() => void cartFunction.read()} />;
  return (
    <>
      <View style={layout.flex}>
        <ScrollView ref={scroller} showsVerticalScrollIndicator={false}>
          <View ref={content}>
            <CartHeader
              selectedProductCount={selectedProducts.length}
              totalProductCount={Object.keys(cartNumbersByProduct).length}
              disableButton={disableButton}
              onPressAllSelection={cartFunction.onPressAllSelection}
              onPressSelectionDeletion={cartFunction.onPressSelectionDeletion}
            />
            {Object.entries(cartList).map(([sellerName, cartInfo]) => (
              <CartItem
                key={sellerName}
                {...{
                  sellerName,
                  cartInfo,
                  selectedProducts,
                  cartFunction,
                  deliveryAmt,
                  disableButton,
                  places,
                }}
                recommendProduct={brandProductsMapping?.[sellerName]}
                onAddCart={(pair) => {
                  // Not awaited: the added pair is cached at once, while the list is still being
                  // read.
                  void cartFunction.refreshList();
                  cacheAddItem(pair);
                }}
              />
            ))}
            <CartFooter
              totalPrice={totalPrice}
              count={cartNosOf(selectedProducts, cartNumbersByProduct).length}
            />
          </View>
        </ScrollView>
        <CartFloating />
      </View>
      <Separator />
      <ButtonBar>
        <BarButton
          label={`${t('productDetail/buy')} (${moneyWon(totalPrice.totalAmt ?? 0)})`}
          onPress={buy}
        />
      </ButtonBar>
    </>
  );
}
