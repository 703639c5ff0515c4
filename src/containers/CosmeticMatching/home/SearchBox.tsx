/*
 * Shows the headline box with a search bar in which at most one sponsor stands. One ad is drawn
 * from the list handed in, and the words, the tracking and both presses work on that same ad. A
 * press on the field opens the plain search. A press on the icon goes straight to matching the
 * sponsor's first cosmetic, and falls back to the plain search where there is none.
 */
import { useMemo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { AdWatcher, countAdClick } from '@/components/AdTracking';
import { COSMETIC_MATCHING } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { shuffled } from '@/store/utils/lists';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, IconButton, look } from '../parts';
import type { MatchingSearchAd } from './ads';

/**
 * The click goes to the ad counter and to analytics. `about` is spread last, so its fields would
 * win over those of the same name.
 */
function countClick({ adId, info }: MatchingSearchAd, about?: EventParams) {
  countAdClick(adId, COSMETIC_MATCHING);
  logEvent('click_display_ad', {
    place: 'CosmeticMatching',
    type: 'searchBar',
    ad_id: adId,
    ad_name: info,
    ...about,
  });
}

function openSearch(ad: MatchingSearchAd | undefined) {
  if (ad) countClick(ad);
  navigation.push('MatchingSearch');
}

/**
 * An ad without a cosmetic is handed on to openSearch, which counts the click itself; so either
 * path counts it once.
 */
function matchSponsored(ad: MatchingSearchAd | undefined) {
  const cosmetic = ad?.cosmetic[0];
  if (!cosmetic) {
    openSearch(ad);
    return;
  }
  const { shopId, goodsNo } = cosmetic;
  // Shop 1, goods 23 and option 4 give the goods_id '123_4'.
  countClick(ad, {
    goods_id: `${shopId}${goodsNo}_${cosmetic.optionNo}`,
    goods_name: cosmetic.goodsName,
    option_name: cosmetic.optionName,
    goods_category_sub: cosmetic.categoryName,
    brand_id: cosmetic.brandId,
    brand_name: cosmetic.brandName,
  });
  navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type: 'searchBar', isAd: true });
}

/** Leads to the search. A sponsor's words may stand in it; then its icon matches the sponsor's cosmetic at once. */
export function SearchBox({ ad }: { ad: readonly MatchingSearchAd[] }) {
  // Drawn again only when the array itself changes. Without the memo a re-render could swap the
  // words on screen, and a click could count for another ad than the one shown. An empty list
  // gives undefined.
  const chosen = useMemo(() => shuffled(ad)[0], [ad]);
  // Both buttons share one debounced handler; what to do comes in as its argument.
  const press = useDebouncedPress((act: typeof openSearch) => act(chosen));
  const words = (
    <Text numberOfLines={1} style={styles.words}>
      {chosen?.placeHolder ?? t('searchPopup/searchPlaceHolder')}
    </Text>
  );
  return (
    <View style={styles.box}>
      <Text role="heading" style={look.whiteHeadline}>
        {t('cosmeticMatching/doing')}
      </Text>
      <Text style={look.whiteText}>{t('cosmeticMatching/possible')}</Text>
      <View style={[look.row, styles.bar]}>
        <Pressable
          role="button"
          aria-label={t('search/cosmetic')}
          onPress={() => press(openSearch)}
          style={[look.row, styles.field]}
        >
          <Icon source={images.icon_cosmetics_matching} size={28} />
          {chosen ? (
            <AdWatcher adId={chosen.adId} location={COSMETIC_MATCHING} style={layout.flex}>
              {words}
            </AdWatcher>
          ) : (
            words
          )}
        </Pressable>
        <IconButton
          source={images.icon_search}
          size={20}
          label={t('header/search')}
          onPress={() => press(matchSponsored)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { rowGap: unit2x(6), paddingTop: unit2x(10), paddingBottom: unit2x(30), backgroundColor: color.blue3 },
  bar: {
    marginTop: unit2x(14),
    marginHorizontal: unit2x(15),
    paddingRight: unit2x(12),
    borderRadius: unit2x(8),
    backgroundColor: color.white,
  },
  field: { flex: 1, columnGap: unit2x(8), padding: unit2x(8) },
  words: { ...font.baseR28, color: color.gray3 },
});
