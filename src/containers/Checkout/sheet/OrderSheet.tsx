import { Fragment, useEffect, useState, useSyncExternalStore } from 'react';
import { KeyboardAvoidingView, ScrollView } from 'react-native';
import { logError } from '@/api/logging/errors';
import { SectionCard, Separator } from '@/components/CommerceSection';
import { LoadingWindow } from '@/components/Loading';
import { layout } from '@/theme';
import { OrderSheetController } from './controllers/OrderSheetController';
import type { ParsedOrderSheet } from './model/types';
import { definitions } from './OrderSheetUIMaker';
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
  const { isBusy, ...sheet } = useSyncExternalStore(controller.subscribe, controller.getState);
  const reservePayment = useReservePayment(orderSheetNo, controller, defaultOrderSheet.commonFactors.orderer);

  useEffect(() => {
    void controller.open(initApplyMaxDiscount);
    return controller.close;
  }, [controller, initApplyMaxDiscount]);

  const refreshPoint = () =>
    void controller.refreshPoint().catch((error: unknown) => {
      logError('refreshPoint', error);
      onError();
    });

  const sections = definitions({
    ...sheet,
    orderSheetNo,
    changeCommonFactors: controller.changeCommonFactors,
    changePriceDetermineFactors: (part) => void controller.changePriceDetermineFactors(part),
    applyMaxDiscountCoupons: (isOn) => void controller.applyMaxDiscountCoupons(isOn),
    refreshPoint,
    reservePayment: () => void reservePayment(),
    switchSpinner: controller.switchSpinner,
  });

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
