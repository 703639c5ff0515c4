/*
 * Shows a pressable bar whose carousel turns through one line for each matching still to do,
 * beside a chip with the points still to earn. Both come from the same onboarding progress, and a
 * press anywhere on the bar opens the onboarding.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { RichText } from '@/components/RichText';
import { hasMission } from '@/entities/mission/context';
import { MAX_POINT, onTimeOverOnboardingMission } from '@/entities/mission/matchOnboarding';
import { matchTypes } from '@/entities/mission/onboarding/matchings';
import { useOnboardingProgress, useOpenOnboarding } from '@/entities/mission/onboarding/useOnboarding';
import { moneyWon } from '@/entities/product/formats';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

/** Reminds a new member of the matching mission while it is open: of the matchings that are left. */
export function MatchingOnboardingButton() {
  const isOpen = useAppSelector(hasMission);
  const progress = useOnboardingProgress();
  const open = useOpenOnboarding('Home');
  // This exit has to stay below the hooks, which must run in the same order on every render. The
  // time check is a plain call, so it is made anew only when something else causes a render.
  if (!isOpen || progress.closeEvent || onTimeOverOnboardingMission()) return null;

  // Yields the one-based numbers that end the text keys: with three types and the second done, the
  // lines are [1, 3]. The order of `matchTypes` therefore decides which text belongs to which
  // matching. The joined list is also the carousel's key, so finishing a matching mounts a new
  // carousel instead of changing the data under a running one.
  const lines = matchTypes.flatMap((type, index) => (progress[type] ? [] : [index + 1]));
  const invitation = t('home/matching/onboarding/desc', moneyWon(MAX_POINT - progress.totalPoint));
  return (
    <Pressable role="link" aria-label={invitation} onPress={open} style={styles.bar}>
      <Carousel
        key={lines.join()}
        data={lines}
        vertical
        loop
        scrollEnabled={false}
        autoplayInterval={1800}
        width={unit2x(200)}
        height={unit2x(20)}
        renderItem={({ item }) => (
          <RichText text={t(`home/matching/onboarding/desc/${item}`)} style={styles.line} />
        )}
      />
      <Text style={styles.chip}>{invitation}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: unit2x(50),
    paddingHorizontal: unit2x(15),
    backgroundColor: color.primary_pink,
  },
  line: { ...font.baseB28, lineHeight: unit2x(20), color: color.white },
  chip: {
    ...font.baseB24,
    lineHeight: unit2x(28),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(14),
    overflow: 'hidden',
    color: color.primary_pink,
    backgroundColor: color.white,
  },
});
