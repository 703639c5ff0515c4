/*
 * Draws one found cosmetic as a card: picture, names, sale status, rating and options, with review
 * snippets below. The card keeps no state and hands its record back through the callbacks it was
 * given. Each part decides by itself whether it has anything to show, so a sparse record simply
 * gives a shorter card.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { Veil } from '@/entities/cosmetic/cardParts';
import { keyOfCosmetic } from '@/entities/cosmetic/identity';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { attachWebCache } from '@/store/webCache';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { markedSpan, markedWords } from '../model/marks';
import type { FoundCosmetics } from '../model/records';
import { MatchingFlag, OnSaleBadge, VideoCount } from '../parts/goodsMarks';
import { MarkedText } from '../parts/MarkedText';
import { Tap } from '../parts/Tap';

/**
 * Takes the record as an argument, so one function can serve all rows and need not be made anew
 * for each.
 */
type Press = (cosmetic: FoundCosmetics) => void;

interface SearchedCosmeticsCardProps {
  cosmetic: FoundCosmetics;
  onPressItem: Press;
  onPressMatching: Press;
  onPressReview: Press;
}

export const keyOfCosmetics = ({ id }: FoundCosmetics) => keyOfCosmetic(id);

/**
 * memo pays off only while the record and the three callbacks stay the same between renders, so
 * pass stable functions rather than new ones from renderItem.
 */
export const SearchedCosmeticsCard = memo(function SearchedCosmeticsCard({
  cosmetic,
  onPressItem,
  onPressMatching,
  onPressReview,
}: SearchedCosmeticsCardProps) {
  // The flag and the review section stand beside the pressable row and not inside it, so pressing
  // them does not open the cosmetic as well. The flag comes after the row in order to lie over the
  // picture, 4 from the left and the top of the card.
  return (
    <View style={styles.card}>
      <Tap role="link" onPress={() => onPressItem(cosmetic)} style={styles.row}>
        <View style={styles.picture}>
          <CachedImage source={attachWebCache(cosmetic.thumbnail)} style={StyleSheet.absoluteFill} />
          <Veil />
        </View>
        <View style={styles.texts}>
          <View style={styles.head}>
            <View style={layout.flex}>
              <Text numberOfLines={1} style={styles.brand}>
                {cosmetic.brandName}
              </Text>
              <Text numberOfLines={2} style={styles.name}>
                {cosmetic.name}
              </Text>
            </View>
            <SaleStatusSticker code={cosmetic.saleType} isOnCommerce={cosmetic.isSaleOnCommerce} />
          </View>
          <Option
            currentStar={cosmetic.starRate}
            reviewCount={cosmetic.reviewCount}
            videoCount={cosmetic.videoCount}
            optionNames={cosmetic.optionNames}
            personalColorTags={cosmetic.personalColorNames}
          />
        </View>
      </Tap>
      {cosmetic.canDoCosmeticMatching && (
        <MatchingFlag onPress={() => onPressMatching(cosmetic)} style={styles.flag} />
      )}
      <ReviewSection
        reviews={cosmetic.reviewTag}
        hasOption={!!cosmetic.optionNames}
        onClickButton={() => onPressReview(cosmetic)}
      />
    </View>
  );
});

/**
 * At most one mark: being on sale in the shop goes before the sale type.
 */
function SaleStatusSticker({
  code,
  isOnCommerce,
}: {
  code: FoundCosmetics['saleType'];
  isOnCommerce: boolean;
}) {
  if (isOnCommerce) return <OnSaleBadge />;
  // 'else' draws nothing. Any other code is itself the key of its text, so a new code needs a text
  // of the same name.
  return code !== 'else' && <Text style={styles.sticker}>{t(code)}</Text>;
}

interface OptionProps extends Pick<FoundCosmetics, 'reviewCount' | 'videoCount' | 'optionNames'> {
  currentStar: number;
  personalColorTags: FoundCosmetics['personalColorNames'];
}

/**
 * The rating needs both a star rate and reviews: 4.5 with 120 reviews reads "4.5 (120)", while 4.5
 * with 0 reviews shows no star at all. The names are turned into booleans with `!!`, because an
 * empty string would otherwise be put straight into a View, where text is not allowed. Options are
 * marked in red and personal colors with a yellow background.
 */
