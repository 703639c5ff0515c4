/*
 * Lays out the home of matching as one long scroll: search, coupons, brand and banners above, the
 * popular cosmetics with their tabs and categories below. One load of ads feeds the search box,
 * the brand section and the popular list, and also helps to choose the category tabs. The tab and
 * its category live here because header, filter and list all need them. The scroll offset
 * separately drives the change of the background from blue to white.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { AdBanners } from '@/components/AdBanners';
import { BackButton } from '@/components/Header';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { Band } from '@/components/Layout';
import { useCosmeticMatchingCate } from '@/entities/cosmetic/matchingCategories';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { COSMETIC_MATCHING } from '@/store/constants/ads';
import { useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { getCurrentRouteName } from '@/store/navigation';
import { color, getStatusBarHeight, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { FilterButtonInCosmeticMatching } from '../FilterButtonInCosmeticMatching';
import { Icon } from '../parts';
import { loadAllAdByLocation, splitAds } from './ads';
import { InformalPopularityBrand } from './brands/BrandSection';
import { MatchingCouponEvent } from './coupons/MatchingCouponEvent';
import { OnlyTitleHeader, PopularityMatchingHeader } from './popular/PopularityMatchingHeader';
import { PopularityMatchingList } from './popular/PopularityMatchingList';
import { SearchBox } from './SearchBox';

const HEAD_STANDARD_HEIGHT = unit2x(148);
/**
 * One shared object, so that ads keeps its identity between renders while loading and the memo
 * below isn't recomputed.
 */
const noAds = splitAds([]);

/** Where a cosmetic is picked for matching: by search, discount, brand or popularity. */
export function CosmeticMatchingHome({ cateId, type }: { cateId?: number; type?: string }) {
  const skinType = useKeptSkinType();
  const { data: ads = noAds } = useLoad(loadAllAdByLocation);
  useOnMount(() =>
    logEvent('cosmeticsmatch_show_main', { place: getCurrentRouteName().prevRouteName, type }),
  );

  // An ad without a category name goes in as ''.
  const filteredGoodsAd = useMemo(() => ads.goods.map(({ categoryName = '' }) => categoryName), [ads]);
  const { cosmeticMatchingTabList: tabs, initSelectedCategoryId } = useCosmeticMatchingCate({
    sort: true,
    initSelectedCateId: cateId,
    filteredGoodsAd,
  });
  const [tabIndex, setTabIndex] = useState(0);
  // Each tab keeps the category that was chosen on it.
  const [chosen, setChosen] = useState<Partial<Record<number, number>>>({});
  // Choosing 7 on tab 0 stores { 0: 7 }, and tab 1 still falls back to the initial category. That
  // one is read on each render and not copied into the state, so a tab without a choice follows it
  // if it changes.
  const category = chosen[tabIndex] ?? initSelectedCategoryId;
  const handleCateSelection = (categoryId: number) => setChosen({ ...chosen, [tabIndex]: categoryId });
  // The tabs wait until the skin type is known; until then a plain title takes their place.
  const showTab = skinType !== undefined;
  // Header and list get the same value, which lets the one follow the sideways scroll of the other
  // without a render here.
  const horizontalScrollOffset = useSharedValue(0);

  const list = useAnimatedRef<Animated.ScrollView>();
  // The height of everything above the popular part, and so the scroll position at which that part
  // begins. A ref is enough, as nothing drawn depends on it.
  const aboveCategories = useRef(0);
  // MatchingCouponEvent receives this and picks the moment. Without a category in the route the
  // scroll stays where it is.
  const scrollFocusToIndex = () => {
    if (cateId) list.current?.scrollTo({ y: aboveCategories.current });
  };

  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  // Runs from 0 to 1 between two thirds of the head's height and all of it: in design points from
  // about 98.7 to 148, with 0.5 near 123.3. Without the clamp the value would leave that range,
  // and the colour and opacity below rely on it.
  const whiteness = useDerivedValue(() =>
    interpolate(offset.get(), [HEAD_STANDARD_HEIGHT / 1.5, HEAD_STANDARD_HEIGHT], [0, 1], 'clamp'),
  );
  const { blue3, white } = color;
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(whiteness.get(), [0, 1], [blue3, white]),
  }));
  // The black arrow lies over the white one and fades in as the ground turns white, so the arrow
  // stays visible on both. It ignores touches, which leaves the press to the button underneath.
  const darkened = useAnimatedStyle(() => ({ opacity: whiteness.get() }));

  return (
    <Animated.View style={[layout.flex, ground]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <View style={styles.back}>
        <BackButton source={images.icon_back_24_white} />
        <Animated.View style={[styles.darkArrow, darkened]}>
          <Icon source={images.icon_back_24_black} size={24} />
        </Animated.View>
      </View>
      <Animated.ScrollView
        ref={list}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        <View
          onLayout={({ nativeEvent }) => {
            // Layout is reported again whenever the height changes, for instance once ads arrive,
            // so the target stays current.
            aboveCategories.current = nativeEvent.layout.height;
          }}
        >
          <SearchBox ad={ads.search} />
          <View style={styles.white}>
            <MatchingCouponEvent scrollFocusToIndex={scrollFocusToIndex}>
              <InformalPopularityBrand ad={ads.brand} />
              <AdBanners location={COSMETIC_MATCHING} bottomInset={40} customStyle={layout.center} />
            </MatchingCouponEvent>
            <Band />
          </View>
        </View>
        <View style={styles.white}>
          {showTab ? (
            <PopularityMatchingHeader
              skinType={skinType}
              selectedTabIndex={tabIndex}
              handleTabSelection={setTabIndex}
              horizontalScrollOffset={horizontalScrollOffset}
            />
          ) : (
            <OnlyTitleHeader />
          )}
          <FilterButtonInCosmeticMatching
            tabs={tabs}
            selectedCategory={category}
            onSelectCategory={handleCateSelection}
          />
          <PopularityMatchingList
            skinType={skinType}
            selectedTabIndex={tabIndex}
            selectedCategory={category}
            handleTabSelection={setTabIndex}
            horizontalScrollOffset={horizontalScrollOffset}
            ad={ads.goods}
          />
        </View>
      </Animated.ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  back: {
    alignSelf: 'flex-start',
    marginHorizontal: unit2x(15),
    marginTop: getStatusBarHeight() + unit2x(16),
    marginBottom: unit2x(10),
  },
  darkArrow: { position: 'absolute', pointerEvents: 'none' },
  white: { backgroundColor: color.white },
});
