/*
 * Shows the row of matching boxes and, below it, a banner that leads new members to their
 * onboarding missions. The parent picks the kinds, and each one is turned into its component
 * through collectionOf. Whether the banner is due is worked out anew on each render, so the
 * component subscribes to what may change the answer.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { RichText } from '@/components/RichText/RichText';
import { isJudge } from '@/config/environment';
import { emptyMissionNewUser, onTimeOverOnboardingMission } from '@/entities/mission/matchOnboarding';
import { useMissions } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useIsShown } from '@/store/hooks/useIsShown';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Title } from '../cards/parts';
import type { MatchingKind } from '../structure';
import { collectionOf } from './boxes';

/**
 * The banner is due only when all three checks allow it, and they run in this order, stopping at
 * the first that refuses.
 */
function isOnboarding() {
  try {
    return !onTimeOverOnboardingMission() && !isJudge() && !emptyMissionNewUser();
  } catch {
    // A check that throws counts as not due, so the collection still renders, without the banner.
    return false;
  }
}

/**
 * Kept apart from Collection so that its press hook runs only while the banner is mounted.
 */
function NewUserBanner() {
  const open = useDebouncedPress(() => {
    logEvent('Event_click_attendance_bar', { type: 'MatchOnboarding', place: 'MyQiv' });
    navigation.push('MatchOnboarding');
  });
  return (
    <Pressable role="button" style={styles.banner} onPress={open}>
      <Image source={images.qiv_coin_1} style={styles.coin} />
      <View style={layout.flex}>
        <Text style={styles.event}>{t('webEvent')}</Text>
        <RichText text={t('event/newUserDesc')} style={styles.offer} />
      </View>
      <Image source={images.icon_forward_arrow} style={styles.arrow} />
    </Pressable>
  );
}

/** The person's own results, and for new members the way to their missions. */
export function Collection({ kinds }: { kinds: readonly MatchingKind[] | undefined }) {
  // Either may change whether the banner is due.
  useIsShown();
  useMissions();
  // This is a plain call, not a hook, so the answer is as fresh as the last render.
  const hasBanner = isOnboarding();

  // With neither boxes nor banner the section style is dropped, so the empty view adds no padding.
  // An empty list of kinds still counts as present.
  return (
    <View style={(kinds || hasBanner) && styles.section}>
      {kinds && (
        <View>
          <Title text={t('matching/collection/title')} />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.boxes}>
            {kinds.map((kind) => {
              // Each box is a component of its own, so its hooks stay in order however many kinds
              // are listed.
              const Box = collectionOf[kind];
              return <Box key={kind} />;
            })}
          </ScrollView>
        </View>
      )}
      {hasBanner && <NewUserBanner />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: unit2x(40), gap: unit2x(16) },
  boxes: { paddingHorizontal: unit2x(15), gap: unit2x(8) },
  banner: {
    ...layout.flexRow,
    gap: unit2x(12),
    marginHorizontal: unit2x(15),
    padding: unit2x(14),
    borderRadius: unit2x(14),
    backgroundColor: '#FFEFFF',
  },
  coin: { width: unit2x(40), height: unit2x(40) },
  event: { ...font.baseB28, color: color.gray_900 },
  offer: { ...font.baseR26, color: color.gray_800 },
  arrow: { width: unit2x(16), height: unit2x(16) },
});
