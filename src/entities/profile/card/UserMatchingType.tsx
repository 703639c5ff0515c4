/*
 * Shows a person's personal colour and skin type as two chips that lead onward. The ids are
 * resolved to results by hooks, and each chip gets its name, picture and target from its result.
 * On the own page a missing result still has a chip, which offers the test; on another person's
 * page it has none. With both results, the own page also gets an arrow to the matching.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { t } from '@/store/texts';
import { getPersonalColorResultImage } from '@/store/urls/media';
import { bg, c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { usePersonalColor } from '../../personalColor/usePersonalColor';
import { useSkinType } from '../../skinType/useSkinType';

/** Only the own page falls back on the colour that this phone keeps. */
export const useProfileColor = (id: string | null | undefined, isMyQiv: boolean) =>
  usePersonalColor(id ?? (isMyQiv ? undefined : ''));

interface ChipProps {
  /**
   * The result's name, or the name of the test while there is no result.
   */
  name: string;
  /** Only a result has one. */
  image?: string;
  onPress: () => void;
}

/**
 * The picture also decides the look: with one the chip is white with dark text, without one it is
 * grey with a blank icon.
 */
const Chip = ({ name, image, onPress }: ChipProps) => (
  <Pressable role="link" onPress={onPress} style={[styles.chip, image ? bg.white : bg.gray_150]}>
    <CachedImage source={image ? { uri: image } : images.icon_blank_type} style={styles.icon} />
    <Text numberOfLines={1} style={[styles.label, image ? c.gray_850 : c.gray_400]}>
      {name}
    </Text>
  </Pressable>
);

interface UserMatchingTypeProps {
  isMyQiv?: boolean;
  personalColorId?: string | null;
  /**
   * May be NaN: UserProfile converts with Number, which makes NaN of a missing result.
   */
  skinTypeId: number;
}

/** A result leads to its ranking; on the own page a missing one leads to its test. */
export function UserMatchingType({ isMyQiv = true, personalColorId, skinTypeId }: UserMatchingTypeProps) {
  const navigation = useNavigation();
  // For another person without a colour the hook gets '' and not undefined, so the phone's own
  // colour can't show up on their page.
  const tone = useProfileColor(personalColorId, isMyQiv);
  const skin = useSkinType(skinTypeId);
  // A category id opens its ranking, and undefined opens the test. The skin's id is padded to two
  // digits, so '3' becomes '03'. One debounce serves both chips.
  const open = useDebouncedPress(
    (cateId: string | undefined, test: 'PersonalColor' | 'SkinMatchingIntroduction') =>
      cateId ? navigation.navigate('Rank', { cateId }) : stack.push(test),
  );
  const openMatching = useDebouncedPress(() => navigation.navigate('Matching'));

  // Returning null spares the card an empty row with its gap. The check stands below the hooks
  // because they must run on every render.
  if (!isMyQiv && !tone && !skin) return null;
  return (
    <View style={styles.row}>
      {(isMyQiv || tone) && (
        <Chip
          name={tone?.name ?? t('profile/personalColor')}
          image={tone ? getPersonalColorResultImage(tone.code) : undefined}
          onPress={() => open(tone?.code, 'PersonalColor')}
        />
      )}
      {(isMyQiv || skin) && (
        <Chip
          name={skin?.name ?? t('profile/skinType')}
          image={skin?.image}
          onPress={() => open(skin?.baseId.padStart(2, '0'), 'SkinMatchingIntroduction')}
        />
      )}
      {isMyQiv && tone && skin && (
        <Pressable role="link" aria-label={t('matching')} onPress={openMatching} style={styles.more}>
          <Image source={images.ic_8_next_right} style={styles.arrow} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * Shared by the chips and the arrow button; half of it as radius rounds the chips' ends and makes
 * the button a circle.
 */
const height = unit2x(30);

const styles = StyleSheet.create({
  row: { ...layout.flexRow, gap: unit2x(6) },
  chip: {
    ...layout.flexRow,
    flexShrink: 1,
    height,
    gap: unit2x(5),
    paddingLeft: unit2x(5),
    paddingRight: unit2x(10),
    borderRadius: height / 2,
  },
  icon: { width: unit2x(20), height: unit2x(20), borderRadius: unit2x(10) },
  label: { ...font.baseM24, flexShrink: 1 },
  more: { ...layout.center, width: height, height, borderRadius: height / 2, backgroundColor: color.white },
  arrow: { width: unit2x(8), height: unit2x(8) },
});
