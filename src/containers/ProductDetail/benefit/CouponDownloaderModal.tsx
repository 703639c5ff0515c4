/*
 * Lists the coupons of a product and of the cart in one sheet and downloads them singly or all at
 * once. Both ways go through `download`, which has one busy flag, asks the parent to refresh and,
 * on success, arranges the toast and logs the coupons. No list is kept here: whether a coupon is
 * held is read from `downloadable` in the props, so a row changes only when the parent passes new
 * lists. The parent opens the sheet through `ref`, and the first opening may start a download too.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Gradient } from '@/components/Drawing/Gradient';
import { LoadingWindow } from '@/components/Loading';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import type { CouponInfo } from '@/entities/coupon/coupon';
import { CouponItem } from '@/entities/coupon/CouponItem';
import { logDownloadCoupon } from '@/entities/coupon/downloaded';
import { downloadAllProductCoupons, downloadCoupon } from '@/entities/coupon/service';
import { showShortToast } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bottomSpace, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface CouponDownloaderProps {
  ref: Ref<SheetHandle>;
  productId: number;
  productCoupons: CouponInfo[];
  cartCoupons: CouponInfo[];
  /**
   * Called after a failed answer as well as a successful one; its result is not awaited.
   */
  onRefresh?: () => unknown;
  /** Downloaded when the sheet first opens. */
  preDownloadCouponId?: number;
}

const showCompleteDownloadToast = () => showShortToast('couponDownloader/completeDownload');

/**
 * Puts a heading before each kind that has coupons, so an empty kind leaves no bare heading: two
 * product coupons and no cart coupons give three entries. The list tells headings from coupons by
 * the presence of `title`, so a coupon must not carry a field of that name.
 */
const getModalCouponList = (productCoupons: CouponInfo[], cartCoupons: CouponInfo[]) => [
  ...(productCoupons.length > 0 ? [{ title: 'expect/productCoupon' }, ...productCoupons] : []),
  ...(cartCoupons.length > 0 ? [{ title: 'cartCoupon' }, ...cartCoupons] : []),
];

const DownloadButton = () => (
  <View style={styles.download}>
    <Image
      role="img"
      source={images.icon_24_px_download_white}
      aria-label={t('couponDownloader/download')}
      style={styles.downloadIcon}
    />
  </View>
);

const UndownloadableButton = () => (
  <View style={styles.held}>
    <Image source={images.img_check_pink_28} style={styles.downloadIcon} />
    <Text style={styles.heldText}>{t('couponDownloader/alreadyDownloaded')}</Text>
  </View>
);

export function CouponDownloaderModal({
  ref,
  productId,
  productCoupons,
  cartCoupons,
  onRefresh,
  preDownloadCouponId,
}: CouponDownloaderProps) {
  const screen = useScreen();
  const sheet = useRef<SheetHandle>(null);
  // A ref, since changing it needs no new render. It outlives closing the sheet, so opening again
  // does not repeat the first download.
  const wasOpened = useRef(false);
  // Product coupons come first, so the lookup for the log finds them first should a number be in
  // both lists.
  const coupons = [...productCoupons, ...cartCoupons];

  /** `request` gives the numbers of the coupons that were issued, or nothing when it failed. */
  const [isLoading, download] = useBusyCallback(async (request: () => Promise<number[] | undefined>) => {
    const issued = await request();
    // Without an answer they may have come all the same.
    onRefresh?.();
    // A failure ends here, after the refresh but before the toast and the log. An empty list is
    // still an answer and goes on.
    if (!issued) return;
    screen.whenBack(showCompleteDownloadToast);
    // An issued number that is in neither list adds nothing: with 7 and 9 issued and only 7
    // listed, one coupon is logged.
    logDownloadCoupon(issued.flatMap((id) => coupons.find(({ couponId }) => couponId === id) ?? []));
  });
  // Wraps the single number in a list on success, so that both kinds of download give the same
  // shape.
  const downloadOneCoupon = (couponId: number) =>
    void download(async () => ((await downloadCoupon(couponId)).success ? [couponId] : undefined));
  const downloadAll = () =>
    download(async () => {
      // The numbers come from the answer, not from the lists on screen, so only coupons reported
      // as issued are logged.
      const result = await downloadAllProductCoupons(productId);
      return result.success ? result.response : undefined;
    });

  // The parent gets this handle rather than the sheet's own, so that opening can also start the
  // first download. Without a list of dependencies it is made anew at each render, which keeps
  // `open` on the current coupons and `preDownloadCouponId`.
  useImperativeHandle(ref, () => ({
    close: () => sheet.current?.close(),
    open() {
      sheet.current?.open();
      if (!wasOpened.current && preDownloadCouponId !== undefined) downloadOneCoupon(preDownloadCouponId);
      wasOpened.current = true;
    },
  }));

  // Also true when there are no coupons, as `some` then finds none. It both fades and disables the
  // footer button, whereas loading only disables it.
  const isAllHeld = !coupons.some(({ downloadable }) => downloadable);
  return (
    <CustomModalize
      ref={sheet}
      aria-label={t('coupon')}
      additionalScrollViewProps={{ showsVerticalScrollIndicator: true }}
      HeaderComponent={
        <Text role="heading" style={styles.title}>
          {t('coupon')}
        </Text>
      }
      FooterComponent={
        <Pressable
          role="button"
          disabled={isAllHeld || isLoading}
          onPress={downloadAll}
          style={[styles.footer, isAllHeld && styles.faded]}
        >
          <Gradient colors={[color.primary_pink, '#ff4d5e']} direction="right" style={styles.all}>
            <Text style={styles.allText}>{t('allDownload')}</Text>
          </Gradient>
        </Pressable>
      }
    >
      <View style={styles.list}>
        {getModalCouponList(productCoupons, cartCoupons).map((entry) =>
          'title' in entry ? (
            <Text key={entry.title} style={styles.section}>
              {t(entry.title)}
            </Text>
          ) : (
            <Pressable key={entry.couponId} role="button" onPress={() => downloadOneCoupon(entry.couponId)}>
              <CouponItem
                coupon={entry}
                rightComponent={entry.downloadable ? <DownloadButton /> : <UndownloadableButton />}
              />
            </Pressable>
          ),
        )}
        {isLoading && <LoadingWindow />}
      </View>
    </CustomModalize>
  );
}

const styles = StyleSheet.create({
  title: {
    ...font.baseB34,
    paddingTop: unit2x(28),
    paddingBottom: unit2x(8),
    textAlign: 'center',
    color: color.defaultFontColor,
  },
  list: { paddingHorizontal: unit2x(15), paddingBottom: unit2x(8), rowGap: unit2x(10) },
  section: { ...font.baseB26, marginTop: unit2x(8), color: color.gray_400 },
  download: {
    width: unit2x(40),
    height: unit2x(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(20),
    backgroundColor: color.primary_pink,
  },
  downloadIcon: { width: unit2x(24), height: unit2x(24) },
  held: { alignItems: 'center', rowGap: unit2x(4) },
  heldText: { ...font.baseB20, color: color.primary_pink },
  footer: { paddingHorizontal: unit2x(15), paddingTop: unit2x(10), paddingBottom: unit2x(12) + bottomSpace },
  faded: { opacity: 0.25 },
  all: { height: unit2x(48), alignItems: 'center', justifyContent: 'center', borderRadius: unit2x(6) },
  allText: { ...font.baseB32, color: color.white },
});
