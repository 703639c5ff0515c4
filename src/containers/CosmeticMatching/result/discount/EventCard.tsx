/*
 * Shows the event's product as a card with its price, a link about the coupon, and either the buy
 * buttons or a bar that says it is sold out. The event context of the product is read and turned
 * into a standing, a rate and a notice text; the standing decides whether the card appears and
 * under which title. One set of deal actions serves the picture, the coupon link, the buy buttons
 * and the order sheet.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { OrderSheetMaker } from '@/entities/cart/optionSheet/OrderSheetMaker';
import {
  getMatchingDiscountContextData,
  type MatchingEventItem,
  type MatchingEventStatus,
} from '@/entities/product/matchingDiscount';
import { getProductDetailMatchingEventContext } from '@/entities/product/matchingEvents';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, look, roomy } from '../../parts';
import type { ReportLogContext } from '../logs';
import { BuyButtons, DealPicture, Prices, Stickers } from './parts';
import { useDealActions } from './useDealActions';

/**
 * An ongoing event gives an empty text and so no link. For an issued coupon a notice text X goes
 * in as '[X] ' with its trailing space, while an empty one stays empty, so no bare brackets
 * appear.
 */
const linkText = (status: MatchingEventStatus, notiText: string) =>
  ({
    onGoing: '',
    issued: t('matching/result/event/success/download/coupon', notiText && `[${notiText}] `),
    soldOut: t('matchingDiscount/coupon/noMoreCoupon'),
    unqualified: t('matching/skinmatching/noHistory'),
  })[status];

/** The product at the price that the person's coupon leaves, at its own once that is used; nothing before they get one. */
export function CosmeticMatchingEventCard({
  item,
  logContext,
}: {
  item: MatchingEventItem;
  logContext: ReportLogContext;
}) {
  const { status, productId } = item;
  const actions = useDealActions(item, logContext);
  const { data: context } = useFreshRead(
    () => getProductDetailMatchingEventContext(productId),
    status === 'issued',
  );
  const { standing, rate, notiText } = getMatchingDiscountContextData(context);
  // Must stay below the hooks above, since React needs the same hooks to run in every render,
  // including those that draw nothing.
  if (!standing || standing === 'open') return null;

  // Chooses between the coupon title and the plain product title, and whether a link is considered
  // at all.
  const isHeld = standing === 'held';
  // False or an empty text both mean no link. The conditional below turns either into null, so an
  // empty string never lands directly in a View, where React Native expects text to be inside a
  // Text.
  const link = isHeld && linkText(status, notiText);
  // The order sheet is mounted beside the board whatever the status is; only the buy buttons give
  // way to the sold-out bar.
  return (
    <View style={[look.sides, styles.band]}>
      <Text role="heading" style={look.headline}>
        {t(isHeld ? 'matchingResult/event/title' : 'matchingResult/product/title')}
      </Text>
      <View style={styles.board}>
        <DealPicture item={item} size={86} onPress={actions.onPressImg} />
        <Stickers />
        <Text numberOfLines={2} style={[look.text, look.centred]}>
          {item.name}
        </Text>
        {link ? (
          <Pressable role="link" hitSlop={roomy} onPress={actions.onPressMyCoupon} style={look.row}>
            <Text style={[font.baseM26, c.primary_pink]}>{link}</Text>
            <Icon source={images.forwaed} size={14} />
          </Pressable>
        ) : null}
        <Icon source={images.vector1} size={290} height={2} />
        <Prices item={item} rate={rate} />
        {status === 'soldOut' ? (
          <View style={[layout.center, styles.soldOut]}>
            <Text style={[font.baseB30, c.gray_400]}>SOLD OUT</Text>
          </View>
        ) : (
          <BuyButtons cartTitle={t('cart')} actions={actions} />
        )}
      </View>
      <OrderSheetMaker {...actions.optionSheet} />
    </View>
  );
}

/**
 * The board centres its children, so the sold-out bar needs its own stretch to fill the width;
 * otherwise it would shrink to its text.
 */
const styles = StyleSheet.create({
  band: { rowGap: unit2x(20), paddingVertical: unit2x(30), backgroundColor: color.gray_50 },
  board: {
    alignItems: 'center',
    rowGap: unit2x(12),
    padding: unit2x(20),
    borderRadius: unit2x(20),
    backgroundColor: color.white,
  },
  soldOut: {
    alignSelf: 'stretch',
    height: unit2x(44),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_100,
  },
});
