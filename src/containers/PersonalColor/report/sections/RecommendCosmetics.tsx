/*
 * Lays out the recommended cards in wrapping rows, with a link to the ranking below and a tooltip
 * for new users on top. The list arrives already merged, so nothing is sorted or filtered here.
 * Presses go up through callbacks with the whole card, or with the colour's code for the ranking.
 * Opening a card or pressing the tooltip hides it until the section is mounted again.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { NewUserTooltip } from '@/components/Tooltip/NewUserTooltip';
import { CosmeticsVerticalMid } from '@/entities/cosmetic/CosmeticsVerticalMid';
import { isNewUserInDay } from '@/store/session';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { keyOf, type RecommendedCard } from '../recommendations';
import { NavigationButton, SIDE, Title } from './parts';

interface RecommendCosmeticsProps {
  personalColorCode: string;
  personalColorName: string;
  recommendedCosmetics: RecommendedCard[];
  onClickItem: (card: RecommendedCard) => void;
  onClickStarButton: (card: RecommendedCard) => void;
  onClickRankButton: (code: string) => void;
}

export function RecommendCosmetics({
  personalColorCode,
  personalColorName,
  recommendedCosmetics,
  onClickItem,
  onClickStarButton,
  onClickRankButton,
}: RecommendCosmeticsProps) {
  // The function itself is passed, so React calls it once, on the first render. It comes before
  // the early return because hooks must run even while the list is empty.
  const [hasTooltip, setTooltip] = useState(isNewUserInDay);
  if (recommendedCosmetics.length === 0) return null;

  // Wraps the card press alone; the review button goes straight to its callback and leaves the
  // tooltip up.
  function open(card: RecommendedCard) {
    setTooltip(false);
    onClickItem(card);
  }

  return (
    <View style={styles.section}>
      <Title accent={personalColorName}>{t('personalColor/result/recommendTitle')}</Title>
      <View style={styles.cards}>
        {recommendedCosmetics.map((card, index) => (
          <CosmeticsVerticalMid
            key={keyOf(card)}
            cosmetics={card}
            index={index}
            personalColorName={personalColorName}
            isAd={card.isAdvertisement}
            showReviewButton
            onClick={open}
            onClickReview={onClickStarButton}
          />
        ))}
      </View>
      {hasTooltip && (
        <Pressable
          role="button"
          aria-label={t('personalColor/result/closeTip')}
          onPress={() => setTooltip(false)}
          style={styles.tooltip}
        >
          <NewUserTooltip position="personalColor" />
        </Pressable>
      )}
      <NavigationButton
        buttonText={t('personalColor/result/more/title', personalColorName)}
        onClick={() => onClickRankButton(personalColorCode)}
      />
    </View>
  );
}

/**
 * The tooltip's place is counted from the section's corner, so a change to the title's height or
 * the margin above the cards shifts what lies under it.
 */
const styles = StyleSheet.create({
  section: { marginTop: unit2x(50) },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: unit2x(40),
    marginHorizontal: SIDE,
    marginTop: unit2x(20),
    marginBottom: unit2x(40),
  },
  tooltip: { position: 'absolute', top: unit2x(198), left: unit2x(160) },
});
