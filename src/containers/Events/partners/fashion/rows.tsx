/*
 * Draws the rows of the fashion event that do more than show one picture: a frame animation, a
 * paged product list, the button for leaving an ID and the coupon buttons. The last two decide
 * from the shared coupon whether a press opens the sheet, copies the code or only explains what is
 * still to be done. Leaving an ID also depends on the user's matching history, which is read ahead
 * and asked for again if a press comes too early. Explanations go through one popup helper, so
 * these rows need a popup provider above them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphqlApi, needed } from '@/api/graphql';
import { Carousel, PageDots } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { usePopup } from '@/components/Popup';
import { useRedDot } from '@/components/RedDot';
import { copyText } from '@/shared/copyText';
import { openOutside } from '@/shared/openOutside';
import { showShortToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useEvery } from '@/store/hooks/useEvery';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { chunk } from '@/store/utils/lists';
import { bg, unit2x } from '@/theme';
import type { Coupon } from '../PartnerPage';
import { box, ImageButton, named } from '../parts';
import {
  convertData,
  getData,
  type CouponZoneRow,
  type EventProduct,
  type ProductListRow,
  type UserIdRow,
} from './settings';

const IMAGE_WIDTH = unit2x(360);
const FRAME_TIME = 500;

/**
 * A hook that hands back a plain function: usePopup must run during render, while the notice is
 * shown later from a press handler.
 */
function useNotice() {
  const popup = usePopup();
  return (title: string) => popup.show({ title, onConfirm: popup.hide });
}

/** Cuts from one frame to the next. They all lie in one strip, so that none has to load when its turn comes. */
export function DynamicImage({ names }: { names: string[] }) {
  // Index of the frame in view. With three names it runs 0, 1, 2, 0, and at step 2 the strip is
  // shifted left by two image widths, so the clipping window shows the third.
  const [step, setStep] = useState(0);
  useEvery(FRAME_TIME, () => setStep((old) => (old + 1) % names.length));
  return (
    <View style={styles.window}>
      <View
        style={[
          styles.row,
          { width: IMAGE_WIDTH * names.length, transform: [{ translateX: -IMAGE_WIDTH * step }] },
        ]}
      >
        {names.map((name, index) => (
          <CachedImage key={index} source={named(name)} style={box(360, 350)} />
        ))}
      </View>
    </View>
  );
}

/**
 * Left unscaled, and used both in the carousel's height and in the gap between lines. The two have
 * to agree, or the lines no longer fit the height.
 */
const ROW_GAP = 20;

export function EventProductList({ products }: { products: ProductListRow }) {
  const { numColumns, backgroundColor } = products;
  const [page, setPage] = useState(0);
  // Three levels deep: pages, lines, products. Eight products in three columns give a page with
  // lines of 3 and 3, a page with one line of 2, and an empty page.
  const pages = convertData(getData(products)).map((shown) => chunk(shown, numColumns));
  // Pages are filled in order, so the first has at least as many lines as any other and its height
  // fits them all. Two lines make unit2x(40) for the top padding plus twice a product's height
  // with its gap.
  const lines = pages[0]?.length ?? 0;
  const goCosmeticMatching = useDebouncedPress(({ goodsNo, shopId, type }: EventProduct) =>
    navigation.push('GoingCosmeticMatching', { goodsNo, shopId, type }),
  );
  return (
    <View style={{ backgroundColor }}>
      <CachedImage source={named(products.headerImage)} style={box(360, 195)} />
      <Carousel
        data={pages}
        width={IMAGE_WIDTH}
        height={unit2x(40) + lines * (unit2x(240) + ROW_GAP)}
        loop={false}
        onIndexChange={setPage}
        renderItem={({ item }) => (
          <View style={styles.page}>
            {item.map((line, index) => (
              <View key={index} style={styles.row}>
                {line.map((product) => (
                  <ImageButton
                    key={product.imageUri}
                    source={named(product.imageUri)}
                    label={t('cosmeticMatching')}
                    style={styles.product}
                    onPress={() => goCosmeticMatching(product)}
                  />
                ))}
              </View>
            ))}
          </View>
        )}
      />
      <PageDots
        count={pages.length}
        index={page}
        style={styles.dots}
        dotStyle={styles.dot}
        restingStyle={styles.restingDot}
      />
    </View>
  );
}

