/*
 * Offers two celebration cards built on the same modal, one for completing the whole onboarding
 * and one for a single day. The first reads its points from the onboarding progress, offers two
 * ways onward and asks Home to refresh; the second has one confirming button. Both leave
 * visibility to the caller and report closing through a callback.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { RichText } from '@/components/RichText';
import { updateHomeRefresh } from '@/store/actions';
import { useOnMount } from '@/store/hooks/timing';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { color, font, getHitslop, getStatusBarHeight, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CardModal, Pill } from '../CardModal';
import { PointGauge } from '../onboarding/PointGauge';
import { useOnboardingProgress, useWaysOn } from '../onboarding/useOnboarding';

/**
 * Visibility defaults to true, so a caller that mounts the card on demand need not pass it;
 * `FanSuccessModal` does, to hide the card while staying mounted.
 */
export function MissionSuccessAll({
  onClose,
  isVisible = true,
}: {
  onClose: () => void;
  isVisible?: boolean;
}) {
  const { totalPoint, pointRate } = useOnboardingProgress();
  const { toShoppingMoney, toDailyCheck } = useWaysOn(onClose);
  // Tied to mounting, not to `isVisible`: the refresh is requested even while the card is hidden,
  // and showing it again later sends no second request.
  useOnMount(() => dispatchStore(updateHomeRefresh(true)));

  // Handed over as `cover` and not as a child, because its position is reckoned from the top of
  // the screen, status bar included, and not from the card.
  const close = (
    <Pressable role="button" hitSlop={getHitslop(10, 10, 10, 10)} onPress={onClose} style={styles.close}>
      <Text style={styles.closeText}>{t('reviewText7')}</Text>
    </Pressable>
  );
  return (
    <CardModal
      label={t('webEvent')}
      isVisible={isVisible}
      onClose={onClose}
      backdropOpacity={0.3}
      cover={close}
      style={styles.card}
    >
      <Image source={images.img_onBoarding_completed} style={styles.picture} />
      <Text style={styles.heading}>{t('webEvent')}</Text>
      <RichText role="heading" text={t('matching/onboarding/completed/popup/title')} style={styles.title} />
      <PointGauge look="popup" totalPoint={totalPoint} pointRate={pointRate} style={styles.gauge} />
      <Pill text={t('matching/onboarding/popup/button/shopping')} onPress={toShoppingMoney} />
      <Pill
        tone="dark"
        text={t('matching/onboarding/popup/button/dailyCheck')}
        onPress={toDailyCheck}
        style={styles.second}
      />
    </CardModal>
  );
}

/**
 * Button and modal share one handler, so confirming and dismissing look the same to the caller.
 */
export const MissionSuccessDay = ({ onClick, isVisible }: { onClick: () => void; isVisible: boolean }) => (
  <CardModal
    label={t('mission/completeDayMain')}
    isVisible={isVisible}
    onClose={onClick}
    backdropOpacity={0.3}
    style={styles.dayCard}
  >
    <Image source={images.emo_100_partying} style={styles.emoji} />
    <Text style={styles.title}>{t('mission/completeDayMain')}</Text>
    <Text style={styles.heading}>{t('mission/completeDaySub')}</Text>
    <Pressable role="button" aria-label={t('confirm')} onPress={onClick} style={styles.second}>
      <Image source={images.button_50_px_write_review} style={styles.dayButton} />
    </Pressable>
  </CardModal>
);

/**
 * The picture starts 110 units above the card and is 160 high, so 50 units reach into it; the top
 * padding of 62 leaves 12 free before the heading.
 */
const styles = StyleSheet.create({
  card: { paddingTop: unit2x(62), paddingHorizontal: unit2x(20), paddingBottom: unit2x(26) },
  picture: { position: 'absolute', top: unit2x(-110), width: unit2x(310), height: unit2x(160) },
  heading: { ...font.baseM26, lineHeight: unit2x(20), color: color.gray3 },
  title: { ...font.baseB36, lineHeight: unit2x(26), textAlign: 'center', color: color.black3 },
  gauge: { alignSelf: 'stretch', height: unit2x(46), marginTop: unit2x(42) },
  second: { marginTop: unit2x(10) },
  // What lies behind shows through the light dimming.
  close: {
    position: 'absolute',
    top: getStatusBarHeight() + unit2x(10),
    right: unit2x(20),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(16),
    backgroundColor: color.white,
  },
  closeText: { ...font.baseB30, lineHeight: unit2x(32), color: color.black3 },
  dayCard: { width: unit2x(220), height: unit2x(238), justifyContent: 'center', rowGap: unit2x(8) },
  emoji: { width: unit2x(40), height: unit2x(40) },
  dayButton: { width: unit2x(160), height: unit2x(50) },
});
