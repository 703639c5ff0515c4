/*
 * Shows one group of suggested cosmetics as a carousel of pages, with a title built from the
 * user's type and concerns. A card offers two ways on, to the product's details or to matching it,
 * and both handlers here navigate and report the tap. Advertised items take a separate counting
 * path from ordinary ones, so the advertising figures and the report's own click events stay
 * apart.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { countAdClick } from '@/components/AdTracking';
import { Carousel } from '@/components/Carousel';
import { SnapProgress, type SnapProgressHandle } from '@/components/Parallax';
import { loggingCosmeticAd } from '@/entities/cosmetic/sponsored';
import { getSkinConcernTextFromSkinType } from '@/entities/skinType/skinType';
import { SKIN_RESULT } from '@/store/constants/ads';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import type { SectionProps } from '../data';
import { logCosmetics } from '../logs';
import type { SuggestCosmetic, SuggestSection } from '../suggestions';
import { CosmeticsSkinMatchingCard } from './CosmeticsSkinMatchingCard';
import { sectionStyles, withConcerns } from './parts';

const goToCosmeticsDetail = ({ id: { shopId, goodsNo } }: SuggestCosmetic) =>
  navigation.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: 0 });

export function CosmeticsSection({
  result,
  section: { titleKey, desc, pages },
}: SectionProps & { section: SuggestSection }) {
  // The carousel pushes its index straight into the indicator through this handle, so a swipe does
  // not render the whole section again. With a single page the indicator is not mounted and the
  // handle stays null, hence the optional call.
  const progress = useRef<SnapProgressHandle>(null);
  const { typeMeans, concernTypeText, skinType } = result;
  // The translated title serves twice, as the visible label and as the section name in the click
  // log, so the logged value follows the app's language.
  const cosmeticCategory = t(titleKey);

  // The place is the card's position within its page, not in the whole group: the first card of
  // the second page is again 0. An item without an ad id skips the ad counter but still reaches
  // the cosmetic ad log.
  function countClick(item: SuggestCosmetic, place: number) {
    if (item.adId) countAdClick(item.adId, SKIN_RESULT);
    loggingCosmeticAd(item, 'SkinMatchingResult', place, {
      skin_name: typeMeans.name,
      skinConcern: getSkinConcernTextFromSkinType(skinType),
    });
  }

  // A tap is recorded in one of two ways, never both: as an ad click for advertised items, or as a
  // report click with the category for the others.
  function handleClick(item: SuggestCosmetic, place: number) {
    goToCosmeticsDetail(item);
    if (item.isAdvertisement) countClick(item, place);
    else logCosmetics(item, cosmeticCategory);
  }

  // Here an ad is counted only if it also has an id, which is stricter than for a tap on the card.
  // Ordinary items are not logged at this point; the next screen learns from isAd which kind it
  // was given.
  function onMatching(item: SuggestCosmetic, place: number) {
    if (item.isAdvertisement && item.adId) countClick(item, place);
    navigation.push('GoingCosmeticMatching', {
      shopId: item.id.shopId,
      goodsNo: item.id.goodsNo,
      type: 'skinmatch',
      isAd: item.isAdvertisement,
    });
  }

  // In the title, a space is added after the names only when there is a concern text, because an
  // empty text yields an empty string and not a space. The final trim covers a type without a
  // name.
  return (
    <View style={styles.section}>
      <Text style={styles.tip}>
        <Text style={c.primary_pink}>{t('skinMatching/result/cosmetic/tip')}</Text> {cosmeticCategory}
      </Text>
      <Text role="heading" numberOfLines={2} style={styles.title}>
        {t(
          'skinMatching/result/suggestCosmetic/title',
          withConcerns(typeMeans.name, concernTypeText) + (concernTypeText && ' '),
        ).trim()}
      </Text>
      <Text style={[sectionStyles.text, c.white]}>{desc}</Text>
      <Carousel
        data={pages}
        width={unit2x(360)}
        height={unit2x(292)}
        onIndexChange={(index) => progress.current?.set(index)}
        renderItem={({ item: page }) => (
          <View style={styles.page}>
            {page.map((item, place) => (
              <CosmeticsSkinMatchingCard
                key={place}
                cosmetics={item}
                onClick={() => handleClick(item, place)}
                onMatching={() => onMatching(item, place)}
              />
            ))}
          </View>
        )}
      />
      {pages.length > 1 && (
        <SnapProgress ref={progress} max={pages.length} backgroundColor="rgba(255, 255, 255, 0.15)" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    gap: unit2x(12),
    paddingVertical: unit2x(32),
    backgroundColor: color.black3,
  },
  tip: {
    ...font.baseB26,
    paddingHorizontal: unit2x(14),
    paddingVertical: unit2x(6),
    borderRadius: unit2x(16),
    color: color.white,
    backgroundColor: color.gray_800,
  },
  title: {
    ...font.baseB34,
    lineHeight: unit2x(25),
    paddingHorizontal: unit2x(15),
    color: color.white,
    textAlign: 'center',
  },
  page: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(17),
    paddingTop: unit2x(6),
  },
});
