import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { countAdClick } from '@/components/AdTracking';
import { PERSONAL_COLOR } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceLongTime } from '@/store/utils/debounce';
import { labelWithCount, toCommaNumber } from '@/store/utils/text';
import { unit2x } from '@/theme';
import { CardPicture, Names, Rating, type CardCosmetics } from './cardParts';
import { CosmeticOptionIcon } from './CosmeticOptionIcon';
import { loggingCosmeticAd } from './sponsored';

interface CosmeticsVerticalMidProps<Item> {
  /** Its `starRate` is printed as it is. */
  cosmetics: Item;
  onClick: (cosmetics: Item) => void;
  onClickReview?: (cosmetics: Item) => void;
  showReviewButton?: boolean;
  /** Its place in the list and the person's colour, for the log of a sponsored one. */
  index?: number;
  personalColorName?: string;
  /** Draws the sponsored mark. */
  isAd?: boolean;
  iconTextContainerStyle?: StyleProp<ViewStyle>;
}

/** A card of 140 points: picture and option, with the names below. */
export function CosmeticsVerticalMid<Item extends CardCosmetics>({
  cosmetics,
  onClick,
  onClickReview,
  showReviewButton = false,
  index = 0,
  personalColorName = '',
  isAd = false,
  iconTextContainerStyle,
}: CosmeticsVerticalMidProps<Item>) {
  const { brandName, name, option, starRate, reviewCount, isAdvertisement, adId } = cosmetics;
  const press = useDebouncedPress((then?: (cosmetics: Item) => void) => {
    if (isAdvertisement && adId) {
      countAdClick(adId, PERSONAL_COLOR);
      loggingCosmeticAd(cosmetics, 'PersonalColorResultEntry', index, { personalColor: personalColorName });
    }
    then?.(cosmetics);
  }, debounceLongTime());

  return (
    <View style={styles.card}>
      <Pressable role="button" onPress={() => press(onClick)}>
        <CardPicture cosmetics={cosmetics} location={PERSONAL_COLOR} size={styles.picture} style={styles.box}>
          {option && (
            <View style={styles.option}>
              <CosmeticOptionIcon option={option} iconTextContainerStyle={iconTextContainerStyle} />
            </View>
          )}
        </CardPicture>
        <Names brandName={brandName} name={name} isMarked={isAd} lines={2} nameStyle={styles.name} />
      </Pressable>
      {showReviewButton && starRate ? (
        <Pressable
          role="button"
          aria-label={labelWithCount(t('cosmetic/reviews'), reviewCount)}
          onPress={() => press(onClickReview)}
          style={styles.rating}
        >
          <Rating rate={String(starRate)} count={toCommaNumber(reviewCount ?? 0)} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: unit2x(140) },
  box: { height: unit2x(178), borderRadius: unit2x(5), marginBottom: unit2x(10) },
  picture: { width: unit2x(140), height: unit2x(140) },
  option: { height: unit2x(38), justifyContent: 'center', paddingHorizontal: unit2x(10) },
  name: { width: unit2x(120), marginTop: unit2x(2) },
  rating: { marginTop: unit2x(7), alignSelf: 'flex-start' },
});
