import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { countAdClick } from '@/components/AdTracking';
import { IsIOS } from '@/config/environment';
import { memo } from '@/platform/memo';
import { HOME } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, unit2x } from '@/theme';
import { CardPicture, Names, Rating, type CardCosmetics } from './cardParts';
import { CosmeticOptionIcon } from './CosmeticOptionIcon';
import { CosmeticsEfficacy } from './CosmeticsEfficacy';

interface CosmeticsHorizontalCardProps {
  /** Its `starRate` is in tenths, its `efficacy` names joined by commas. */
  cosmetics: CardCosmetics & { personalColorTags?: string | null; efficacy?: string | null };
  onClick: () => void;
  cosmeticsNameNumberOfLines?: number;
  customContainerStyle?: StyleProp<ViewStyle>;
  showInlineAdMark?: boolean;
}

/** A cosmetic with all that speaks for it beside its picture. */
export const CosmeticsHorizontalCard = memo(function CosmeticsHorizontalCard({
  cosmetics,
  onClick,
  cosmeticsNameNumberOfLines = 1,
  customContainerStyle,
  showInlineAdMark = true,
}: CosmeticsHorizontalCardProps) {
  const { brandName, name, option, personalColorTags, efficacy, starRate, reviewCount, isAdvertisement } =
    cosmetics;
  const press = useDebouncedPress(() => {
    if (isAdvertisement) countAdClick(cosmetics.adId, HOME);
    onClick();
  });
  return (
    <Pressable role="button" onPress={press} style={[styles.card, customContainerStyle]}>
      <CardPicture cosmetics={cosmetics} location={HOME} size={styles.picture} style={styles.box} />
      <View style={styles.texts}>
        <Names
          brandName={brandName}
          name={name}
          isMarked={showInlineAdMark && isAdvertisement}
          lines={cosmeticsNameNumberOfLines}
          nameStyle={styles.name}
        />
        {option?.name ? (
          <CosmeticOptionIcon
            option={option}
            iconStyle={styles.swatch}
            iconContainerStyle={styles.swatchBox}
            optionNameStyle={styles.grey}
            iconTextContainerStyle={styles.line}
          />
        ) : null}
        {personalColorTags ? (
          <Text numberOfLines={1} style={[styles.grey, styles.tags]}>
            {personalColorTags}
          </Text>
        ) : null}
        {efficacy ? (
          <View style={styles.line}>
            <CosmeticsEfficacy efficacy={efficacy} />
          </View>
        ) : null}
        {reviewCount ? (
          <View style={styles.rating}>
            <Rating rate={((starRate ?? 0) / 10).toFixed(1)} count={reviewCount} />
          </View>
        ) : null}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { height: unit2x(108), flexDirection: 'row' },
  box: { borderRadius: unit2x(4), marginRight: unit2x(14) },
  picture: { width: unit2x(90), height: unit2x(108) },
  texts: { flex: 1, justifyContent: 'center' },
  name: { marginTop: IsIOS ? unit2x(2) : 0 },
  line: { marginTop: unit2x(6) },
  swatch: { width: unit2x(12), height: unit2x(12), borderRadius: unit2x(6) },
  swatchBox: { marginRight: unit2x(3) },
  grey: { ...font.baseR24, lineHeight: unit2x(15), color: color.gray_400 },
  tags: { marginTop: unit2x(2) },
  rating: { marginTop: unit2x(10) },
});
