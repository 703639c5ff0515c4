/*
 * Shows the coupons of one target in a sheet that slides up, with the sums and buttons below.
 * `useCouponChoice` loads the list and keeps the choice, while this component draws them and moves
 * the sheet. It is mounted closed, opens when the list arrives, and closes when the hook calls
 * back after applying, unselecting or a failed load. The parent hears of it through `onClosePopup`
 * once the sheet has closed.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NothingHere } from '@/components/Page';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import type { CouponKind } from '../model/constants';
import type { OrderSheetCoupon } from '../model/types';
import { CouponSlidePopupFooter } from './CouponSlidePopupFooter';
import { CustomCouponCard } from './CustomCouponCard';
import { useCouponChoice, type CouponChoiceProps } from './useCouponChoice';

interface CouponSlidePopupProps extends CouponChoiceProps {
  /** What the coupon is taken off. */
  targetPrice: number;
  onClosePopup: () => void;
}

/**
 * Keyed by the values of `CouponKind`, so a new kind needs a title here.
 */
const titles = { PRODUCT: 'payment/selectCoupon', CART: 'payment/cartCoupon' };

const CouponSlidePopupHeader = ({ couponType }: { couponType: CouponKind }) => (
  <Text role="heading" style={styles.title}>
    {t(titles[couponType])}
  </Text>
);

const EmptyCouponView = () => <NothingHere title={t('noCoupon')} />;

/** Opens by itself once its coupons have come. Each opening is a new one. */
export function CouponSlidePopup({ targetPrice, onClosePopup, ...choice }: CouponSlidePopupProps) {
  const { couponType } = choice;
  const sheet = useRef<SheetHandle>(null);
  // The callback reads the ref when it is called, not now: on the first render there is no sheet
  // in it yet.
  const { list, chosen, pendingIssueNo, toggle, apply, unselect } = useCouponChoice(choice, () =>
    sheet.current?.close(),
  );
  const onPressCoupon = useDebouncedPress((coupon: OrderSheetCoupon) => void toggle(coupon));
  const onApply = useDebouncedPress(apply);

  // An empty list counts as loaded too, so the sheet still opens and shows the empty view. The
  // effect depends on this flag rather than on the list; otherwise each tap that replaces the list
  // would call `open` again.
  const isLoaded = list !== undefined;
  useEffect(() => {
    if (isLoaded) sheet.current?.open();
  }, [isLoaded]);

  // While one coupon is being tried, every card and both footer buttons are disabled, so a second
  // try or an apply can't overtake it.
  const isPending = pendingIssueNo !== undefined;
  return (
    <CustomModalize
      ref={sheet}
      aria-label={t(titles[couponType])}
      withHandle={false}
      panGestureEnabled={false}
      modalTopOffset={unit2x(100)}
      onClosed={onClosePopup}
      additionalScrollViewProps={{ showsVerticalScrollIndicator: true }}
      HeaderComponent={<CouponSlidePopupHeader couponType={couponType} />}
      FooterComponent={
        <CouponSlidePopupFooter
          couponType={couponType}
          originPrice={targetPrice}
          discountAmount={chosen?.discountedPrice}
          showCalculationBoard={!!list?.length}
          buttonDisabled={isPending}
          onCancel={unselect}
          onApply={onApply}
        />
      }
    >
      <View role="radiogroup" style={styles.list}>
        {list?.length === 0 && <EmptyCouponView />}
        {list?.map((item) => (
          <CustomCouponCard
            key={item.couponIssueNo}
            item={item}
            onPressCoupon={onPressCoupon}
            buttonDisabled={isPending}
            showSpinner={item.couponIssueNo === pendingIssueNo}
          />
        ))}
      </View>
    </CustomModalize>
  );
}

const styles = StyleSheet.create({
  title: {
    ...font.baseB32,
    paddingTop: unit2x(32),
    paddingBottom: unit2x(22),
    textAlign: 'center',
    color: color.gray_800,
  },
  list: { paddingHorizontal: unit2x(16), paddingBottom: unit2x(16), rowGap: unit2x(16) },
});
