import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { StripBanner } from '@/components/Banners/StripBanner';
import { Gradient } from '@/components/Drawing/Gradient';
import { outOfReach } from '@/platform/focus';
import { bannerCode } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import { Button, look } from '../../parts';
import type { Report } from '../analysis';
import { INGREDIENTS_TAB, type IngredientsTabId } from '../ingredients/Tabs';
import { MatchingCosmetic, MatchingDescription } from './introduction';
import { ClinicalInfo, MatchingEfficacy, NotMatchedEfficacy, WarningEfficacy } from './sections';

interface EfficacyInfoProps {
  cosmeticInfo: Report['info'];
  ingredientAnalysis: Report['ingredientAnalysis'];
  /** Where the cosmetic has a matching discount. */
  eventCard: ReactNode;
  startAnimation: boolean;
  showIngredientCheckButton: boolean;
  /** Cut short and veiled, for people who only guessed their skin type. */
  simpleInfo: boolean;
  onClickInfoIcon: () => void;
  onClickIngredientCheckButton: (tab: IngredientsTabId) => void;
  onRegisterViewHeight: (index: number, height: number) => void;
  onClickShortcut: () => void;
}

/** The reasons for a score: what the skin needs, what the cosmetic has, and what speaks against it. */
export function CosmeticMatchingEfficacyInfo({
  cosmeticInfo,
  ingredientAnalysis: analysis,
  eventCard,
  startAnimation,
  showIngredientCheckButton,
  simpleInfo,
  onClickInfoIcon,
  onClickIngredientCheckButton: openIngredients,
  onRegisterViewHeight,
  onClickShortcut,
}: EfficacyInfoProps) {
  const hasNeeds = analysis.usefulEfficacyIds.length > 0;
  return (
    <View style={[styles.block, simpleInfo && styles.cut]}>
      <View onLayout={({ nativeEvent }) => onRegisterViewHeight(1, nativeEvent.layout.height)}>
        <MatchingCosmetic
          cosmeticInfo={cosmeticInfo}
          headerTitle={analysis.matchingCosmeticTitle}
          onClickInfoIcon={onClickInfoIcon}
        />
        {eventCard}
        <MatchingDescription
          title={analysis.skinTypeDescriptionTitle}
          usefulEfficacyList={analysis.usefulEfficacyIds}
        />
      </View>
      <View {...outOfReach(simpleInfo)} style={look.sides}>
        {hasNeeds && (
          <MatchingEfficacy
            matchingEfficacyList={analysis.matchingEfficacy}
            startAnimation={startAnimation}
            onShowIngredients={
              showIngredientCheckButton ? () => openIngredients(INGREDIENTS_TAB.INGREDIENTS) : undefined
            }
            onHeight={(height) => onRegisterViewHeight(2, height)}
          />
        )}
        <WarningEfficacy
          warningEfficacyList={analysis.warningIngredients}
          onReadMore={() => openIngredients(INGREDIENTS_TAB.WARN_INGREDIENTS)}
        />
        <ClinicalInfo clinicalList={analysis.clinicalList} />
        {hasNeeds && <NotMatchedEfficacy notMatchEfficacyList={analysis.notMatchingEfficacyIds} />}
        <Text style={[look.note, look.centred]}>{t('cosmetic/matching/result/matched/desc')}</Text>
        <StripBanner
          bannerCode={bannerCode.cosmeticMatchingResultBanner}
          customStyle={styles.banner}
          customCarouselStyle={styles.banners}
          sliderWidth={unit2x(330)}
          itemWidth={unit2x(330)}
          hideSpace
        />
      </View>
      {simpleInfo && (
        <View style={styles.veil}>
          <Gradient colors={['#ffffff00', '#fffffff2']} style={styles.fading} />
          <View style={styles.offer}>
            <Text style={[look.title, look.centred]}>
              {t(
                eventCard
                  ? 'cosmetic/matching/lite/blur/text/matchingDiscount'
                  : 'cosmetic/matching/lite/blur/text',
              )}
            </Text>
            <Button
              title={t('goingSkinMatching/modal/guide/btn/wantMatching')}
              fill={color.matching_blue}
              onPress={onClickShortcut}
              style={styles.button}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: unit2x(30), paddingBottom: unit2x(40) },
  cut: { height: unit2x(904), overflow: 'hidden' },
  banner: { width: unit2x(330), height: unit2x(180), borderRadius: 0 },
  banners: { marginTop: unit2x(50), borderRadius: unit2x(5), overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, top: unit2x(224) },
  fading: { height: unit2x(220) },
  offer: {
    flex: 1,
    alignItems: 'center',
    rowGap: unit2x(20),
    paddingTop: unit2x(80),
    backgroundColor: '#fffffff2',
  },
  button: { width: unit2x(250), borderRadius: unit2x(8) },
});
