import type { Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { getCenterTitle } from '@/entities/cosmetic/matchingScore';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { t } from '@/store/texts';
import { bottomSpace, c, font, layout, unit2x } from '@/theme';
import { look, roomy } from '../../parts';
import { BuyButtons, DealPicture, Prices, Stickers } from './parts';
import type { DealActions } from './useDealActions';

interface CouponSheetProps {
  ref: Ref<SheetHandle>;
  item: MatchingEventItem;
  score: number;
  rate: number;
  actions: DealActions;
}

export function MatchingEventCouponSheet({ ref, item, score, rate, actions }: CouponSheetProps) {
  const title = t('matching/result/event/modal/success/download/coupon', getCenterTitle(score));
  return (
    <CustomModalize ref={ref} aria-label={title}>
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
        <Prices item={item} rate={rate} />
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
