/*
 * Shows a brand's goods in one two-column list that serves both main tabs. Header, category bar
 * and filter row scroll as part of that list, with the category bar pinned. Each tab's hook
 * supplies its categories, orders and goods in much the same shape, and `tab` points at the one
 * that shows, so most of the list needn't know which it is. Scrolling feeds back in two ways: it
 * tells the parent whether the top has been left, and it shows the button that leads back there.
 */
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { AnimatedTopButton } from '@/components/Header';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import { ProductCardW156 } from '@/entities/product/cards';
import type { Product } from '@/entities/product/product';
import navigation from '@/store/navigation';
import { layout, vh } from '@/theme';
import { ShortcutFilters } from '../filters/ShortcutFilters';
import { GridCell } from '../parts/GridCell';
import { BrandCosmeticItem } from './BrandCosmeticItem';
import { BrandFilterTab } from './BrandFilterTab';
import { BrandHeader, type MainTab } from './BrandHeader';
import { BrandTab } from './BrandTab';
import { EmptyBrand, EmptyShoppingProducts } from './empty';
import { brandClickLog, hasShop, type BrandDetailRow } from './logs';
import type { BrandGoodsItem } from './model';
import { useCosmeticsTab, useShoppingTab } from './useBrandTabs';

const TOP_BUTTON_SHOW_HEIGH = vh(70);
/**
 * Position of the category bar in the `above` array, after the header at 0. A block put in before
 * it would make this number pin the wrong one.
 */
const CATEGORY_BAR = 1;

/**
 * The two kinds are told apart by `'productId' in item`, for the recycling type, the key and the
 * card alike. A `BrandGoodsItem` must therefore never carry a field of that name.
 */
type Goods = Product | BrandGoodsItem;

interface BrandPageProps {
  brand: BrandDetailRow;
  /** The search that led here. */
  keyword: string | undefined;
  onLeaveTop: (hasLeft: boolean) => void;
}

/** Each of the two main tabs keeps its category, order and goods while the other shows. */
export function BrandPage({ brand, keyword, onLeaveTop }: BrandPageProps) {
  const isShoppingBrand = hasShop(brand);
  // Read on the first render only. `BrandScreen` keys this page by brand number, so another brand
  // mounts it anew and gets its own starting tab.
  const [mainTab, setMainTab] = useState<MainTab>(isShoppingBrand ? 'shopping' : 'cosmetics');
  const activeShoppingTab = mainTab === 'shopping';
  // Both hooks run on every render, whichever tab shows: hooks can't be called conditionally, and
  // this is what keeps the hidden tab's state alive.
  const shopping = useShoppingTab(brand);
  const cosmetics = useCosmeticsTab(brand);
  const tab = activeShoppingTab ? shopping : cosmetics;

  const list = useRef<FlashListRef<Goods>>(null);
  const [showTopButton, setShowTopButton] = useState(false);
  // A ref, because the height is needed only at the moment of scrolling and a new measurement
  // needn't render the page again.
  const headerHeight = useRef(0);

  /** Another category begins right below the bar, where that is pinned. */
  function scrollToBar() {
    // With a header 300 high and the list at 900, it jumps to 300, where the bar has just reached
    // the top. At 120 it stays put, as the header is still in view and a jump would push it away.
    // A list that isn't mounted counts as 0.
    if ((list.current?.getAbsoluteLastScrollOffset() ?? 0) > headerHeight.current) {
      list.current?.scrollToOffset({ offset: headerHeight.current, animated: false });
    }
  }

  // Stays the same function while `brand` does, so renders caused by scrolling don't hand the
  // product cards a new handler.
  const openProduct = useCallback(
    ({ productId, name }: Product) => {
      brandClickLog(brand, { type: 'product', productId, productName: name });
      navigation.push('ProductDetail', { productId });
    },
    [brand],
  );

  return (
    <View style={layout.flex}>
      <RecyclingList<Goods>
        ref={list}
        pages={tab.list}
        data={tab.goods}
        numColumns={2}
        getItemType={(item) => ('productId' in item ? 'product' : 'cosmetic')}
        keyExtractor={(item) =>
          'productId' in item ? String(item.productId) : `${item.shopId}_${item.goodsNo}`
        }
        renderItem={({ item, index }) => (
          <GridCell index={index} gap={activeShoppingTab ? 16 : 20}>
            {'productId' in item ? (
              <ProductCardW156 product={item} onPressItem={openProduct} />
            ) : (
              <BrandCosmeticItem brand={brand} product={item} />
            )}
          </GridCell>
        )}
        pinned={[CATEGORY_BAR]}
        above={[
          <View
            key="header"
            onLayout={({ nativeEvent }) => void (headerHeight.current = nativeEvent.layout.height)}
          >
            <BrandHeader brand={brand} currentMainTab={mainTab} onClickMainTab={setMainTab} />
          </View>,
          <View key="categories">
            <BrandTab
              activeShoppingTab={activeShoppingTab}
              onRetry={tab.retryCategories}
              isShoppingBrand={isShoppingBrand}
              cosmeticCategories={cosmetics.categories}
              currentCosmeticCategory={cosmetics.category}
              onClickCosmeticsCategory={(category) => {
                // Goes to the cosmetics hook directly and not through `tab`, since the two hooks
                // take different category types.
                cosmetics.chooseCategory(category);
                scrollToBar();
              }}
              shoppingCategories={shopping.categories}
              currentShoppingCategory={shopping.category}
              onClickShoppingCategory={(category) => {
                shopping.chooseCategory(category);
                scrollToBar();
              }}
            />
          </View>,
          <View key="filters">
            <BrandFilterTab sorts={tab.sorts} currentSortId={tab.sortId} onClickSortType={tab.chooseSort}>
              {activeShoppingTab && <ShortcutFilters {...shopping.shortcuts} />}
            </BrandFilterTab>
          </View>,
        ]}
        ListEmptyComponent={
          activeShoppingTab ? <EmptyShoppingProducts brand={brand} /> : <EmptyBrand keyword={keyword} />
        }
        onScroll={({ nativeEvent: { contentOffset } }) => {
          // The parent uses this to show the brand's name in the title. A pull beyond the top
          // gives a negative offset and still counts as being at the top.
          onLeaveTop(contentOffset.y > 1);
          // Both calls pass a plain boolean, so the many events on one side of a threshold set the
          // same value again.
          setShowTopButton(contentOffset.y > TOP_BUTTON_SHOW_HEIGH);
        }}
        showsVerticalScrollIndicator={false}
      />
      <AnimatedTopButton
        isVisibleButton={showTopButton}
        onScrollToTop={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
    </View>
  );
}
