/*
 * Lists point amounts in rows: first the amount expected for this purchase, then the fixed amounts
 * for a text review and for one with a photo or other media. The fixed rows are always there,
 * while the first depends on `expectPoint` and `onRetry` together.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { MEDIA_REVIEW_POINT, PHOTO_REVIEW_POINT, TEXT_REVIEW_POINT } from '@/api/shop/constants';
import { NumberFormatWithLabel } from '@/components/Form';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

/** For the row that a list of amounts comes to. */
export const emphasised = StyleSheet.create({
  labelStyle: { ...font.baseB30, color: color.gray_800 },
  numberValueStyle: { ...font.baseB36, color: color.primary_pink },
});

/**
 * The two props make four cases. No amount and no `onRetry` leaves a blank, no amount with
 * `onRetry` offers another try, an amount above 0 is shown, and 0 gives no row at all. Once an
 * amount is known, `onRetry` is ignored.
 */
interface ReviewPointRowsProps {
  /** Nothing while it isn't known. */
  expectPoint?: number;
  /** Given when it could not be read. */
  onRetry?: () => void;
}

/** What reviews of a purchase earn. */
export const ReviewPointRows = ({ expectPoint, onRetry }: ReviewPointRowsProps) => (
  <View style={styles.rows}>
    {/* The button to pay stands below. */}
    {expectPoint === undefined && !onRetry && <View style={styles.coming} />}
    {expectPoint === undefined && onRetry && (
      <Pressable role="button" onPress={onRetry} style={styles.unknown}>
        <Text style={emphasised.labelStyle}>{t('orderDetail/payment/expectQivPoint')}</Text>
        <Text style={styles.retry}>{t('error/retry')}</Text>
      </Pressable>
    )}
    {expectPoint !== undefined && expectPoint > 0 && (
      <NumberFormatWithLabel
        label="orderDetail/payment/expectQivPoint"
        numberFormatText="expectPoint/maxValue"
        numberValue={expectPoint}
        {...emphasised}
      />
    )}
    <NumberFormatWithLabel
      label="payment/textReview"
      numberFormatText="commerce/point"
      numberValue={TEXT_REVIEW_POINT}
    />
    <NumberFormatWithLabel
      label="CosmeticsDetail/reviewSort/media"
      numberFormatText="commerce/point"
      numberValue={[PHOTO_REVIEW_POINT, MEDIA_REVIEW_POINT]}
    />
  </View>
);

/**
 * `coming` keeps a row's place free while the amount is awaited, so that what stands below hardly
 * moves when it arrives.
 */
const styles = StyleSheet.create({
  rows: { rowGap: unit2x(16) },
  coming: { height: unit2x(20) },
  unknown: { ...layout.flexRow, justifyContent: 'space-between' },
  retry: { ...font.baseM28, color: color.primary_pink },
});
