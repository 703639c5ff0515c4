/*
 * Draws a titled horizontal strip of products, with an optional card above it that links to a
 * matched category or event. Rows, paging and product presses belong to the caller; only the
 * matched card gets its targets here, from useCustomNavigation. The card is exported as well,
 * because the shopping tab puts it above its grid. It tells its two kinds of content apart by the
 * presence of categoryId.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Blank } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { ProductCardW128 } from '@/entities/product/cards';
import type { CommerceCategoryNode } from '@/entities/product/categories';
import type { Product } from '@/entities/product/product';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import type { CommerceEvent, MatchedCommerceContent } from '../model/commerceSearch';
import { useCustomNavigation } from '../model/useCustomNavigation';
import { Tap } from '../parts/Tap';
import { Band, LoadingFooter, NextArrow, ShoppingSectionTitle } from './pieces';

interface ShoppingSectionProps {
  title: string;
  matchedContent: MatchedCommerceContent | undefined;
  products: readonly Product[];
  showLoadingFooter: boolean;
  showShowMore?: boolean;
  onPressShowMore: () => void;
  onPressProduct: (product: Product) => void;
  /**
   * Fires within a tenth of the strip's visible length from its end, and can fire again as rows
   * are added, so the handler has to bear repeated calls.
   */
  onShowLastProduct?: () => void;
}

/**
 * Kept at module level so that its identity is stable: a component made during render would be a
 * new type each time, and the separators would be remounted.
 */
const Gap = () => <Blank horizontal size={unit2x(8)} />;

/**
 * Draws the title and the band even for an empty list, so the caller decides whether the section
 * appears at all. Because the list is keyed by its first product, a page added at the end keeps
 * the scroll position, and so does a new result that begins with the same product.
 */
export function ShoppingSection({
  title,
  matchedContent,
  products,
  showLoadingFooter,
  showShowMore = true,
  onPressShowMore,
  onPressProduct,
  onShowLastProduct,
}: ShoppingSectionProps) {
  const open = useCustomNavigation();
  return (
    <>
      <ShoppingSectionTitle title={title} showShowMoreIcon={showShowMore} onPressShowMore={onPressShowMore} />
      <Blank size={unit2x(15)} />
      {matchedContent && (
        <EventOrCategory
          content={matchedContent}
          onPressCategory={open.CommerceCategory}
          onPressCommerceEvent={open.ShopEvent}
        />
      )}
      <FlatList
        // Another result starts at its beginning.
        key={products[0]?.productId}
        horizontal
        aria-label={t('search/products')}
        data={products}
        keyExtractor={({ productId }) => String(productId)}
        renderItem={({ item }) => <ProductCardW128 product={item} onPressItem={onPressProduct} />}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={<LoadingFooter showSpinner={showLoadingFooter} />}
        onEndReached={onShowLastProduct}
        onEndReachedThreshold={0.1}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      />
      <Band />
    </>
  );
}

interface EventOrCategoryProps {
  content: MatchedCommerceContent;
  onPressCategory: (category: CommerceCategoryNode) => void;
  onPressCommerceEvent: (event: CommerceEvent) => void;
}

/**
 * The categoryId test is made for the press, the style and the children, and the three must agree:
 * the category row is 40 units high and could not hold the 56-unit picture of an event. Content
 * without that key is taken for an event.
 */
export const EventOrCategory = ({ content, onPressCategory, onPressCommerceEvent }: EventOrCategoryProps) => (
  <Tap
    role="link"
    onPress={() => ('categoryId' in content ? onPressCategory(content) : onPressCommerceEvent(content))}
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

/**
 * The strip pads its left side only, since LoadingFooter supplies the space at the right end.
 */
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
