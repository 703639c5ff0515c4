/*
 * Draws the home section that offers cosmetics by category for a skin type: a row of chips above a
 * carousel of pages. Sponsored cosmetics are taken from the store, filtered by skin type and
 * handed to toSkinPages together with the server's groups and the category tabs. The one piece of
 * state is the current page. Swiping sends progress to a throttled handler, which moves the
 * selection and brings the matching chip into view. Pressing a chip just scrolls the carousel and
 * leaves the selection to that same handler.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Carousel, type CarouselRef } from '@/components/Carousel';
import { RichText } from '@/components/RichText';
import { CosmeticsHorizontalCard } from '@/entities/cosmetic/CosmeticsHorizontalCard';
import { toCosmeticsLog, type HomeCosmetics } from '@/entities/cosmetic/homeCosmetics';
import { useCosmeticMatchingCate, type CosmeticMatchingTab } from '@/entities/cosmetic/matchingCategories';
import { filterAdBySkinType, loggingCosmeticAd, type HomeSponsored } from '@/entities/cosmetic/sponsored';
import { generateGoodsId } from '@/entities/cosmetic/wishing';
import { memo } from '@/platform/memo';
import { gotoCosmeticsDetail } from '@/shared/links';
import { useAppSelector } from '@/store/hooks/state';
import { useThrottled } from '@/store/hooks/useThrottled';
import { t } from '@/store/texts';
import { bg, c, font, layout, unit2x } from '@/theme';
import type { ContentOf } from '../contents/assemble';
import { toNearPage, toSkinPages } from './pages';
import { contentWidth, sectionStyles } from './parts';

/**
 * The section does not grow with its content, so the parts have to fit this height. In design
 * units they take 584 of the 598: the title 48 with 16 above it, the chip row 32 with 10 on both
 * sides, and the carousel 468.
 */
export const CONTENT_HEIGHT = unit2x(598);
/**
 * The limit given to useThrottled. Progress can arrive many times during one swipe, and a run that
 * finds a new page searches the chips and renders the section again.
 */
const FOLLOW_EVERY = 140;

interface RenderCosmeticsProps {
  cosmetics: readonly (HomeCosmetics | HomeSponsored)[];
  skinTypeName?: string;
}

const RenderCosmetics = memo(function RenderCosmetics({ cosmetics, skinTypeName }: RenderCosmeticsProps) {
  const navigation = useNavigation();

  // The index is the place within one page, so the first card of the second page reports 0 as
  // well.
  function open(cosmetic: HomeCosmetics | HomeSponsored, index: number) {
    // This tests for the presence of the key, whatever its value. An entry that has it sends the
    // ad record and then the ordinary click event too, so the click counts in both.
    if ('isAdvertisement' in cosmetic) {
      loggingCosmeticAd(cosmetic, 'Home', index, { skin_concern_name: skinTypeName, option_name: undefined });
    }
    logEvent('Home_click_cosmetics', { type: 'skinmatch_recommend', ...toCosmeticsLog(cosmetic) });
    gotoCosmeticsDetail(cosmetic.id, navigation);
  }

  return (
    <View style={styles.page}>
      {cosmetics.map((cosmetic, index) => (
        <CosmeticsHorizontalCard
          key={generateGoodsId(cosmetic.id)}
          cosmetics={cosmetic}
          cosmeticsNameNumberOfLines={2}
          onClick={() => open(cosmetic, index)}
        />
      ))}
    </View>
  );
});

