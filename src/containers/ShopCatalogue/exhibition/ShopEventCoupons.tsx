/*
 * Draws an exhibition's coupons as two absolutely placed columns, one for the coupon that stands
 * apart and one for the rest, with their download buttons. Places come from the layout entry in
 * design points and are scaled on the way; presses go to useCouponDownloads, whose isRunning adds
 * a loading window. Absolute children give their parent no height, so the block is as high as its
 * picture or, while that is not known to load, reaches below the lowest measured column.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View, type LayoutChangeEvent, type ViewStyle } from 'react-native';
import { getImageSize } from '@/api/media/images';
import { LoadingWindow } from '@/components/Loading';
import { DynamicHeightImage } from '@/components/Pictures';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { DEFAULT_COUPON_LAYOUT } from './couponLayout';
import { firstCouponNoOf, type ShopEventCoupon, type ShopEventDetail } from './model';
import { useCouponDownloads } from './useCouponDownloads';

/**
 * In the default layout the button's upper edge is 50 + 40 = 90 points from the bottom. These 80
 * and the separator of 10 under the last coupon add up to that, so the button does not cover the
 * coupon.
 */
const BUTTON_ROOM = unit2x(80);

/**
 * A length that the entry lacks counts as 0.
 */
const scaled = (length = 0) => unit2x(length);
const at = (top?: number, left?: number) =>
  ({ position: 'absolute', top: scaled(top), left: scaled(left) }) as const;

const Button = ({ label, style, onPress }: { label?: string; style: ViewStyle; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={[styles.button, style]}>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/** An exhibition's coupons and their buttons, laid over a picture that gives the block its height. */
export function ShopEventCoupons({ event }: { event: ShopEventDetail }) {
  const { eventCoupons, firstCoupons, eventCouponLayout: layout } = event;
  // An entry may name places alone. Coupons without a width, or a button without words, would be lost.
  const couponWidth = layout?.couponWidth ?? DEFAULT_COUPON_LAYOUT.couponWidth;
  const bottomButtonText = layout?.bottomButtonText ?? DEFAULT_COUPON_LAYOUT.bottomButtonText;
  const bottomButtonColor = layout?.bottomButtonColor ?? DEFAULT_COUPON_LAYOUT.bottomButtonColor;
  const { isRunning, downloadOne, downloadFirst, downloadAll } = useCouponDownloads(event);
  // The ground gives the block its height. Without it the coupons and their button do.
  const [reach, setReach] = useState(0);
  // Both columns report here, and the lower edge wins in either order: ends at 120 and 300 leave
  // 300. The value does not shrink again.
  const follow = ({ nativeEvent: { layout: box } }: LayoutChangeEvent) =>
    setReach((old) => Math.max(old, box.y + box.height));
  // The size itself is dropped; that it could be read is what makes hasGround true. Without a
  // picture the key is false instead of an address.
  const { latest: hasGround } = useLoad(
    () => getImageSize(event.eventCouponBackgroundImage ?? '').then(() => true),
    event.eventCouponBackgroundImage ?? false,
  );
  // Stands below the hooks, which have to run on every render. Both lists are asked, since
  // eventCoupons is empty when the sole coupon is the one that stands apart.
  if (!eventCoupons?.length && firstCoupons.length === 0) return null;

  // The label gets the coupon's place counted from 1. The first column ignores it, as it holds one
  // coupon at most.
  const column = (
    coupons: ShopEventCoupon[],
    label: (place: number) => string,
    download: (couponNo: number) => void,
  ) =>
    coupons.map(({ couponNo, couponImageUrl }, index) => (
      <Pressable
        key={couponNo}
        role="button"
        aria-label={label(index + 1)}
        onPress={() => download(couponNo)}
        style={{ width: scaled(couponWidth), marginBottom: scaled(layout.couponSeparator) }}
      >
        <DynamicHeightImage uri={couponImageUrl} />
      </Pressable>
    ));

  // The picture comes first so that the siblings after it lie on top of it.
  return (
    <View style={[styles.block, !hasGround && { minHeight: reach + BUTTON_ROOM }]}>
      <DynamicHeightImage
        uri={event.eventCouponBackgroundImage}
        showLoadingSpinner={Boolean(event.eventCouponBackgroundImage)}
      />
      <View style={at(layout.firstCouponStartTopPosition, layout.firstCouponLeftPosition)} onLayout={follow}>
        {column(firstCoupons, () => t('shopEvent/firstCoupon'), downloadFirst)}
      </View>
      {firstCoupons.length > 0 && Boolean(layout.firstCouponButtonText) && (
        <Button
          label={layout.firstCouponButtonText}
          style={at(layout.firstCouponButtonTopPosition, layout.firstCouponButtonLeftPosition)}
          onPress={() => downloadFirst(firstCouponNoOf(layout) ?? 0)}
        />
      )}
      <View style={at(layout.couponTopPosition, layout.couponLeftPosition)} onLayout={follow}>
        {column(eventCoupons ?? [], (place) => t('shopEvent/coupon', place), downloadOne)}
      </View>
      <Button
        label={bottomButtonText}
        style={{
          bottom: scaled(layout.buttonBottomPosition),
          left: scaled(layout.buttonLeftPosition),
          backgroundColor: bottomButtonColor,
        }}
        onPress={() => downloadAll()}
      />
      {isRunning && <LoadingWindow />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Until the ground has come, nothing lies over the rows below.
  block: { overflow: 'hidden' },
  button: {
    position: 'absolute',
    width: unit2x(237),
    height: unit2x(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(5),
    backgroundColor: color.gray_800,
  },
  label: { ...font.baseB28, color: color.white },
});