const Option = ({ currentStar, reviewCount, videoCount, optionNames, personalColorTags }: OptionProps) => (
  <>
    {currentStar > 0 && reviewCount > 0 && (
      <View style={layout.flexRow}>
        <Image source={images.ic_28_star_yellow} style={styles.star} />
        <Text style={styles.rate}>
          {currentStar}
          <Text style={styles.count}>{` (${reviewCount})`}</Text>
        </Text>
      </View>
    )}
    <VideoCount count={videoCount} />
    {!!optionNames && (
      <MarkedText
        runs={markedSpan(`${t('searchText20')} | ${optionNames}`)}
        markStyle={styles.red}
        style={styles.line}
      />
    )}
    {!!personalColorTags && (
      <MarkedText runs={markedWords(personalColorTags)} markStyle={styles.yellow} style={styles.line} />
    )}
  </>
);

interface ReviewSectionProps {
  reviews: FoundCosmetics['reviewTag'];
  /**
   * Picks the longer or shorter route to the same reviews: it changes only the label and the
   * padding of the button.
   */
  hasOption: boolean;
  onClickButton: () => void;
}

/**
 * Shows the snippets on the left and one button for all of them on the right. The index can serve
 * as key because the snippets hold no state.
 */
function ReviewSection({ reviews, hasOption, onClickButton }: ReviewSectionProps) {
  // Covers a missing list as well as an empty one. The button and the dividing line go too.
  if (!reviews?.length) return null;
  return (
    <View style={styles.reviews}>
      <View style={styles.snippets}>
        {reviews.map(({ tag, text }, index) => (
          <Text key={index} numberOfLines={1} style={styles.snippet}>
            {!!tag && <Text style={c.primary_skyblue}>{`${tag} `}</Text>}
            {text}
          </Text>
        ))}
      </View>
      <Tap onPress={onClickButton} style={[styles.button, hasOption && styles.narrowButton]}>
        <Text style={styles.buttonText}>
          {t(hasOption ? 'search/cosmetics/button/reviewByOption' : 'search/cosmetics/button/review')}
        </Text>
      </Tap>
    </View>
  );
}

/**
 * `picture` clips the image and its veil to the rounded corners, and `sticker` needs `overflow`
 * for its own. `snippets` takes the width that the button leaves. `narrowButton` follows `button`
 * in the array and cuts the side padding from 12 to 6.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: unit2x(15) },
  row: { flexDirection: 'row', columnGap: unit2x(15) },
  picture: { width: unit2x(100), height: unit2x(100), borderRadius: unit2x(5), overflow: 'hidden' },
  flag: { left: unit2x(4) },
  texts: { flex: 1, rowGap: unit2x(4) },
  head: { flexDirection: 'row', alignItems: 'flex-start', columnGap: unit2x(4) },
  brand: { ...font.baseB28, color: color.black3 },
  name: { ...font.baseR28, color: color.black3 },
  sticker: {
    ...font.baseR24,
    padding: unit2x(4),
    borderRadius: unit2x(3),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  star: { width: unit2x(12), height: unit2x(12), marginRight: unit2x(4) },
  rate: { ...font.baseB24, color: color.black3 },
  count: { ...font.baseR24, color: color.gray_400 },
  line: { ...font.baseR26, color: color.gray_400 },
  red: { color: '#e0283c' },
  yellow: { color: color.gray_800, backgroundColor: '#fffb4c' },
  reviews: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(15),
    marginTop: unit2x(12),
    paddingTop: unit2x(12),
    borderTopWidth: unit2x(1),
    borderTopColor: color.gray_50,
  },
  snippets: { flex: 1, rowGap: unit2x(2) },
  snippet: { ...font.baseR26, color: color.gray_800 },
  button: {
    paddingHorizontal: unit2x(12),
    paddingVertical: unit2x(10),
    borderWidth: unit2x(1),
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
  },
  narrowButton: { paddingHorizontal: unit2x(6), paddingVertical: unit2x(9) },
  buttonText: { ...font.baseB26, color: color.black3 },
});
