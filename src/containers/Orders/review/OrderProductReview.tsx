/*
 * Lets people pick one of the products behind an ordered option and go on to write its review. The
 * route brings two parts: productInfo is only displayed above the list, while orderInfo goes to
 * the hook, which loads the list, holds the choice and supplies the press handlers. Until the list
 * has arrived a spinner takes the place of the content, and the ways on to the review stay
 * disabled until a product is chosen.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import { isStaging } from '@/config/environment';
import { toShopImage } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { c, color, font, getBottomSpaceForIPhoneX, layout, unit2x } from '@/theme';
import type { Purchase } from '../routes';
import { OrderProductItems } from './OrderProductItems';
import { useOrderProductReview } from './useOrderProductReview';

/** Reviews are about cosmetics, and a product may hold several: here people choose one. */
export default function OrderProductReview({ route }: ScreenProps<'OrderProductReview'>) {
  // The route type lets productInfo be left out. Spreading undefined into OrderProductInfo gives
  // it no props, so the page still draws, with picture and name undefined.
  const { productInfo, orderInfo } = route.params;
  const review = useOrderProductReview(orderInfo);
  // Can turn false again, because pressing the chosen product once more clears the choice.
  const isChosen = review.selectedProduct !== undefined;

  // Handed to Page while the list is loading too; nothing can be chosen then, so it is disabled.
  const confirm = (
    <Pressable role="button" disabled={!isChosen} hitSlop={unit2x(10)} onPress={review.handleClickGoToReview}>
      <Text style={[font.baseB30, isChosen ? c.primary_skyblue : c.gray_400]}>{t('confirm')}</Text>
    </Pressable>
  );

  // The list bounces at its ends from four products on: with three, 3 >= 4 is false and it stays
  // still.
  return (
    <Page title={t('writeProductReview/list')} buttons={[confirm]}>
      {review.dataLoading ? (
        <LoadingSpinner customStyle={layout.flex} />
      ) : (
        <ScrollView bounces={review.products.length >= 4} contentContainerStyle={styles.page}>
          <Text style={styles.notice}>{t('order/writeReview/notice')}</Text>
          <OrderProductInfo {...productInfo} onClickProductThumbnail={review.handleClickProductThumbnail} />
          <OrderProductItems {...review} onClickProduct={review.handleClickProduct} />
          <RichText text={t('order/writeReview/notice/desc')} style={styles.description} />
          {isStaging() && (
            <Pressable role="button" disabled={!isChosen} onPress={review.handleClickTestReview}>
              <Text style={styles.name}>[테스트용] 포인트 적립하지 않고 리뷰 쓰기</Text>
              <Text style={styles.name}>구매확정날짜: 2022-03-20</Text>
            </Pressable>
          )}
        </ScrollView>
      )}
    </Page>
  );
}

/**
 * The picture is a link labelled with the product's name, since the image itself has no words for
 * a screen reader.
 */
const OrderProductInfo = ({
  imageUrl,
  productName,
  onClickProductThumbnail,
}: Purchase['productInfo'] & { onClickProductThumbnail: () => void }) => (
  <>
    <Pressable role="link" aria-label={productName} onPress={onClickProductThumbnail}>
      <CachedImage source={toShopImage(imageUrl)} style={styles.picture} />
    </Pressable>
    <Text style={styles.name}>{productName}</Text>
  </>
);

/**
 * For the bottom edge paddingBottom wins over padding, which sets the other three.
 */
const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    padding: unit2x(16),
    paddingBottom: getBottomSpaceForIPhoneX(unit2x(16)),
    rowGap: unit2x(16),
  },
  notice: { ...font.baseB36, marginVertical: unit2x(12), textAlign: 'center', color: color.gray_800 },
  picture: { ...layout.thumbBorder, width: unit2x(72), height: unit2x(72), borderRadius: unit2x(5) },
  name: { ...font.baseM28, textAlign: 'center', color: color.gray_700 },
  description: { ...font.baseR24, alignSelf: 'stretch', lineHeight: unit2x(18), color: color.gray_400 },
});
