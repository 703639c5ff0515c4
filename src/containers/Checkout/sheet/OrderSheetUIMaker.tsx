/*
 * Turns the state of an order sheet and its handlers into ready elements, one per section. The
 * state has two halves: priceDetermineFactors is what a price is asked for, commonFactors holds
 * the rest, including the price that came back. Sections report partial changes, and the handler
 * they are given decides whether a new price may be requested. OrderSheet calls this on each
 * render, and nothing is kept here.
 */
import type { CommonFactors, ParsedOrderSheet, PriceDetermineFactors, SwitchSpinner } from './model/types';
import { OrderSheetDeliveryUnitsUI } from './sections/DeliveryUnits';
import { OrderSheetPayUI } from './sections/Pay';
import { OrderSheetPayMethodUI } from './sections/PayMethod';
import { OrderSheetPromotionsUI } from './sections/Promotions';
import { OrderSheetShippingUI } from './sections/Shipping';
import { OrderSheetPriceSummaryUI, OrderSheetReviewPointUI } from './sections/summaries';
import type { TypedPoint } from './sections/useEnteredPoint';

interface SheetInUse extends ParsedOrderSheet, TypedPoint {
  orderSheetNo: string;
  /**
   * Merged one level deep: a part replaces whole fields, such as the orderer, and asks for no
   * price.
   */
  changeCommonFactors: (part: Partial<CommonFactors>) => void;
  /**
   * Also merged one level deep, but followed by a price request where the change matters to the
   * price. A part with points clears the typed amount as well.
   */
  changePriceDetermineFactors: (part: Partial<PriceDetermineFactors>) => void;
  applyMaxDiscountCoupons: (isOn: boolean) => void;
  refreshPoint: () => void;
  reservePayment: () => void;
  /**
   * Calls must come in pairs, since the controller counts them: after two on and one off the sheet
   * is still busy.
   */
  switchSpinner: SwitchSpinner;
}

/** The sections of the order sheet by their type, from top to bottom. */
export function definitions(sheet: SheetInUse) {
  const {
    commonFactors: common,
    priceDetermineFactors: factors,
    changeCommonFactors,
    changePriceDetermineFactors,
    switchSpinner,
  } = sheet;
  // Shared by the two sections that deal with coupons. Both get the product and the cart coupons,
  // as the shop calculates a coupon together with those already applied.
  const coupons = {
    orderSheetNo: sheet.orderSheetNo,
    appliedProductCoupons: factors.productCoupons,
    appliedCartCoupons: factors.cartCoupons,
    cancelMaxDiscountCoupon: changeCommonFactors,
    onPopupReady: switchSpinner,
  };
  // The order of these keys is the order on the screen, and each key also serves as the React key.
  // The promotions get the price before shopping money: a final price of 27,000 with 3,000 used
  // gives 30,000, so money already applied doesn't lower what may be spent.
  return {
    orderSheetDeliveryUnits: (
      <OrderSheetDeliveryUnitsUI
        {...coupons}
        productCount={common.productCount}
        orderSheetUnits={common.deliveryUnits}
        isAppliedMaxDiscountCoupon={common.isMaxDiscountCouponApplied}
        onApplyMaxDiscountCoupon={sheet.applyMaxDiscountCoupons}
        onUpdateProductCoupons={changePriceDetermineFactors}
      />
    ),
    orderSheetShipping: (
      <OrderSheetShippingUI
        orderer={common.orderer}
        address={factors.address}
        updateOrderer={changeCommonFactors}
        updateAddress={changePriceDetermineFactors}
        onLoading={switchSpinner}
      />
    ),
    orderSheetPromotions: (
      <OrderSheetPromotionsUI
        {...coupons}
        productsPrice={common.priceSummary.initialPrice}
        orderSheetPrice={common.priceSummary.finalPrice + common.priceSummary.usedPointAmount}
        orderSheetPoints={factors.points}
        onUpdateCartCoupons={changePriceDetermineFactors}
        updateAppliedPoint={changePriceDetermineFactors}
        typedPoint={sheet.typedPoint}
        onTypePoint={sheet.onTypePoint}
        onTakeTypedPoint={sheet.onTakeTypedPoint}
        onRefreshPoint={sheet.refreshPoint}
      />
    ),
    orderSheetPayMethod: (
      <OrderSheetPayMethodUI
        payType={common.payType}
        shouldSaveLastPayType={common.savesLastPayType}
        onChangePayMethod={changeCommonFactors}
      />
    ),
    orderSheetPriceSummary: <OrderSheetPriceSummaryUI priceSummary={common.priceSummary} />,
    orderSheetReviewPoint: <OrderSheetReviewPointUI reviewContext={common.reviewTicketContext} />,
    orderSheetPay: (
      <OrderSheetPayUI
        finalPrice={common.priceSummary.finalPrice}
        orderSheetUnits={common.deliveryUnits}
        onSubmit={sheet.reservePayment}
      />
    ),
  };
}
