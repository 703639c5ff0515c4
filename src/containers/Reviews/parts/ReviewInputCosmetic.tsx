/*
 * Lays out a cosmetic's picture beside its brand, name and option, with an optional link for
 * changing the option. It keeps no state: the choice comes in through `currentCosmeticOption`, and
 * a press on the link is only reported. The option's own picture, if it has one, is handed to
 * `getGoodsRepImage` along with the two goods numbers.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { ReviewOptionChip, type OptionLook } from '@/entities/review/parts';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';

interface ReviewInputCosmeticProps {
  /**
   * The two numbers are needed for the picture and the option chip. Brand and name may be missing;
   * their lines are then drawn without text.
   */
  goods: { shopId: number; goodsNo: number; brand?: string; name?: string };
  currentCosmeticOption?: OptionLook & { chasu: number; goodsChasuImg?: string | null };
  /** False where the option is fixed, or the cosmetic has none. */
  showOptionSelect?: boolean;
  /**
   * Goes together with `showOptionSelect`: the link is drawn by that flag alone, so a caller that
   * sets it should pass this too.
   */
  onClickChangeOption?: () => void;
  changeText?: string;
}

/** The cosmetic that is being reviewed, with its option. */
export const ReviewInputCosmetic = ({
  goods: { shopId, goodsNo, brand, name },
  currentCosmeticOption: option,
  showOptionSelect,
  onClickChangeOption,
  changeText = t('reviewInput/change/option'),
}: ReviewInputCosmeticProps) => (
  <View style={styles.row}>
    <CachedImage
      source={{ uri: getGoodsRepImage(shopId, goodsNo, option?.goodsChasuImg) }}
      style={styles.picture}
    />
    <View style={layout.flex}>
      <Text numberOfLines={1} style={[styles.name, font.baseB28]}>
        {brand}
      </Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {option && (
        <ReviewOptionChip
          shopId={shopId}
          goodsNo={goodsNo}
          chasu={option.chasu}
          option={option}
          numberOfLines={2}
        />
      )}
      {showOptionSelect && (
        <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClickChangeOption} style={styles.change}>
          <Text style={styles.link}>{changeText}</Text>
        </Pressable>
      )}
    </View>
  </View>
);

/**
 * `name` serves both lines. The brand adds its bold font after it in the style list, and that
 * order is what lets the bold font win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(15) },
  picture: { width: unit2x(80), height: unit2x(80), borderRadius: unit2x(5) },
  name: { ...font.baseR28, ...line2x(20), color: color.black3 },
  change: { alignSelf: 'flex-start', marginTop: unit2x(3) },
  link: { ...font.baseM26, color: color.primary_skyblue },
});
