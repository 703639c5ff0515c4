import { logError } from '@/api/logging/errors';
import { moneyWon } from '@/entities/product/formats';
import { createEmitter } from '@/platform/emitter';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type {
  AppliedCoupons,
  CommonFactors,
  ParsedOrderSheet,
  Points,
  PriceDetermineFactors,
  SwitchSpinner,
} from '../model/types';
import { whileSpinning } from '../model/whileSpinning';
import { FinalPriceCalculator, shouldUpdatePrice } from './FinalPriceCalculator';
import { OrderSheetCouponHandler } from './OrderSheetCouponHandler';
import { loadPoint } from './OrderSheetPointHandler';
import { takeTyped } from './OrderSheetPointUIController';
import { isRefused, wordsFor } from './refusal';
import { readSheetAgain, withoutDiscounts } from './renewal';

const shouldUpdatePriceSummary = (
  priced: PriceDetermineFactors | undefined,
  factors: PriceDetermineFactors,
) => !priced || shouldUpdatePrice(priced, factors);

const countCoupons = ({ productCoupons, cartCoupons }: AppliedCoupons) =>
  productCoupons.length + cartCoupons.length;

type SheetState = ParsedOrderSheet & {
  /** The price that shows may not be the one to pay. */
  isBusy: boolean;
  /** What stands in the field of the shopping money, where the order doesn't use it yet. */
  typedPoint?: number;
};

/** Holds an order sheet while it is edited, and has the shop price it after each change that matters. */
export class OrderSheetController {
  private state: SheetState;
  private priced?: PriceDetermineFactors;
  /** What the newest price request asks about, while it runs. */
  private asked?: PriceDetermineFactors;
  /** Whether the shop takes the newest change. */
  private pricing = Promise.resolve(true);
  private running = 0;
  private isClosed = false;
  private readonly calculator: FinalPriceCalculator;
  private readonly couponHandler: OrderSheetCouponHandler;
  private readonly changes = createEmitter();

  constructor(
    private readonly orderSheetNo: string,
    loaded: ParsedOrderSheet,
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
    if (part.points) this.typePoint(undefined);
    return this.settingPrice();
  };

  typePoint = (typedPoint: number | undefined) => this.set({ typedPoint });

