/*
 * Shows a few reduced products of one category at a time, with tabs to change the category and a
 * button to draw others. The section takes the categories and the chosen index from one hook, and
 * the inner component takes the products drawn for that category from another. Both hooks are
 * given the same `block` object, so it has to be passed through unchanged. Presses on tabs,
 * products and "see all" share one description for the logs.
 */
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { LoadingSpinner } from '@/components/Loading';
import type { CommerceCategoryNode } from '@/entities/product/categories';
import { SeeAllButton, StoreSectionHeader } from '@/entities/product/SectionHeader';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ProductGrid, type ImagePriority } from '../products/layouts';
import { CategoryTabBar } from '../store/tabBars';
import { logHomeClick, usePress, useProductPress } from './presses';
import { useProducts, useSaleCategories } from './useSale';

interface SaleSectionProps {
  /** What the section's draws are kept with. */
  block: object;
  imageLoadingPriority?: ImagePriority;
}

/**
 * Only the category's name varies between events; the null `section_id` is sent explicitly.
 */
const logged = ({ categoryName }: CommerceCategoryNode) => ({
  type: 'section_category',
  category_name: categoryName,
  section_id: null,
  section_name: t('commerce/sale/title'),
});

function SaleProducts({
  block,
  category,
  imageLoadingPriority,
}: SaleSectionProps & { category: CommerceCategoryNode }) {
  // Two waiting states follow from these values. Without products a fixed-height box stands in,
  // with a spinner only during a draw. With products the old ones stay visible during a new draw,
  // and the refresh icon turns into the spinner instead. The button is disabled meanwhile, so
  // draws cannot be stacked by pressing.
  const { visibleProducts, isDrawing, refresh } = useProducts(block, category);
  const press = useProductPress(logged(category));
  return (
    <>
      {visibleProducts ? (
        <ProductGrid
          products={visibleProducts}
          perRow={3}
          onPressItem={press}
          imageLoadingPriority={imageLoadingPriority}
        />
      ) : (
        <View style={styles.coming}>{isDrawing && <LoadingSpinner size="small" />}</View>
      )}
      <Pressable
        role="button"
        aria-busy={isDrawing}
        disabled={isDrawing}
        onPress={refresh}
        style={styles.refresh}
      >
        {isDrawing && visibleProducts ? (
          <ActivityIndicator size="small" color={color.gray_400} style={styles.refreshIcon} />
        ) : (
          <Image source={images.icon_20_px_refresh} style={styles.refreshIcon} />
        )}
        <Text style={styles.refreshText}>{t('button/refresh/products')}</Text>
      </Pressable>
    </>
  );
}

/** Some reduced products of a shelf, others at each visit. */
export function SaleSection(props: SaleSectionProps) {
  const { categories, index, select } = useSaleCategories(props.block);
  // Undefined when the list is empty or the index lies beyond its end; the press handler and the
  // render both check for it.
  const category = categories[index];
  const seeAll = usePress(() => {
    if (!category) return;
    logHomeClick(logged(category));
    navigation.push('CommerceCategory', {
      categoryId: category.categoryId,
      discount: true,
      showBanner: true,
    });
  });
  if (!category) return null;

  // The products are keyed by category, so choosing another tab mounts them anew and no component
  // state of the former category carries over.
  return (
    <View>
      <StoreSectionHeader
        title={t('commerce/sale/title')}
        rightComponent={<SeeAllButton onClick={seeAll} />}
        style={styles.header}
      />
      <CategoryTabBar
        names={categories.map(({ categoryName }) => categoryName)}
        selectedIndex={index}
        isVisibleBottomBar={false}
        titleStyle={font.baseM28}
        onSelect={(chosen) => {
          // The choice is passed on first, and logged only if a category stands at that index.
          select(chosen);
          if (categories[chosen]) logHomeClick(logged(categories[chosen]));
        }}
      />
      <SaleProducts key={category.categoryId} {...props} category={category} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: unit2x(4) },
  // As high as two lines of cards, so that the page stands still.
  coming: { height: unit2x(390) },
  refresh: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    columnGap: unit2x(6),
    height: unit2x(40),
    marginTop: unit2x(22),
    marginBottom: unit2x(28),
    paddingHorizontal: unit2x(20),
    borderRadius: unit2x(20),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  refreshIcon: { width: unit2x(20), height: unit2x(20) },
  refreshText: { ...font.baseM28, color: color.gray_800 },
});
