/*
 * Chooses the buttons at the foot of the matching popup: one back to the missions while some are
 * missing, two ways onward once all are done. A short device gets a lower layout, without the hint
 * and with the two buttons side by side.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Pill } from '../CardModal';

interface CompletedPopupButtonProps {
  isShortDevice: boolean;
  completedMission: boolean;
  onClickGoToShoppingMoney: () => void;
  onClickGoToDailyCheck: () => void;
  onClickOnboardingMission: () => void;
}

/**
 * The rest pattern gathers the three handlers in `on`, leaving the two flags as names of their
 * own.
 */
export function CompletedPopupButton({ isShortDevice, completedMission, ...on }: CompletedPopupButtonProps) {
  if (!completedMission) {
    return (
      <View style={styles.column}>
        {!isShortDevice && (
          <View style={styles.hint}>
            <Image source={images.check_20_selected} style={styles.check} />
            <Text style={styles.hintText}>{t('matching/onboarding/popup/desc')}</Text>
          </View>
        )}
        <Pill
          tone="light"
          text={t('matching/onboarding/popup/button')}
          onPress={on.onClickOnboardingMission}
        />
      </View>
    );
  }
  // A short device reads keys such as `matching/onboarding/popup/button/shopping/short`, so each
  // of these two texts needs a short variant beside the full one.
  const suffix = isShortDevice ? '/short' : '';
  // On a taller device this is `false`, which React Native ignores as a style.
  const size = isShortDevice && styles.narrow;
  return (
    <View style={isShortDevice ? styles.row : styles.column}>
      <Pill
        tone="dark"
        text={t(`matching/onboarding/popup/button/shopping${suffix}`)}
        onPress={on.onClickGoToShoppingMoney}
        style={size}
      />
      <Pill
        tone="light"
        text={t(`matching/onboarding/popup/button/dailyCheck${suffix}`)}
        onPress={on.onClickGoToDailyCheck}
        style={size}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', rowGap: unit2x(10) },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  narrow: { width: unit2x(130) },
  hint: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4) },
  check: { width: unit2x(12), height: unit2x(12) },
  hintText: { ...font.baseR24, color: color.gray3 },
});