  /** Has the order use what was typed. Gives what to say where it can't. */
  takeTypedPoint = () => {
    const { typedPoint, priceDetermineFactors } = this.state;
    if (typedPoint === undefined) return undefined;
    const { points } = priceDetermineFactors;
    const answer = takeTyped(typedPoint, points);
    if (!answer.isValid) return answer.message;
    const appliedExternalPoint = answer.result.enteredPoint;
    void this.changePriceDetermineFactors({ points: { ...points, appliedExternalPoint } });
    return undefined;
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
        this.alert(t('payment/maxDiscount'), wordsFor(error), () => this.applyMaxDiscountCoupons(isOn));
        // A sheet that was to open with them still needs its first price.
        await this.settingPrice();
      }
    });

  /** After an exchange nothing of the balance is applied. One that can't be read stays as it was. */
  refreshPoint = () =>
    this.busy(async () => {
      this.typePoint(undefined);
      try {
        this.mergePoints(await loadPoint());
      } catch (error) {
        logError('refreshPoint', error);
        this.alert(wordsFor(error));
        this.mergePoints({ appliedExternalPoint: 0 });
      }
      await this.updatePriceSummary();
    });

  /**
   * For a press on the pay button, which may meet a change on its way: waits for its price. Whether that is known, and
   * no more than the one that the button showed.
   */
  hasFinalPrice = async (shown: number) => {
    if (!this.asked) void this.settingPrice();
    let isTaken = true;
    while (this.asked) isTaken = await this.pricing;
    if (isTaken && this.finalPrice() > shown) this.tellChange(shown);
    return isTaken && this.finalPrice() <= shown;
  };

  /**
   * After a payment that came to nothing: prices, coupons and balances may have changed since the sheet was read. What
   * was typed stays. Whether it costs what it said; rejects when the sheet can't be read. Whoever has `paid` all the
   * same hears of no other price.
   */
  renew = (paid: Promise<boolean>) =>
    this.busy(async () => {
      const shown = this.finalPrice();
      this.priced = undefined;
      await this.readAgain();
      await this.updatePriceSummary();
      const isSame = this.finalPrice() === shown;
      if (!isSame && !(await paid)) this.tellChange(shown);
      return isSame;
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

  private mergePoints(part: Partial<Points>) {
    const { points } = this.state.priceDetermineFactors;
    this.merge({ points: { ...points, ...part, quorvelPoint: part.quorvelPoint ?? points.quorvelPoint } });
  }

  private alert(title: string, message?: string, retry?: () => Promise<void>) {
    const buttons = retry && [{ text: t('system/retry'), onPress: () => void retry() }];
    if (!this.isClosed) alertWithOK(title, message, buttons);
  }

  private finalPrice = () => this.state.commonFactors.priceSummary.finalPrice;

  private tellChange(before: number) {
    this.alert(t('payment/priceChanged', moneyWon(before), moneyWon(this.finalPrice())));
  }

  /** Takes away what is used up of the coupons and the shopping money. */
  private async readAgain() {
    const { deliveryUnits, factors } = await readSheetAgain(
      this.orderSheetNo,
      this.state.priceDetermineFactors,
    );
    const isMaxDiscountCouponApplied =
      this.state.commonFactors.isMaxDiscountCouponApplied &&
      countCoupons(factors) === countCoupons(this.state.priceDetermineFactors);
    this.changeCommonFactors({ deliveryUnits, isMaxDiscountCouponApplied });
    this.merge(factors);
  }

  private async settingPrice() {
    const factors = this.state.priceDetermineFactors;
    if (shouldUpdatePriceSummary(this.asked ?? this.priced, factors)) await this.updatePriceSummary();
    // The price holds for these too, so a later rollback keeps what was typed meanwhile.
    else if (!this.asked) this.priced = factors;
  }

  private updatePriceSummary() {
    return (this.pricing = this.askForPrice());
  }

  /** One that a newer change has overtaken counts as taken. */
  private async askForPrice() {
    const factors = this.state.priceDetermineFactors;
    this.asked = factors;
    const answer = await this.busy(() =>
      this.calculator.calculateFinalPrice(factors).catch((error: unknown) => ({ error })),
    );
    if (this.asked !== factors) return true;
    this.asked = undefined;
    if ('error' in answer) {
      const isRefusal = isRefused(answer.error);
      this.alert(wordsFor(answer.error), '', isRefusal ? undefined : () => this.settingPrice());
      // Without an answer all that was chosen may be good.
      if (isRefusal) await this.rollbackPriceFactors();
      return false;
    }
    this.reflexCartCouponChange(answer.isCartCouponApplied);
    this.priced = this.state.priceDetermineFactors;
    this.changeCommonFactors({ priceSummary: answer.priceSummary });
    return true;
  }

  private reflexCartCouponChange(isCartCouponApplied: boolean) {
    if (isCartCouponApplied || !this.state.priceDetermineFactors.cartCoupons.length) return;
    this.alert(t('productCoupons/edgeCase'));
    this.merge({ cartCoupons: [] });
  }

  /**
   * Back to the coupons and the money that had a price, or to none where nothing had. The address stays: nothing may go
   * to another one than was chosen.
   */
  private async rollbackPriceFactors() {
    const refused = this.state.priceDetermineFactors;
    const known = { ...(this.priced ?? withoutDiscounts(refused)), address: refused.address };
    if (shouldUpdatePrice(refused, known)) {
      this.changeCommonFactors({ isMaxDiscountCouponApplied: false });
      this.set({ priceDetermineFactors: known });
    } else {
      // Another device may have used up what had a price. Otherwise it is the address that was refused.
      await this.busy(() => this.readAgain()).catch((error: unknown) => logError('readAgain', error));
      const left = this.state.priceDetermineFactors;
      const isUsedUp =
        countCoupons(left) < countCoupons(refused) ||
        left.points.appliedExternalPoint < refused.points.appliedExternalPoint;
      if (!isUsedUp) return;
      this.priced = undefined;
    }
    await this.settingPrice();
  }
}
