/*
 * Counts the person's coupons for each invitation event and shows a card where there is at least
 * one. The loader gets the coupons, then the events, and stores the coupons as 'prevCoupons'
 * before it builds the list. The page tells three results apart: no data is waiting or failure, an
 * empty list shows the mascot, and a filled one shows the cards.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { Page, Waiting } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { useRedDot } from '@/components/RedDot';
import { TextWithNumberFont } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import type { MetaEvent } from '@/entities/mission/types';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { EmptyMascot } from '../lists/parts';
import { deliveryLine, getCouponImgUri, getCouponLength, shownCount } from './gifts';

/** The event page that explains the gifts. */
const QUESTIONS = { idx: 247, stsCd: 'A' };

/**
 * Gives one entry for each event of the category 'invite', also with a count of 0. Coupons with
 * the metaIds 4, 4 and 9 and invite events 4 and 5 give the counts 2 and 0, and the coupon of 9
 * appears nowhere.
 */
function useGifts() {
  // Only the setter is taken, since this screen replaces the stored coupons and doesn't read the
  // earlier ones.
  const [, savePrevCoupons] = useRedDot<unknown[]>('prevCoupons', []);
  return useLoad(async function initMyCoupons() {
    const coupons = await needed(graphqlApi.getCoupons());
    const events = await needed(graphqlApi.getMetaEvents());
    // Stored after both requests have succeeded, so a failed load leaves the earlier value alone.
    // It stands before the early return so that an empty list is stored too.
    savePrevCoupons(coupons);
    if (coupons.length === 0) return [];
    logEvent('Invite_get_coupon');
    return events
      .filter(({ category }) => category === 'invite')
      .map((couponMeta) => ({
        couponMeta,
        count: coupons.filter(({ metaId }) => metaId === couponMeta.id).length,
      }));
  });
}

interface CouponItemProps {
  couponMeta: MetaEvent;
  count: number;
  newCoupons?: number[];
}

/**
 * A count of 0 renders nothing. The text and the stamp both stop at three, so five coupons look
 * like three. `newCoupons` is matched against the ids of events, not of single coupons.
 */
const CouponItem = ({ couponMeta, count, newCoupons }: CouponItemProps) =>
  count > 0 && (
    <View style={styles.card}>
      <View style={layout.flex}>
        <Text style={styles.gift}>{couponMeta.text}</Text>
        <View style={styles.countRow}>
          <Text style={styles.count}>{getCouponLength(count)}</Text>
          {newCoupons?.includes(couponMeta.id) && <Image source={images.ic_etc_new} style={styles.mark} />}
        </View>
        <TextWithNumberFont style={styles.delivery}>
          {deliveryLine(couponMeta.deliveryStart)}
        </TextWithNumberFont>
      </View>
      <CachedImage source={{ uri: getCouponImgUri(shownCount(count)) }} style={styles.stamp} />
    </View>
  );

/** The gifts that invitations have earned. */
export default function InviteCoupon({ route }: ScreenProps<'InviteCoupon'>) {
  const navigation = useNavigation();
  const { data: gifts, hasFailed, retry } = useGifts();
  const goToQuestion = () => navigation.navigate('EventDetail', QUESTIONS);
  // The double negation matters: a bare length of 0 would itself be rendered, and React Native
  // throws on a number outside a Text.
  return (
    <Page title={t('myCoupon/headerTitle')}>
      {!gifts && <Waiting error={hasFailed} onRetry={retry} />}
      {gifts?.length === 0 && <EmptyMascot emptyText={t('emptyScreen/noCoupon')} />}
      {!!gifts?.length && (
        <ScrollView contentContainerStyle={styles.cards}>
          {gifts.map((gift) => (
            <CouponItem key={gift.couponMeta.id} {...gift} newCoupons={route.params?.newCoupons} />
          ))}
          <Pressable role="link" onPress={goToQuestion}>
            <Text style={styles.question}>{t('myCoupon/questionLink')}</Text>
          </Pressable>
        </ScrollView>
      )}
    </Page>
  );
}

/**
 * In `cards` the top and bottom values win over `padding`, which leaves the 12 for the sides.
 */
const styles = StyleSheet.create({
  cards: {
    gap: unit2x(12),
    padding: unit2x(12),
    paddingTop: unit2x(20),
    paddingBottom: unit2x(30) + bottomSpace,
  },
  card: {
    ...layout.flexRow,
    padding: unit2x(18),
    borderRadius: unit2x(10),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  gift: { ...font.baseB32, color: color.gray_800 },
  countRow: { ...layout.flexRow, gap: unit2x(4), marginTop: unit2x(4), marginBottom: unit2x(13) },
  count: { ...font.baseR28, color: color.gray_800 },
  mark: { width: unit2x(14), height: unit2x(14) },
  delivery: { ...font.baseR24, color: color.gray_400 },
  stamp: { width: unit2x(68), height: unit2x(68) },
  question: { ...font.baseR26, marginTop: unit2x(3), textAlign: 'center', color: color.primary_skyblue },
});
