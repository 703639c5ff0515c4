/*
 * Lets a person browse the products of a shop category. CategoryScreen loads the categories and
 * hands them to useCategoryBrowse, showing Waiting until that gives a state; Category then draws
 * one list with the header, the tabs and the filters above the products. Those controls keep no
 * choice of their own: a press calls a function of browse, which replaces the state, and
 * useProducts reads the products that belong to the new one.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AnimatedTopButton, BackButton, CartButton, SearchButton } from '@/components/Header';
import { Blank, Separator } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useTopButton } from '@/components/Scroll';
import { getAllCategories } from '@/entities/product/categories';
import type { Product } from '@/entities/product/product';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { color, font, HEADER_BAR_HEIGHT, layout, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import { ProductList } from '../products/layouts';
import { CouponBanner, SimpleSelect, StateButton } from './controls';
import { getOrderOptions, getOrders } from './sorts';
import { SubCategories } from './SubCategories';
import { useCategoryBrowse, useProducts } from './useCategoryBrowse';

/**
 * Category is mounted only once there is a state, so undefined is stripped here and the parts
 * below need no check for it.
 */
type Browse = NonNullable<ReturnType<typeof useCategoryBrowse>>;

interface HeaderProps extends Pick<Browse['state'], 'mainCategory' | 'mainCategories'> {
  onMainCategoryChanged: Browse['chooseMain'];
}

/**
 * Both sides take flex 1 and so get equal widths, which keeps the title centred although one side
 * holds one button and the other two. Ids are turned into strings because SimpleSelect compares
 * its keys as strings; chooseMain compares them in the same form.
 */
const CommerceCategoryHeader = ({ mainCategory, mainCategories, onMainCategoryChanged }: HeaderProps) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <BackButton />
    </View>
    <SimpleSelect
      label={t('commerce/category/choose')}
      options={mainCategories.map(({ categoryId, categoryName }) => [String(categoryId), categoryName])}
      selectedKey={String(mainCategory.categoryId)}
      onChange={onMainCategoryChanged}
    >
      <Text style={styles.title}>{mainCategory.categoryName}</Text>
      <Image source={images.ic_8_triangle_bk} style={styles.smallIcon} />
    </SimpleSelect>
    <View style={[styles.side, styles.buttons]}>
      <SearchButton />
      <CartButton />
    </View>
  </View>
);

/**
 * Takes the whole browse object by spread. The sort shown and the options offered come from the
 * same table of labels, so they cannot differ. The empty flexible View pushes the sort choice to
 * the right edge.
 */
const Filters = ({ state, toggle, chooseSort }: Browse) => (
  <View style={styles.filters}>
    <StateButton
      pink
      text={t('discountedProduct')}
      checked={state.discount}
      onPress={() => toggle('discount')}
    />
    <StateButton
      pink
      text={t('freeDelivery')}
      checked={state.freeDelivery}
      onPress={() => toggle('freeDelivery')}
    />
    <View style={layout.flex} />
    <SimpleSelect
      label={t('rank/sorts')}
      options={getOrderOptions()}
      selectedKey={state.sort}
      onChange={chooseSort}
    >
      <Text style={styles.sort}>{getOrders()[state.sort]}</Text>
      <Image source={images.ic_8_expand_more} style={styles.smallIcon} />
    </SimpleSelect>
  </View>
);

/**
 * Kept apart from CategoryScreen so that useProducts runs only with a state at hand: hooks may not
 * be called conditionally, and in the screen it would have to cope with undefined.
 */
function Category({ browse, showBanner }: { browse: Browse; showBanner: boolean }) {
  const { state } = browse;
  const pages = useProducts(state);
  // The two halves belong together: list goes onto ProductList and button onto AnimatedTopButton,
  // and chooseSub uses the button's way to the top as well.
  const { list, button } = useTopButton<Product[]>(vh(60));

  // Another sub category brings other products, so the list goes back to its top; otherwise the
  // person would be left at the old offset, somewhere in the middle of the new ones.
  function chooseSub(depth: number, index: number) {
    browse.chooseSub(depth, index);
    button.onScrollToTop();
  }

  // The 1 in pinned counts the entries of above from 0 and so means the tabs. An entry put in
  // before them has to move that number too.
  return (
    <View style={layout.container}>
      <ProductList
        {...list}
        pages={pages}
        products={pages.data}
        pinned={[1]}
        above={[
          <View key="header">
            <CommerceCategoryHeader
              mainCategory={state.mainCategory}
              mainCategories={state.mainCategories}
              onMainCategoryChanged={browse.chooseMain}
            />
          </View>,
          <View key="tabs" style={styles.tabs}>
            <SubCategories
              flattedSubCategories={state.flatSub}
              selectedSubCateIndices={state.selectedSubCateIndices}
              onSubCategoryPressed={chooseSub}
            />
            <Separator />
          </View>,
          <View key="filters">
            <Filters {...browse} />
            {showBanner && <CouponBanner />}
          </View>,
        ]}
        ListEmptyComponent={<Text style={styles.empty}>{t('commerce/category/empty')}</Text>}
        ListFooterComponent={<Blank size={unit2x(30)} />}
        onEndReachedThreshold={0.2}
      />
      <AnimatedTopButton {...button} />
    </View>
  );
}

/**
 * The default covers a screen opened without params; a missing showBanner then counts as false.
 */
export default function CategoryScreen({ route: { params = {} } }: ScreenProps<'CommerceCategory'>) {
  const { data, isLoading, retry } = useLoad(getAllCategories);
  // Called on each render, also while data is still undefined, because a hook may not be skipped.
  // It gives undefined until the categories have been opened.
  const browse = useCategoryBrowse(params, data?.multiLevelCategories);
  if (browse) return <Category browse={browse} showBanner={Boolean(params.showBanner)} />;
  // It counts as failed only when loading has ended without data. In the short time between the
  // data arriving and browse getting its state, data is set, so this shows waiting and no error.
  return (
    <Page showHeaderBottom={false}>
      <Waiting error={!isLoading && !data} onRetry={retry} />
    </Page>
  );
}

/**
 * The tabs have a background of their own so that products passing beneath them do not show
 * through.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_BAR_HEIGHT,
    paddingHorizontal: unit2x(12),
  },
  side: { flex: 1, flexDirection: 'row' },
  buttons: { justifyContent: 'flex-end', columnGap: unit2x(18) },
  title: { ...font.baseB32, color: color.gray_800 },
  smallIcon: { width: unit2x(8), height: unit2x(8) },
  tabs: { backgroundColor: color.white },
  filters: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(14),
    height: unit2x(50),
    paddingHorizontal: unit2x(16),
  },
  sort: { ...font.baseM26, color: color.gray_800 },
  empty: { ...font.baseM28, marginTop: vh(28), textAlign: 'center', color: color.gray_400 },
});
