import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Blank } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { ProductCardW128 } from '@/entities/product/cards';
import type { Product } from '@/entities/product/product';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import type { MatchedCommerceContent } from '../model/commerceSearch';
import { openContent, openProduct } from '../model/opening';
import { Tap } from '../parts/Tap';
import { Band, LoadingFooter, NextArrow, SectionTitle } from './pieces';

/** As many as the strip shows without scrolling. */
const IN_SIGHT = 2;

interface ShoppingSectionProps {
  matchedContent: MatchedCommerceContent | undefined;
  products: readonly Product[];
  showLoadingFooter: boolean;
  onPressShowMore: () => void;
  onShowLastProduct: () => void;
}

const Gap = () => <Blank horizontal size={unit2x(8)} />;

export const ShoppingSection = ({
  matchedContent,
  products,
  showLoadingFooter,
  onPressShowMore,
  onShowLastProduct,
}: ShoppingSectionProps) => (
  <>
    <SectionTitle
      title={t('shopping')}
      onPressShowMore={products.length > IN_SIGHT ? onPressShowMore : undefined}
    />
    <Blank size={unit2x(15)} />
    {matchedContent && <EventOrCategory content={matchedContent} />}
    <FlatList
      // Another result starts at its beginning.
      key={products[0]?.productId}
      horizontal
      aria-label={t('search/products')}
      data={products}
      keyExtractor={({ productId }) => String(productId)}
      renderItem={({ item }) => <ProductCardW128 product={item} onPressItem={openProduct} />}
      ItemSeparatorComponent={Gap}
      ListFooterComponent={<LoadingFooter horizontal showSpinner={showLoadingFooter} />}
      onEndReached={products.length > IN_SIGHT ? onShowLastProduct : undefined}
      onEndReachedThreshold={0.1}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    />
    <Band />
  </>
);

export const EventOrCategory = ({ content }: { content: MatchedCommerceContent }) => (
  <Tap
    role="link"
    onPress={() => openContent(content)}
    style={[styles.card, 'categoryId' in content ? styles.category : styles.event]}
  >
    {'categoryId' in content ? (
      <>
        <Text style={styles.kind}>{`'${content.categoryName}' ${t('search/goToCategory')}`}</Text>
        <NextArrow />
      </>
    ) : (
      <>
        <CachedImage source={content.mainImage} style={styles.picture} />
        <View style={layout.flex}>
          <View style={styles.kindRow}>
            <Text style={styles.kind}>{t('commerce/commerceEvent')}</Text>
            <NextArrow />
          </View>
          <Text numberOfLines={1} style={styles.label}>
            {content.label}
          </Text>
        </View>
      </>
    )}
  </Tap>
);

const styles = StyleSheet.create({
  strip: { paddingLeft: unit2x(15) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: unit2x(15),
    marginBottom: unit2x(15),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
  },
  category: { height: unit2x(40), justifyContent: 'space-between' },
  event: { height: unit2x(80), columnGap: unit2x(12) },
  picture: { width: unit2x(56), height: unit2x(56), borderRadius: unit2x(5) },
  kindRow: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(2) },
  kind: { ...font.baseB26, color: color.gray_800 },
  label: { ...font.baseB30, marginTop: unit2x(4), color: color.black3 },
});
