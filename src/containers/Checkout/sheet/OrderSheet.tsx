import { Fragment, useEffect, useState, useSyncExternalStore } from 'react';
import { KeyboardAvoidingView, ScrollView } from 'react-native';
import { logError } from '@/api/logging/errors';
import { SectionCard, Separator } from '@/components/CommerceSection';
import { LoadingWindow } from '@/components/Loading';
import { layout } from '@/theme';
import { OrderSheetController } from './model/OrderSheetController';
import type { AppliedCoupons, ParsedOrderSheet, Points } from './model/types';
import { OrderSheetCartCouponUI } from './sections/CartCoupon';
import { OrderSheetDeliveryUnitsUI } from './sections/DeliveryUnits';
import { OrderSheetPayUI } from './sections/Pay';
import { OrderSheetPayMethodUI } from './sections/PayMethod';
import { OrderSheetPointUI } from './sections/Point';
import { OrderSheetShippingUI } from './sections/Shipping';
import { OrderSheetPriceSummaryUI, OrderSheetReviewPointUI } from './sections/summaries';
import { useReservePayment } from './useReservePayment';

interface OrderSheetProps {
  orderSheetNo: string;
  defaultOrderSheet: ParsedOrderSheet;
  initApplyMaxDiscount: boolean;
  /** Asks for the sheet to be loaded anew. */
  onError: () => void;
}

export function OrderSheet({
  orderSheetNo,
  defaultOrderSheet,
  initApplyMaxDiscount,
  onError,
}: OrderSheetProps) {
  const [controller] = useState(() => new OrderSheetController(orderSheetNo, defaultOrderSheet));
  const {
    commonFactors: common,
    priceDetermineFactors: factors,
    isBusy,
  } = useSyncExternalStore(controller.subscribe, controller.getState);
  const { changeCommonFactors, changePriceDetermineFactors, busy } = controller;
  const reservePayment = useReservePayment(orderSheetNo, controller, defaultOrderSheet.commonFactors.orderer);

  useEffect(() => {
    void controller.open(initApplyMaxDiscount);
    return controller.close;
  }, [controller, initApplyMaxDiscount]);

  const coupons = {
    orderSheetNo,
    applied: factors,
    busy,
    onUpdateCoupons: (chosen: Partial<AppliedCoupons>) => {
      void changePriceDetermineFactors(chosen);
      changeCommonFactors({ isMaxDiscountCouponApplied: false });
    },
  };
  const changePoints = (part: Partial<Points>) =>
    void changePriceDetermineFactors({
      points: { ...controller.getState().priceDetermineFactors.points, ...part },
    });
  const refreshPoint = () =>
    void controller.refreshPoint().catch((error: unknown) => {
      logError('refreshPoint', error);
      onError();
    });

  const sections = {
    orderSheetDeliveryUnits: (
      <OrderSheetDeliveryUnitsUI
        coupons={coupons}
        productCount={common.productCount}
        orderSheetUnits={common.deliveryUnits}
        isAppliedMaxDiscountCoupon={common.isMaxDiscountCouponApplied}
        onApplyMaxDiscountCoupon={(isOn) => void controller.applyMaxDiscountCoupons(isOn)}
      />
    ),
    orderSheetShipping: (
      <OrderSheetShippingUI
        orderer={common.orderer}
        address={factors.address}
        updateOrderer={changeCommonFactors}
        updateAddress={(part) => void changePriceDetermineFactors(part)}
        busy={busy}
      />
    ),
    orderSheetPromotions: (
      <>
        <OrderSheetCartCouponUI coupons={coupons} productsPrice={common.priceSummary.initialPrice} />
        <OrderSheetPointUI
          points={factors.points}
          orderSheetPrice={common.priceSummary.finalPrice}
          onApplyPoint={changePoints}
          onRefreshPoint={refreshPoint}
        />
      </>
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
        onSubmit={() => void reservePayment()}
      />
    ),
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={layout.flex}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {Object.entries(sections).map(([type, section], index) => (
          <Fragment key={type}>
            {index > 0 && <Separator />}
            <SectionCard>{section}</SectionCard>
          </Fragment>
        ))}
      </ScrollView>
      {isBusy && <LoadingWindow />}
    </KeyboardAvoidingView>
  );
}
