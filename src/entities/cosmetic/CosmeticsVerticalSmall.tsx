import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { countAdClick } from '@/components/AdTracking';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { HOME } from '@/store/constants/ads';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CardPicture, Names, type CardCosmetics } from './cardParts';
import { CosmeticOptionIcon } from './CosmeticOptionIcon';

interface CosmeticsVerticalSmallProps {
  cosmetics: CardCosmetics & { isLiked?: boolean };
  onClick: () => void;
  showLike?: boolean;
  onClickLike?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
}

/** A card of 90 points, for rows and grids. */
export function CosmeticsVerticalSmall({
  cosmetics,
  onClick,
  showLike = false,
  onClickLike,
  customContainerStyle,
}: CosmeticsVerticalSmallProps) {
  const { brandName, name, option, isAdvertisement, isLiked = false } = cosmetics;
  const press = useDebouncedPress(() => {
    if (isAdvertisement) countAdClick(cosmetics.adId, HOME);
    onClick();
  }, debounceDefaultTime());
  const pressLike = useDebouncedPress(() => onClickLike?.());

  return (
    <View style={[styles.card, customContainerStyle]}>
      <Pressable role="button" onPress={press}>
        <CardPicture cosmetics={cosmetics} location={HOME} size={styles.picture} style={styles.box}>
          {option?.name ? (
            <CosmeticOptionIcon
              option={option}
              iconStyle={styles.swatch}
              iconContainerStyle={styles.swatchBox}
              optionNameStyle={styles.optionName}
              iconTextContainerStyle={styles.option}
            />
          ) : null}
        </CardPicture>
        <View style={showLike && styles.narrow}>
          <Names brandName={brandName} name={name} isMarked={isAdvertisement} lines={2} />
        </View>
      </Pressable>
      {showLike && (
        <ToggleMark
          label={t('rank/like')}
          isOn={isLiked}
          on={images.icon_like_pink}
          off={images.icon_like_black}
          size={16}
          hitSlop={getHitslop(10, 10, 20, 20)}
          onPress={pressLike}
          style={styles.like}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: unit2x(90), minHeight: unit2x(170) },
  box: { height: unit2x(120), borderRadius: unit2x(5), marginBottom: unit2x(8) },
  picture: { width: unit2x(90), height: unit2x(90) },
  option: { height: unit2x(30), maxWidth: unit2x(74), paddingTop: unit2x(4), paddingBottom: unit2x(10) },
  swatch: { width: unit2x(10), height: unit2x(10), borderRadius: unit2x(5) },
  swatchBox: { marginLeft: unit2x(5), marginRight: unit2x(2) },
  optionName: { ...font.baseR22, color: color.gray_400 },
  narrow: { width: unit2x(70) },
  like: { position: 'absolute', top: unit2x(128), right: 0 },
});
