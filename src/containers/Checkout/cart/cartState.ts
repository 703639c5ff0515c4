import { logEvent } from '@/api/logging/analytics';
import { cartWritten, type CartDeliveryGroup, type CartPrice } from '@/api/shop';
import {
  cartNosOf,
  getOrderProducts,
  productKeyOf,
  productsIn,
  type CartNosByProduct,
  type ConvertedCart,
  type DeliveryAmtByGroup,
} from '@/entities/cart/convert';
import * as service from '@/entities/cart/service';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { makeCartLog, makeOrderLog, makeSelectedValidCarts, productNoOf, withCount } from './rules';

export const initialCart = {
  /** Of the selected lines. */
  totalPrice: {} as Partial<CartPrice>,
  selectedProducts: [] as readonly string[],
  cartList: {} as ConvertedCart,
  cartNumbersByProduct: {} as CartNosByProduct,
  deliveryAmt: {} as DeliveryAmtByGroup,
  isLoading: true,
  /** It could not be read at first, or after a change. */
  hasFailed: false,
  /** Covers the screen. */
  isFetchLoading: false,
  /** While a change waits for its price. */
  disableButton: false,
};

type CartState = typeof initialCart;
export type CartFunction = ReturnType<typeof createCart>;

/** The cart of one visit, and all that can be done to it. */
export function createCart(onChange: (state: CartState) => void, logType: string) {
  let state = initialCart;
  let originCart: CartDeliveryGroup[] | undefined;
  let newest = 0;

  const change = (part: Partial<CartState>) => onChange((state = { ...state, ...part }));
  const selectedLines = () => cartNosOf(state.selectedProducts, state.cartNumbersByProduct);
  const validLines = (keys = state.selectedProducts) =>
    makeSelectedValidCarts(keys, state.cartNumbersByProduct);
  const logShown = () => logEvent('show_cart', { type: logType, ...makeCartLog(state.cartList) });

  /** The answer, unless something has changed since it was asked for: then a newer one will come. */
  async function ask<Answer>(request: Promise<Answer>) {
    const mine = ++newest;
    const answer = await request;
    if (mine !== newest) return undefined;
    change({ disableButton: false });
    return answer;
  }

  async function covered<Answer>(work: () => Promise<Answer>) {
    if (state.isFetchLoading) return undefined;
    change({ isFetchLoading: true });
    return work().finally(() => change({ isFetchLoading: false }));
  }

  async function select(selectedProducts: readonly string[]) {
    change({ disableButton: true });
    const priced = await ask(service.getSelectedCartInfo(validLines(selectedProducts)));
    if (!priced?.isSuccess) return;
    const deliveryAmt = { ...state.deliveryAmt, ...priced.deliveryAmtByGroup };
    change({ selectedProducts, totalPrice: priced.calculatedPrice, deliveryAmt });
  }

  const adopt = (cart: service.PricedCart, keys = state.selectedProducts) =>
    change({
      cartList: cart.usableCartInfo,
      cartNumbersByProduct: cart.cartNosByProduct,
      selectedProducts: [...new Set(keys)].filter((key) => key in cart.cartNosByProduct),
      totalPrice: cart.priceInfo,
      deliveryAmt: { ...state.deliveryAmt, ...cart.deliveryAmtByGroup },
      hasFailed: false,
    });

  async function readFirst() {
    change({ isLoading: true });
    const cart = await ask(service.getCartInfo());
    if (!cart) return;
    if (cart.isSuccess) {
      originCart = cart.originCart;
      adopt(cart, cart.selectedProduct);
      logShown();
    }
    change({ isLoading: false, hasFailed: !cart.isSuccess });
  }

  /** Lines may have come, or be in stock again: then the total that came is not that of the selection. */
  async function checkTotal(priced: number[]) {
    const charged = validLines(Object.keys(state.cartNumbersByProduct)).filter((no) => priced.includes(no));
    const selected = validLines();
    if (charged.length !== selected.length || charged.some((no) => !selected.includes(no)))
      await select(state.selectedProducts);
  }

  /** `isChanged`: the total that shows is that of another cart. */
  async function readAgain(priced: number[], isChanged = false) {
    const cart = await ask(service.getCountModifiedCart(priced));
    if (cart && !cart.isSuccess && isChanged) change({ hasFailed: true });
    if (!cart?.isSuccess) return false;
    adopt(cart.data);
    await checkTotal(priced);
    return true;
  }

  const remove = (cartNos: number[], keptKeys: readonly string[]) =>
    covered(async () => {
      const priced = validLines();
      const result = await ask(service.getDeletionModifiedCart(cartNos, priced));
      dispatchStore({ type: 'FETCH_CART' });
      if (result?.isDeletionSuccess && !result.isGetSuccess) change({ hasFailed: true });
      if (!result?.isGetSuccess) return;
      adopt(result.data, keptKeys);
      await checkTotal(priced);
    });

  return {
    read: async () => {
      await cartWritten();
      if (!originCart) {
        await readFirst();
        return;
      }
      if (state.hasFailed) change({ isLoading: true });
      if (await readAgain(selectedLines())) logShown();
      change({ isLoading: false });
    },

    onPressSingleSelection: (key: string, isSelected: boolean) =>
      select(
        isSelected ? state.selectedProducts.filter((one) => one !== key) : [...state.selectedProducts, key],
      ),

    onPressAllSelection: () => {
      const keys = Object.keys(state.cartNumbersByProduct);
      return select(state.selectedProducts.length === keys.length ? [] : keys);
    },

    /** Only on the screen; the line writes it a moment later. */
    handleOptionCount: (cartNo: number, count: number) => {
      newest += 1;
      change({ disableButton: true, cartList: withCount(state.cartList, cartNo, count) });
    },

    getCountChangedCartFromServer: () => readAgain(validLines(), true),
    onPressSingleDeletion: (cartNo: number) => remove([cartNo], state.selectedProducts),
    onPressSelectionDeletion: () => remove(selectedLines(), []),

    refreshList: () =>
      covered(async () => {
        const known = Object.values(state.cartNumbersByProduct).flat();
        const cart = await ask(service.calculateAdditionalProductInCart(selectedLines(), known));
        if (cart?.isSuccess) adopt(cart.data, [...state.selectedProducts, ...cart.data.additionalProductIds]);
        // What was added would seem not to be, and be added again.
        else if (cart) change({ hasFailed: true });
      }),

    obtainOrderSheet: async () => {
      const { cartList, selectedProducts } = state;
      if (selectedProducts.length)
        return covered(() =>
          service.makeOrderSheet(getOrderProducts(cartList, selectedProducts), selectedLines()),
        );
      alertWithOK(t('cart/alert/selection'));
      return null;
    },

    /** After a refused order: the key of a product that it asked for and that can't be ordered by now. */
    findRefused: async () => {
      const asked = state.selectedProducts.map(productNoOf);
      if (asked.length) await readAgain(validLines());
      const refused = productsIn(state.cartList).find(
        ({ isInvalid, productNo }) => isInvalid && asked.includes(String(productNo)),
      );
      return refused && productKeyOf(refused);
    },

    makeOrderLog: () => makeOrderLog(state.selectedProducts, originCart ?? []),
  };
}
