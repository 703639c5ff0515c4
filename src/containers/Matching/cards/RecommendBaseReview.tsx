/*
 * Shows one recommended cosmetic with a heart, and below it a row of reviews that scrolls
 * sideways. Product and reviews come from the same answer, requested with the user's own skin type
 * or personal colour as the option. The list reports which reviews are at least half visible;
 * their indexes are kept in state and passed to each RecommendReview together with the card's own
 * visibility, so that videos know when they are seen.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type FlatList, type ViewToken } from 'react-native';
import type { WidgetArticle, WidgetProduct } from '@/api/endpoints/widget';
import { logEvent } from '@/api/logging/analytics';
import { WebCacheImage } from '@/components/Pictures';
import { HeartButton } from '@/entities/cosmetic/HeartButton';
import { pressHeart } from '@/entities/cosmetic/hearts';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { goodsIds } from '@/entities/cosmetic/wishing';
import { usePersonalColor } from '@/entities/personalColor/usePersonalColor';
import { useSkinType } from '@/entities/skinType/useSkinType';
import { moveToLink } from '@/shared/links';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { color, layout, unit2x } from '@/theme';
import { cardRequest, topicOf, twoDigits, useWidget, type CardProps, type Topic } from '../widget';
import { ProductLines, ProductRating } from './DefaultCosmeticCard';
import { CommonCarousel, Title } from './parts';
import { RecommendReview } from './RecommendReview';

/**
 * Kept outside the component because FlatList doesn't allow its viewability settings to change
 * after mounting.
 */
const halfShown = { itemVisiblePercentThreshold: 50 };

function RecommendProduct({ product }: { product: WidgetProduct }) {
  // The id packs up to three numbers: "1_23_4" gives shopId 1, goodsNo 23 and chasu 4. In "1_23"
  // chasu stays undefined, while a missing shop or goods number becomes 0.
  const [shopId = 0, goodsNo = 0, chasu] = product.id.split('_').map(Number);
  const item = { ...toCosmeticId({ shopId, goodsNo, chasu }), isLike: product.userLiked, record: product };

  function like() {
    // Catches 0 as well as NaN, which a part that isn't a number turns into; neither identifies a
    // cosmetic.
    if (!shopId || !goodsNo) return;
    // Read at the press and not inside the callback, so the event names the screen where the heart
    // was pressed, whenever the callback runs.
    const place = getCurrentRouteName().currentRouteName;
    pressHeart(item, () =>
      logEvent('wish_cosmetics', {
        ...goodsIds(item),
        place,
        brand_name: product.brandName,
        goods_name: product.name,
        option_name: product.optionName,
        ce_name: 'wish_cosmetics',
      }),
    );
  }

  // The heart stands beside the Pressable and not within it, so a press on it doesn't open the
  // product.
  return (
    <View style={styles.box}>
      <Pressable role="link" style={styles.product} onPress={() => product.link && moveToLink(product.link)}>
        <WebCacheImage source={{ uri: product.imageUrl }} style={styles.picture} />
        <View style={styles.lines}>
          <ProductLines product={product} />
          {!!product.reviewCount && <ProductRating product={product} />}
        </View>
      </Pressable>
      <HeartButton item={item} size={unit2x(24)} onPress={like} />
    </View>
  );
}

/** One cosmetic, recommended by the reviews of people of the same type. */
function RecommendBaseReview({ topic, inViewPort, refreshing }: CardProps & { topic: Topic }) {
  const [skinType, personalColor] = [useSkinType(), usePersonalColor()];
  // Card, own type and option are chosen together so that they can't get mixed up. A skin type is
  // asked for by its baseId passed through twoDigits, a personal colour by its code; without an
  // own type the option is undefined.
  const [card, own, option] =
    topic === 'skin'
      ? (['RecommendReviewSkin', skinType, skinType ? twoDigits(skinType.baseId) : undefined] as const)
      : (['RecommendReviewPersonalColor', personalColor, personalColor?.code] as const);
  const { data } = useWidget(
    {
      ...cardRequest(card),
      option,
      method: 'RECOMMENDATION_BY_REVIEW',
      topic: topicOf(topic),
      language: 'ko',
    },
    refreshing,
  );
  const product = data?.productList?.[0];

  const row = useRef<FlatList<WidgetArticle>>(null);
  const [shown, setShown] = useState<(number | null)[]>([]);
  // FlatList throws when this handler changes between renders. The state initializer runs once and
  // its setter is never taken, so the same function lasts as long as the component. It can't go
  // stale either, as it uses nothing but setShown, which React keeps stable.
  const [onViewable] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken[] }) =>
        setShown(viewableItems.map(({ index }) => index)),
  );
  const productId = product?.id;
  // Depends on the id and not on the product object, so a refresh that brings the same product
  // leaves the reader's place alone. A different product brings different reviews, and the row
  // returns to the first.
  useEffect(() => {
    if (productId) row.current?.scrollToOffset({ offset: 0, animated: true });
  }, [productId]);

  if (!own || !product || !data?.articleList?.length) return null;
  // The index in the key separates reviews that have no media or share a url: the third one
  // without media gets "undefined 2". The inline functions are new on each render, which makes the
  // list draw its items again when shown or inViewPort changes; with stable ones it would need
  // extraData.
  return (
    <CommonCarousel
      ref={row}
      title={
        <>
          <Title text={t(`matching/recommend/rozoza/title/${topic}`, own.name)} />
          <RecommendProduct product={product} />
        </>
      }
      data={data.articleList}
      keyExtractor={({ mediaList }, index) => `${mediaList?.[0]?.url} ${index}`}
      viewabilityConfig={halfShown}
      onViewableItemsChanged={onViewable}
      renderItem={({ item, index }) => (
        <RecommendReview
          reviewInfo={item}
          horizontalInViewPort={shown.includes(index)}
          verticalInViewPort={inViewPort}
        />
      )}
    />
  );
}

export const RecommendBaseReviewPersonalColor = (props: CardProps) => (
  <RecommendBaseReview {...props} topic="personalColor" />
);

export const RecommendBaseReviewSkin = (props: CardProps) => <RecommendBaseReview {...props} topic="skin" />;

const styles = StyleSheet.create({
  box: {
    ...layout.flexRow,
    gap: unit2x(10),
    marginHorizontal: unit2x(15),
    marginBottom: unit2x(16),
    padding: unit2x(12),
    borderRadius: unit2x(14),
    borderWidth: 1,
    borderColor: color.gray_90,
    backgroundColor: color.gray_10,
  },
  product: { ...layout.flexRow, flex: 1, gap: unit2x(12) },
  picture: { width: unit2x(72), height: unit2x(72), borderRadius: unit2x(10) },
  lines: { flex: 1, gap: unit2x(2) },
});
