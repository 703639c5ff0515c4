import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { getCenterTitle } from '@/entities/cosmetic/matchingScore';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { requestEventCoupon } from '@/entities/product/matchingEvents';
import { t } from '@/store/texts';
import { bottomSpace, c, font, layout, unit2x } from '@/theme';
import { look, roomy } from '../../parts';
import type { ReportLogContext } from '../logs';
import { BuyButtons, DealPicture, Prices, Stickers } from './parts';
import { useDealActions } from './useDealActions';

interface FloatingProps {
  item: MatchingEventItem;
  score: number;
  /** Turns true when the score has been shown. */
  show: boolean;
  onSuccessIssueCoupon: () => void;
  logContext: ReportLogContext;
}

/** Fetches the coupon that a score has earned, and presents it in a sheet. */
export function MatchingEventFloating({
  item,
  score,
  show,
  onSuccessIssueCoupon,
  logContext,
}: FloatingProps) {
  const screen = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  const actions = useDealActions(item, logContext, () => sheet.current?.close());
  const tier = item.couponMeta.find((coupon) => coupon.score === score) ?? item.couponMeta.at(-1);

  const issue = useEffectEvent(async () => {
    if (item.status !== 'onGoing' || !tier) return;
    if (!(await requestEventCoupon(item.productId, tier.couponId, score))) return;
    onSuccessIssueCoupon();
    if (screen.isFocused()) sheet.current?.open();
  });
  useEffect(() => {
    if (show) void issue();
  }, [show]);
  if (!tier) return null;

  const title = t('matching/result/event/modal/success/download/coupon', getCenterTitle(score));
  return (
    <CustomModalize ref={sheet} aria-label={title}>
      <View style={[look.sides, styles.sheet]}>
        <View style={look.ends}>
          <Text role="heading" style={[look.title, layout.flex]}>
            {title}
          </Text>
          <Pressable role="link" hitSlop={roomy} onPress={actions.onPressMyCoupon}>
            <Text style={[font.baseR26, c.gray_400, styles.link]}>
              {t('matching/result/event/modal/go/coupon')}
            </Text>
          </Pressable>
        </View>
        <View style={[look.row, styles.product]}>
          <DealPicture item={item} size={88} onPress={actions.onPressImg} />
          <View style={styles.names}>
            <Text numberOfLines={2} style={look.text}>
              {item.name}
            </Text>
            <Stickers />
          </View>
        </View>
        <Prices item={item} rate={tier.discountValue} />
        <BuyButtons cartTitle={t('matchingDiscount/cart')} actions={actions} />
      </View>
    </CustomModalize>
  );
}

const styles = StyleSheet.create({
  sheet: { rowGap: unit2x(20), paddingTop: unit2x(35), paddingBottom: unit2x(15) + bottomSpace },
  link: { textDecorationLine: 'underline' },
  product: { columnGap: unit2x(14) },
  names: { flex: 1, rowGap: unit2x(8) },
});
