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
import { countPayments } from '../payment/useUnheardPayment';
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
  /** The change of the selection or of a count, or the reading, that is under way: whether it works. */
  let running: Promise<boolean> | undefined;
  /** The payments that the list knows of. */
  let payments = countPayments();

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

  function follow(work: Promise<boolean>) {
    running = work;
    void work.finally(() => {
      if (running === work) running = undefined;
    });
    return work;
  }

  /** Begins after what is under way, and learns whether that worked. */
  async function covered<Answer>(work: (isTaken: boolean) => Promise<Answer>) {
    if (state.isFetchLoading) return undefined;
    change({ isFetchLoading: true });
    try {
      return await work((await running) !== false);
    } finally {
      change({ isFetchLoading: false });
    }
  }

  async function select(selectedProducts: readonly string[]) {
    change({ disableButton: true });
    const priced = await ask(service.getSelectedCartInfo(validLines(selectedProducts)));
    if (!priced?.isSuccess) return false;
    const deliveryAmt = { ...state.deliveryAmt, ...priced.deliveryAmtByGroup };
    change({ selectedProducts, totalPrice: priced.calculatedPrice, deliveryAmt });
    return true;
  }

  /** A reading that it overtook would leave what has been ordered in the list. */
  async function selectNext(choose: () => readonly string[]) {
    await running;
    return select(choose().filter((key) => key in state.cartNumbersByProduct));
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
      if (result?.isGetSuccess) {
        adopt(result.data, keptKeys);
        await checkTotal(priced);
      } else if (result?.isDeletionSuccess) change({ hasFailed: true });
      // Without an answer they may be gone.
      else if (result) await readAgain(priced, true);
    });

  return {
    read: async () => {
      await cartWritten();
      await running;
      if (!originCart) {
        await readFirst();
        return;
      }
      if (state.hasFailed) change({ isLoading: true });
      const begun = countPayments();
      if (await follow(readAgain(selectedLines(), begun > payments))) {
        payments = begun;
        logShown();
      }
      change({ isLoading: false });
    },

    onPressSingleSelection: (key: string, isSelected: boolean) =>
      follow(
        selectNext(() => {
          const others = state.selectedProducts.filter((one) => one !== key);
          return isSelected ? others : [...others, key];
        }),
      ),

    onPressAllSelection: () =>
      follow(
        selectNext(() => {
          const keys = Object.keys(state.cartNumbersByProduct);
          return state.selectedProducts.length === keys.length ? [] : keys;
        }),
      ),

    /** Only on the screen; the line writes it a moment later. */
    handleOptionCount: (cartNo: number, count: number, written: Promise<boolean>) => {
      void follow(written);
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

    /** Nothing where a change that was under way is refused: the person has to see what is left. */
    obtainOrderSheet: () =>
      covered(async (isTaken) => {
        if (!isTaken || state.hasFailed) return undefined;
        const { cartList, selectedProducts } = state;
        if (!selectedProducts.length) {
          alertWithOK(t('cart/alert/selection'));
          return null;
        }
        return service.makeOrderSheet(getOrderProducts(cartList, selectedProducts), selectedLines());
      }),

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
