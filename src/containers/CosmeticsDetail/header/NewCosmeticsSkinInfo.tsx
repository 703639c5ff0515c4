/*
 * Shows what a cosmetic does for the skin: up to three coloured chips with its effects, and a
 * button that leads to the matching. Both parts are optional and depend on the data passed in. The
 * button is exported because the ingredients page uses it too, there with a fixed text.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BlinkingAnimatedText } from '@/components/Animation/BlinkingAnimatedText';
import { Looping } from '@/components/Animation/Looping';
import { Icon } from '@/components/Pictures/Icon';
import type { Efficacy } from '@/entities/cosmetic/efficacy';
import { ICON_DURATION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

interface SkinInfoProps {
  isPossibleCosmeticMatching: boolean;
  /**
   * Null or undefined leaves out the whole row, title included.
   */
  skinEfficacyInfo?: readonly Efficacy[] | null;
  onClickGoToCosmeticMatching: () => void;
}

/**
 * The chips are the first three in the order given, without sorting here. The name is the key, so
 * it must not repeat among them.
 */
export const NewCosmeticsSkinInfo = ({
  isPossibleCosmeticMatching,
  skinEfficacyInfo,
  onClickGoToCosmeticMatching,
}: SkinInfoProps) => (
  <View style={styles.block}>
    {skinEfficacyInfo && (
      <View style={[layout.flexRow, styles.efficacies]}>
        <Text style={styles.title}>{t('cosmetics/ingredient/core/efficacy')}</Text>
        {skinEfficacyInfo.slice(0, 3).map(({ efficacyName, color: backgroundColor }) => (
          <View key={efficacyName} style={[styles.chip, { backgroundColor }]}>
            <Text style={styles.name}>{efficacyName}</Text>
          </View>
        ))}
      </View>
    )}
    {isPossibleCosmeticMatching && (
      <CosmeticsSkinMatchingButton onClickGoToCosmeticMatching={onClickGoToCosmeticMatching} />
    )}
  </View>
);

/**
 * The icon rises by 1 at a quarter of the cycle, sinks by 1 at three quarters and rests at both
 * ends, so the repeats join without a jump. It stops after 30 cycles, which is 60 times
 * ICON_DURATION.
 */
const bob = {
  animationName: { '25%': { transform: [{ translateY: -1 }] }, '75%': { transform: [{ translateY: 1 }] } },
  animationDuration: 2 * ICON_DURATION,
  animationIterationCount: 30,
} as const;

const TURNS = { repeatCount: 5, showDuration: 3600, changeDuration: 400 };

/** Leads to the matching of a cosmetic. Without a text of its own it moves, and has two that take turns. */
export function CosmeticsSkinMatchingButton({
  onClickGoToCosmeticMatching,
  text,
}: Pick<SkinInfoProps, 'onClickGoToCosmeticMatching'> & { text?: string }) {
  // A given text means a still icon and a plain label; an empty one counts as not given. The
  // handler is called through an arrow function so that it does not receive the press event as an
  // argument.
  return (
    <Pressable role="button" onPress={() => onClickGoToCosmeticMatching()} style={styles.button}>
      <Looping animation={text ? undefined : bob}>
        <Icon name="cosmeticMatching_icon" size={30} />
      </Looping>
      {text ? (
        <Text style={styles.label}>{text}</Text>
      ) : (
        <BlinkingAnimatedText
          textList={['cosmetics/matching/button/title/1', 'cosmetics/matching/button/title/2']}
          animationConfig={TURNS}
          textStyle={styles.label}
        />
      )}
    </Pressable>
  );
}

/**
 * The corner radius of 22 is half the button's height of 44, which makes its ends round; change
 * the two together.
 */
const styles = StyleSheet.create({
  block: { gap: unit2x(16), paddingVertical: unit2x(20), paddingHorizontal: unit2x(15) },
  efficacies: { justifyContent: 'center', flexWrap: 'wrap', gap: unit2x(8) },
  title: { ...font.baseB28, color: color.gray_850, marginRight: unit2x(2) },
  chip: {
    height: unit2x(29),
    justifyContent: 'center',
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(5),
  },
  name: { ...font.baseM26, color: color.gray_850 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(8),
    height: unit2x(44),
    borderRadius: unit2x(22),
    borderWidth: unit2x(1.5),
    borderColor: color.gray_850,
  },
  label: { ...font.baseB30, color: color.gray_850 },
});
