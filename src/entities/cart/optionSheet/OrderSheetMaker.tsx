/*
 * Shows the bottom sheet in which a product's options are picked, counted and then sent off as a
 * cart addition or an order. The picks and option levels live in `usePicks`; this component adds
 * the sheet around them and a `stage` ref that says whether the sheet counts as open. The parent
 * opens it through the ref, which resets the picks first. Both footer buttons go through `send`,
 * which checks the stage and marks the sheet busy, and the requests themselves are made by the
 * cart service. Leaving the screen and coming back is handled by the focus effect, without a
 * reset.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import { HeaderIcon } from '@/components/Header';
import { LoadingWindow } from '@/components/Loading';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { useBusy } from '@/store/hooks/useBusy';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { CouponStanding } from '../../coupon/coupon';
import { moneyWon } from '../../product/formats';
import { showCartToast } from '../added';
import { addCart, makeOrderSheet } from '../service';
import { OptionList } from './OptionList';
import { toBuyingItems, totalOf, type BuyProduct } from './picks';
import { ProductItem } from './ProductItem';
import { usePicks, type OptionSheetModel } from './usePicks';

/**
 * Only opening is offered to the parent. Closing stays in here, where `stage` is kept in step with
 * the sheet.
 */
export type OptionSheetHandle = Pick<SheetHandle, 'open'>;

/**
 * The model's fields are all optional, so this can be mounted with no product yet; it then has no
 * levels and no picks, and both footer buttons are disabled.
 */
interface OrderSheetMakerProps extends OptionSheetModel {
  ref?: Ref<OptionSheetHandle>;
  /** The picks are in the cart by now. */
  onClickCart?: (picks: readonly BuyProduct[]) => void;
  showToast?: boolean;
  /** Their order sheet opens. */
  onBuy?: () => void;
  /** How the person stands to the product's matching coupon, if it has one. */
  couponStanding?: CouponStanding;
}

