import { logError } from '@/api/logging/errors';
import { createEmitter } from '@/platform/emitter';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type {
  AppliedCoupons,
  CommonFactors,
  ParsedOrderSheet,
  PriceDetermineFactors,
  SwitchSpinner,
} from '../model/types';
import { whileSpinning } from '../model/whileSpinning';
import { FinalPriceCalculator, shouldUpdatePrice } from './FinalPriceCalculator';
import { OrderSheetCouponHandler } from './OrderSheetCouponHandler';
import { loadPoint } from './OrderSheetPointHandler';
import { wordsFor } from './refusal';

const shouldUpdatePriceSummary = (
  priced: PriceDetermineFactors | undefined,
  factors: PriceDetermineFactors,
) => !priced || shouldUpdatePrice(priced, factors);

type SheetState = ParsedOrderSheet & {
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
  private readonly calculator: FinalPriceCalculator;
  private readonly couponHandler: OrderSheetCouponHandler;
  private readonly changes = createEmitter();

  constructor(
    orderSheetNo: string,
    private readonly loaded: ParsedOrderSheet,
  ) {
    this.state = { ...loaded, isBusy: false };
    this.calculator = new FinalPriceCalculator(orderSheetNo);
    this.couponHandler = new OrderSheetCouponHandler(orderSheetNo);
  }

  getState = () => this.state;

  subscribe = this.changes.listen;

  open = (applyMaxDiscount: boolean) => {
    this.isClosed = false;
    return applyMaxDiscount ? this.applyMaxDiscountCoupons(true) : this.settingPrice();
  };

  /** Answers that come later raise no alert. */
  close = () => void (this.isClosed = true);

  changeCommonFactors = (part: Partial<CommonFactors>) =>
    this.set({ commonFactors: { ...this.state.commonFactors, ...part } });

  changePriceDetermineFactors = (part: Partial<PriceDetermineFactors>) => {
    this.merge(part);
    return this.settingPrice();
  };

  /** Turned off, it takes every coupon away, also those chosen by hand. */
  applyMaxDiscountCoupons = (isOn: boolean) =>
    this.busy(async () => {
      try {
        const coupons = await this.calculateMaxDiscountCoupons(isOn);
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
      await this.updatePriceSummary();
    });

  switchSpinner: SwitchSpinner = (isOn) => {
    this.running += isOn ? 1 : -1;
    this.set({ isBusy: this.running > 0 });
  };

  /** Covers the sheet for as long as the work lasts. */
  busy = <Result>(work: () => Promise<Result>) => whileSpinning(this.switchSpinner, work);

  private async calculateMaxDiscountCoupons(isOn: boolean): Promise<AppliedCoupons> {
    return isOn ? this.couponHandler.getMaxDiscountCoupons() : { productCoupons: [], cartCoupons: [] };
  }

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

  private async settingPrice() {
    const factors = this.state.priceDetermineFactors;
    if (shouldUpdatePriceSummary(this.asked ?? this.priced, factors)) await this.updatePriceSummary();
    // The price holds for these too, so a later rollback keeps what was typed meanwhile.
    else if (!this.asked) this.priced = factors;
  }

  private async updatePriceSummary() {
    const factors = this.state.priceDetermineFactors;
    this.asked = factors;
    const answer = await this.busy(() =>
      this.calculator.calculateFinalPrice(factors).catch((error: unknown) => ({ error })),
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
    if (!this.priced && refused !== first) await this.updatePriceSummary();
  }
}
