import { logError } from '@/api/logging/errors';
import { createEmitter } from '@/platform/emitter';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { shouldUpdatePriceSummary } from './requests';
import { calculateFinalPrice, getMaxDiscountCoupons, loadPoint, wordsFor } from './service';
import type { CommonFactors, ParsedOrderSheet, PriceDetermineFactors } from './types';

export type SheetState = ParsedOrderSheet & {
  /** The price that shows may not be the one to pay. */
  isBusy: boolean;
};

/** Holds an order sheet while it is edited, and has the shop price it after each change that matters. */
export class OrderSheetController {
  private state: SheetState;
  private priced?: PriceDetermineFactors;
  /** What the newest price request asks about, while it runs. */
  private asked?: PriceDetermineFactors;
  private running = 0;
  private isClosed = false;
  private readonly changes = createEmitter();

  constructor(
    private readonly orderSheetNo: string,
    private readonly loaded: ParsedOrderSheet,
  ) {
    this.state = { ...loaded, isBusy: false };
  }

  getState = () => this.state;

  subscribe = this.changes.listen;

  open = (applyMaxDiscount: boolean) => {
    this.isClosed = false;
    return applyMaxDiscount ? this.applyMaxDiscountCoupons(true) : this.updatePriceSummary();
  };

  /** Answers that come later raise no alert. */
  close = () => void (this.isClosed = true);

  changeCommonFactors = (part: Partial<CommonFactors>) =>
    this.set({ commonFactors: { ...this.state.commonFactors, ...part } });

  changePriceDetermineFactors = (part: Partial<PriceDetermineFactors>) => {
    this.merge(part);
    return this.updatePriceSummary();
  };

  /** Turned off, it takes every coupon away, also those chosen by hand. */
  applyMaxDiscountCoupons = (isOn: boolean) =>
    this.busy(async () => {
      try {
        const coupons = isOn
          ? await getMaxDiscountCoupons(this.orderSheetNo)
          : { productCoupons: [], cartCoupons: [] };
        this.changeCommonFactors({ isMaxDiscountCouponApplied: isOn });
        await this.changePriceDetermineFactors(coupons);
      } catch (error) {
        logError('applyMaxDiscountCoupons', error);
      }
    });

  /** Rejects when the balance can't be read. */
  refreshPoint = () =>
    this.busy(async () => {
      const balances = await loadPoint();
      this.merge({ points: { ...this.state.priceDetermineFactors.points, ...balances } });
      await this.reprice();
    });

  /** Covers the sheet for as long as the work lasts. */
  busy = async <Result>(work: () => Promise<Result>) => {
    this.set({ isBusy: ++this.running > 0 });
    try {
      return await work();
    } finally {
      this.set({ isBusy: --this.running > 0 });
    }
  };

  private set(part: Partial<SheetState>) {
    this.state = { ...this.state, ...part };
    this.changes.emit();
  }

  private merge(part: Partial<PriceDetermineFactors>) {
    this.set({ priceDetermineFactors: { ...this.state.priceDetermineFactors, ...part } });
  }

  private alert(title: string) {
    if (!this.isClosed) alertWithOK(title);
  }

  private async updatePriceSummary() {
    const factors = this.state.priceDetermineFactors;
    if (shouldUpdatePriceSummary(this.asked ?? this.priced, factors)) await this.reprice();
    // The price holds for these too, so a later rollback keeps what was typed meanwhile.
    else if (!this.asked) this.priced = factors;
  }

  private async reprice() {
    const factors = this.state.priceDetermineFactors;
    this.asked = factors;
    const answer = await this.busy(() =>
      calculateFinalPrice(this.orderSheetNo, factors).catch((error: unknown) => ({ error })),
    );
    if (this.asked !== factors) return;
    this.asked = undefined;
    if ('error' in answer) {
      this.alert(wordsFor(answer.error));
      await this.rollbackPriceFactors();
      return;
    }
    this.reflexCartCouponChange(answer.isCartCouponApplied);
    this.priced = this.state.priceDetermineFactors;
    this.changeCommonFactors({ priceSummary: answer.priceSummary });
  }

  private reflexCartCouponChange(isCartCouponApplied: boolean) {
    if (isCartCouponApplied || !this.state.priceDetermineFactors.cartCoupons.length) return;
    this.alert(t('productCoupons/edgeCase'));
    this.merge({ cartCoupons: [] });
  }

  private async rollbackPriceFactors() {
    const refused = this.state.priceDetermineFactors;
    const { priceDetermineFactors: first } = this.loaded;
    this.changeCommonFactors({ isMaxDiscountCouponApplied: false });
    this.set({ priceDetermineFactors: this.priced ?? first });
    if (!this.priced && refused !== first) await this.reprice();
  }
}
