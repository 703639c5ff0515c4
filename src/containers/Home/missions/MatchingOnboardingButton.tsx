import { Pressable, StyleSheet, Text } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { RichText } from '@/components/RichText';
import { hasMission } from '@/entities/mission/context';
import { onTimeOverOnboardingMission } from '@/entities/mission/matchOnboarding';
import { useOpenOnboarding } from '@/entities/mission/onboarding/useOnboarding';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

const lines = [1, 2, 3, 4];

/** Reminds a new member of the matching mission while it is open. */
export function MatchingOnboardingButton() {
  const isOpen = useAppSelector(hasMission);
  const open = useOpenOnboarding('Home');
  if (!isOpen || onTimeOverOnboardingMission()) return null;

  return (
    <Pressable role="link" aria-label={t('home/matching/onboarding/desc')} onPress={open} style={styles.bar}>
      <Carousel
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
      <Text style={styles.chip}>{t('home/matching/onboarding/desc')}</Text>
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
