/*
 * Shows a loaded order sheet and ties it to its controller, which holds the state outside React. A
 * change in the controller renders the sheet anew: definitions turns state and handlers into
 * sections, and what a section reports goes back through those handlers. Opening asks for the
 * first price, or for the best coupons and then the price, under a loading window. A field found
 * missing on payment reaches the sections through MissingField.
 */
import { Fragment, useEffect, useState, useSyncExternalStore, type RefObject } from 'react';
import { ScrollView, View } from 'react-native';
import { SectionCard, Separator } from '@/components/CommerceSection';
import { LoadingWindow } from '@/components/Loading';
import { useReveal } from '@/components/Scroll';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { useAfter } from '@/store/hooks/timing';
import { layout } from '@/theme';
import { OrderSheetController } from './controllers/OrderSheetController';
import type { ParsedOrderSheet, SheetField } from './model/types';
import { definitions } from './OrderSheetUIMaker';
import { MissingField } from './sections/missing';
import { useReservePayment } from './useReservePayment';

/** Longer than a press: one that leaves a field and so has the sheet priced still reaches its button. */
const COVER_DELAY = 250;

function Cover() {
  const [isUp, setUp] = useState(false);
  // Cover is mounted only while the controller is busy, so work that ends within the delay takes
  // it away before the window shows. The next work mounts a new one that waits again.
  useAfter(COVER_DELAY, () => setUp(true));
  return isUp && <LoadingWindow />;
}

interface OrderSheetProps {
  orderSheetNo: string;
  defaultOrderSheet: ParsedOrderSheet;
  initApplyMaxDiscount: boolean;
  /** Ends with the person's answer whether to leave. */
  question: RefObject<Promise<unknown>>;
}

export function OrderSheet({
  orderSheetNo,
  defaultOrderSheet,
  initApplyMaxDiscount,
  question,
}: OrderSheetProps) {
  // The initializer runs once per mount, so later values of these props don't reach the
  // controller. Another sheet needs a new mount, which the key in OrderSheetEntry gives.
  const [controller] = useState(() => new OrderSheetController(orderSheetNo, defaultOrderSheet));
  const { isBusy, ...sheet } = useSyncExternalStore(controller.subscribe, controller.getState);
  const { scroller, content, reveal } = useReveal();
  // The count rises with each refusal, so a second one for the same field still differs from the
  // first.
  const [missing, setMissing] = useState<{ field?: SheetField; refusals: number }>({ refusals: 0 });
  const reservePayment = useReservePayment(
    orderSheetNo,
    controller,
    defaultOrderSheet.commonFactors.orderer,
    question,
    (field) => setMissing(({ refusals }) => ({ field, refusals: refusals + 1 })),
  );

  // Before its coupons are priced the sheet would show another sum.
  const [isOpening, setOpening] = useState(true);
  useEffect(() => {
    void controller.open(initApplyMaxDiscount).finally(() => setOpening(false));
    // Closing only silences alerts; requests under way run on. Opening lifts it again, so the
    // effect may run twice on the same controller.
    return controller.close;
  }, [controller, initApplyMaxDiscount]);

  const sections = definitions({
    ...sheet,
    orderSheetNo,
    changeCommonFactors: controller.changeCommonFactors,
    changePriceDetermineFactors: (part) => void controller.changePriceDetermineFactors(part),
    applyMaxDiscountCoupons: (isOn) => void controller.applyMaxDiscountCoupons(isOn),
    onTypePoint: controller.typePoint,
    onTakeTypedPoint: controller.takeTypedPoint,
    refreshPoint: () => void controller.refreshPoint(),
    reservePayment: () => void reservePayment(),
    switchSpinner: controller.switchSpinner,
  });

  return (
    <AboveKeyboard style={layout.flex}>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <MissingField value={{ ...missing, reveal }}>
          <View ref={content}>
            {Object.entries(sections).map(([type, section], index) => (
              <Fragment key={type}>
                {index > 0 && <Separator />}
                <SectionCard>{section}</SectionCard>
              </Fragment>
            ))}
          </View>
        </MissingField>
      </ScrollView>
      {isOpening ? <LoadingWindow /> : isBusy && <Cover />}
    </AboveKeyboard>
  );
}