/** The sheet in which people pick a product's options, for the cart or to buy at once. */
export function OrderSheetMaker({
  ref,
  onClickCart,
  showToast = true,
  onBuy,
  couponStanding,
  ...model
}: OrderSheetMakerProps) {
  const screen = useScreen();
  const sheet = useRef<SheetHandle>(null);
  const { picks, levels, begin, changeCount, remove } = usePicks(model);
  const [isBusy, whileBusy] = useBusy();

  // A sheet that is closing still takes presses, and a late answer must not lead anywhere.
  // One that another screen closed, as a notification does, opens again with its picks.
  const stage = useRef<'closed' | 'open' | 'left'>('closed');
  // Focus of the surrounding screen, not of the sheet.
  const isFocused = useIsFocused();
  // The cleanup runs when focus is lost and turns 'open' into 'left'; the next focus turns it back
  // and opens the sheet without calling `begin`, which would empty the picks. A sheet that was
  // closed on purpose is not 'left', so it stays closed.
  useEffect(() => {
    if (!isFocused) return undefined;
    if (stage.current === 'left') {
      stage.current = 'open';
      sheet.current?.open();
    }
    return () => {
      if (stage.current === 'open') stage.current = 'left';
    };
  }, [isFocused]);

  // The stage changes before the closing animation starts, so presses during the animation are
  // already dropped by `send`.
  const close = () => {
    stage.current = 'closed';
    sheet.current?.close();
  };
  // There is no dependency list, so the handle is remade on each render and `begin` works on the
  // latest model. A parent that sets a new model and opens the sheet in an effect thus starts with
  // the new product.
  useImperativeHandle(ref, () => ({
    open() {
      begin();
      stage.current = 'open';
      sheet.current?.open();
    },
  }));

  // The stage is read from the ref at the moment of the press, so it is current even if nothing
  // has rendered since it changed.
  function send(request: () => Promise<void>) {
    if (picks.length && stage.current === 'open') whileBusy(request);
  }

  // A refused addition leaves the sheet open with its picks. After a successful one `close` runs
  // even if the screen was left meanwhile: 'left' becomes 'closed', and the sheet doesn't come up
  // again with things that are already in the cart.
  async function putIntoCart() {
    if (!(await addCart(toBuyingItems(picks)))) return;
    close();
    onClickCart?.(picks);
    if (showToast) screen.whenBack(showCartToast);
  }

  // If the sheet was closed or its screen left while the request ran, the answer is dropped and
  // nobody is taken to an order sheet. A sheet that was 'left' still has its picks on return.
  async function buy() {
    const orderSheet = await makeOrderSheet(toBuyingItems(picks));
    if (!orderSheet || stage.current !== 'open') return;
    close();
    onBuy?.();
    // The price that the product showed has them taken off.
    navigation.push('OrderSheet', { orderSheetNo: orderSheet.orderSheetNo, applyMaxDiscount: true });
  }

  return (
    <CustomModalize
      ref={sheet}
      aria-label={t('optionSheet/title')}
      withHandle={false}
      modalTopOffset={unit2x(120)}
      onClosed={() => {
        // Covers closings that don't go through `close`, such as a swipe. 'left' must survive
        // here, since it is the mark that brings the sheet back.
        if (stage.current === 'open') stage.current = 'closed';
      }}
      HeaderComponent={
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {t('optionSheet/title')}
          </Text>
          <View style={styles.close}>
            <HeaderIcon source={images.ic_24_close} label={t('close')} onPress={close} />
          </View>
        </View>
      }
      FooterComponent={
        <View style={styles.footer}>
          <View style={styles.row}>
            <Text style={styles.totalLabel}>{t('productDetail/orderSheet/totalPrice')}</Text>
            <Text style={styles.hint}>
              {couponStanding !== 'gone' &&
                t(couponStanding === 'open' ? 'optionSheet/earnCoupon' : 'optionSheet/couponHint')}
            </Text>
            <Text style={styles.total}>{moneyWon(totalOf(picks))}</Text>
          </View>
          <View style={styles.row}>
            <BarButton
              look="outline"
              label={t('optionSheet/cart')}
              disabled={!picks.length}
              onPress={() => send(putIntoCart)}
            />
            <BarButton label={t('optionSheet/buy')} disabled={!picks.length} onPress={() => send(buy)} />
          </View>
          {isBusy && <LoadingWindow size="small" />}
        </View>
      }
    >
      <View style={[styles.body, isBusy && styles.locked]}>
        {levels.map((level, index) => (
          <OptionList key={index} {...level} />
        ))}
        {picks.map((pick) => (
          <ProductItem
            key={pick.option.id}
            product={pick}
            isDeletable={!model.isOptionNone}
            onClickDelete={() => remove(pick.option.id)}
            onClickIncrease={() => changeCount(pick.option.id, 1)}
            onClickDecrease={() => changeCount(pick.option.id, -1)}
          />
        ))}
      </View>
    </CustomModalize>
  );
}

/**
 * `locked` keeps options and counts from being touched while a request runs, so what is on display
 * stays what was sent.
 */
const styles = StyleSheet.create({
  header: { ...layout.center, height: unit2x(60) },
  title: { ...font.baseB32, color: color.gray_800 },
  close: { position: 'absolute', right: unit2x(14) },
  body: { paddingHorizontal: unit2x(16), rowGap: unit2x(8) },
  locked: { pointerEvents: 'none' },
  footer: { padding: unit2x(16), paddingBottom: unit2x(16) + getBottomSpaceForIPhoneX(), rowGap: unit2x(14) },
  row: { ...layout.flexRow, columnGap: unit2x(8) },
  totalLabel: { ...font.baseM28, color: color.gray_800 },
  hint: { ...font.baseR22, flex: 1, textAlign: 'right', color: color.primary_pink },
  total: { ...font.baseB36, color: color.gray_800 },
});