/**
 * Asks only whether there is a match at all, not how many.
 */
const checkCosmeticMatching = async () =>
  (await needed(graphqlApi.listGoodsMatchHistory(0, 0, 1))).length > 0;

/** Only who has matched a cosmetic may leave their ID. */
export function CollaboratorUserId({ item, coupon }: { item: UserIdRow; coupon: Coupon }) {
  const screen = useScreen();
  const tell = useNotice();
  const hasHistory = useFreshRead(checkCosmeticMatching).data;
  const [hasMatchedHere] = useRedDot('cosmeticMatching', false);
  // A code already received means the ID has been left, so the user gets a notice instead of the
  // form.
  const handleModalForRecordId = (text: string) =>
    coupon.alreadyReceivedCoupon ? tell(text) : coupon.openSheet();
  const press = useDebouncedPress(async () => {
    // With no coupons left the history no longer matters. The sheet opens at once and shows its
    // sold-out text; someone who already holds a code goes on to the notice below.
    if (coupon.isSoldOut && !coupon.alreadyReceivedCoupon) {
      coupon.openSheet();
      return;
    }
    // A quick press comes before the history.
    const hasMatched =
      hasMatchedHere || (hasHistory ?? (await checkCosmeticMatching().catch(() => undefined)));
    // The history request may have taken a while, so the screen is asked before anything is shown.
    // Unless it answers yes, the press ends silently.
    if (!(await screen.isBack())) return;
    if (hasMatched) handleModalForRecordId(item.completeText);
    else if (hasMatched === false) tell(item.conditionPopupText);
    else showShortToast(t('error/share'));
  });
  return (
    <View>
      <CachedImage source={named(item.backgroundImage)} style={box(360, 197)} />
      <View style={[styles.over, styles.idButton]}>
        <ImageButton
          source={named(item.buttonImage)}
          label={t('event/partner/sheet')}
          style={box(237, 40)}
          onPress={press}
        />
      </View>
    </View>
  );
}

/**
 * Types without an entry, such as 'shopping', fall back to the general label for opening
 * something.
 */
const buttonLabels: Partial<Record<string, string>> = {
  copyCoupon: 'event/partner/copy',
  usingCoupon: 'event/partner/use',
};

export function CollaboratorCoupon({
  couponZoneItem: item,
  coupon: { alreadyReceivedCoupon: code, isSoldOut, openSheet },
}: {
  couponZoneItem: CouponZoneRow;
  coupon: Coupon;
}) {
  const tell = useNotice();
  // The type comes from the settings as a free string. Two types open the url, 'copyCoupon' deals
  // with the code, and any other does nothing.
  const press = useDebouncedPress((type: string, url?: string) => {
    if (type === 'usingCoupon' || type === 'shopping') void openOutside(url);
    if (type !== 'copyCoupon') return;
    // The code is tested before the stock, so those who have one can still copy it after the
    // coupons have run out.
    if (code) void copyText(code, item.completeCopyText);
    else if (isSoldOut) openSheet();
    else tell(item.conditionPopupText);
  });
  return (
    <View>
      <CachedImage source={named(item.backgroundImage)} style={box(360, 528)} />
      <CachedImage source={named(item.couponImage)} style={[styles.over, styles.coupon]} />
      <View style={[styles.over, styles.couponButtons]}>
        {item.buttonImages.map(({ type, imageUri, url }, index) => (
          <ImageButton
            key={index}
            source={named(imageUri)}
            label={t(buttonLabels[type] ?? 'event/open')}
            style={box(237, 40)}
            onPress={() => press(type, url)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: IMAGE_WIDTH, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  page: { gap: ROW_GAP, paddingTop: unit2x(40), paddingHorizontal: unit2x(15) },
  product: { ...box(100, 240), marginHorizontal: unit2x(5) },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: unit2x(3), paddingBottom: unit2x(30) },
  dot: { ...box(6, 6), ...bg.gray_10, borderRadius: unit2x(3) },
  restingDot: { backgroundColor: '#666', opacity: 0.4 },
  over: { position: 'absolute', alignSelf: 'center' },
  idButton: { bottom: unit2x(40) },
  coupon: { ...box(238, 138), top: unit2x(140) },
  couponButtons: { bottom: unit2x(40), gap: unit2x(10) },
});