/** What suits a person's skin, a page a category. */
export const SkinMatchingCosmetics = memo(function SkinMatchingCosmetics({
  cosmeticsGroups,
  skinTypeName,
}: ContentOf<'RecommendedSkinMatchingCosmetics'>) {
  const ads = useAppSelector((state) => state.ad.home);
  // A store value that is not an array is treated as no ads. The memo keeps the result's identity
  // between renders, because the key list and the pages below are both derived from it.
  const sponsored = useMemo(
    () => filterAdBySkinType(Array.isArray(ads) ? ads : [], skinTypeName),
    [ads, skinTypeName],
  );
  // Object.keys builds a new array on each call, so without the memo the hook below would get a
  // different argument on each render.
  const filteredGoodsAd = useMemo(() => Object.keys(sponsored), [sponsored]);
  const { cosmeticMatchingTabList: tabs } = useCosmeticMatchingCate({ sort: true, filteredGoodsAd });
  const pages = useMemo(
    () => toSkinPages(cosmeticsGroups, tabs, sponsored),
    [cosmeticsGroups, tabs, sponsored],
  );

  // Chips and pages find each other by category: the code list and the server may know different ones.
  const pageOf = ({ value }: CosmeticMatchingTab) =>
    pages.findIndex(({ categoryId }) => categoryId === value);
  // Tabs without a page drop out here, as pageOf gives -1 for them. The rest keep the order of the
  // tabs, which may differ from that of the pages, so a chip index must not be used as a page
  // index. With tabs A, B, C and pages C, A, the chips are A (page 1) and C (page 0).
  const chips = tabs.filter((tab) => pageOf(tab) >= 0);
  // An index into pages, not into chips.
  const [current, setCurrent] = useState(0);
  const carousel = useRef<CarouselRef>(null);
  const chipRow = useRef<FlatList<CosmeticMatchingTab>>(null);

  // Nothing happens when the progress yields no page, the page is already current, or the index
  // lies past the last page. With the pages C, A, arriving at page 0 while current is 1 stores 0,
  // finds chip C at index 1 and scrolls to it, with viewPosition 0.5 placing it in the middle. A
  // page without a chip is still stored, but the row stays where it is.
  const follow = useThrottled((progress: number) => {
    const page = toNearPage(progress);
    if (page === undefined || page === current || page >= pages.length) return;
    setCurrent(page);
    const index = chips.findIndex((tab) => pageOf(tab) === page);
    if (index >= 0) chipRow.current?.scrollToIndex({ index, viewPosition: 0.5 });
  }, FOLLOW_EVERY);

  return (
    <View style={styles.section}>
      <RichText
        role="heading"
        numberOfLines={2}
        text={t('home/skinMatchingCosmetics/title', skinTypeName ?? t('home/skinMatchingCosmetics/anySkin'))}
        style={[sectionStyles.title, styles.title]}
      />
      <View role="tablist" style={styles.chipRow}>
        <FlatList
          ref={chipRow}
          data={chips}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
          keyExtractor={({ value }) => String(value)}
          // Not laid out yet: the chip is marked all the same.
          onScrollToIndexFailed={() => {}}
          renderItem={({ item }) => {
            // Goes through pageOf because current counts pages. The filter on chips ensures an
            // index of at least 0, so the press below gives scrollTo an existing page.
            const isSelected = pageOf(item) === current;
            return (
              <Pressable
                role="tab"
                aria-selected={isSelected}
                onPress={() => carousel.current?.scrollTo({ index: pageOf(item), animated: false })}
                style={[styles.chip, isSelected ? bg.gray_850 : bg.gray_50]}
              >
                <Text style={isSelected ? [font.baseB26, c.white] : [font.baseR26, c.gray_700]}>
                  {item.name}
                </Text>
              </Pressable>
            );
          }}
        />
      </View>
      <Carousel
        ref={carousel}
        data={pages}
        width={contentWidth}
        height={unit2x(468)}
        renderWindowSize={3}
        onProgressChange={follow}
        renderItem={({ item }) => <RenderCosmetics cosmetics={item.cosmetics} skinTypeName={skinTypeName} />}
      />
    </View>
  );
});

/**
 * The chip's radius of 16 is half its minimum height of 32, which gives it fully rounded ends.
 */
const styles = StyleSheet.create({
  section: { height: CONTENT_HEIGHT },
  title: { height: unit2x(48), marginTop: unit2x(16), marginHorizontal: unit2x(15) },
  chipRow: { height: unit2x(32), marginVertical: unit2x(10) },
  chips: { columnGap: unit2x(6), paddingHorizontal: unit2x(15) },
  chip: { ...layout.center, minHeight: unit2x(32), paddingHorizontal: unit2x(12), borderRadius: unit2x(16) },
  page: { rowGap: unit2x(12), paddingHorizontal: unit2x(15) },
});
