import { StyleSheet, View } from 'react-native';
import { MEDIA_REVIEW_POINT, PHOTO_REVIEW_POINT, TEXT_REVIEW_POINT } from '@/api/shop/constants';
import { NumberFormatWithLabel } from '@/components/Form';
import { color, font, unit2x } from '@/theme';

/** For the row that a list of amounts comes to. */
export const emphasised = StyleSheet.create({
  labelStyle: { ...font.baseB30, color: color.gray_800 },
  numberValueStyle: { ...font.baseB36, color: color.primary_pink },
});

/** What reviews of a purchase earn. */
export const ReviewPointRows = ({ expectPoint }: { expectPoint: number }) => (
  <View style={styles.rows}>
    {expectPoint > 0 && (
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

const styles = StyleSheet.create({ rows: { rowGap: unit2x(16) } });
