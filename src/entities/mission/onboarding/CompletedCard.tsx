/*
 * Celebrates one finished matching with animations, the points so far and shortcuts to the
 * matchings still missing. The progress decides the rest: at the full point total the card says
 * that all is done and offers two ways onward, otherwise its button leads back to the onboarding
 * page. `MatchOnboardingCompletedPopup` passes an `onClose` that records the matching as
 * celebrated, so the card does not come up for it again.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { VectorAnimation } from '@/components/VectorAnimation';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x, windowH } from '@/theme';
import { images } from '@/theme/images';
import { CardModal } from '../CardModal';
import { lottieSources } from '../lottieSources';
import { CompletedPopupButton } from './CompletedPopupButton';
import { matchTypes, POPUP_INFO, type MatchRoute, type MatchType } from './matchings';
import { PointGauge } from './PointGauge';
import { useOnboardingProgress, useWaysOn } from './useOnboarding';

/**
 * Measured once when the module loads, so a later change of the window's height has no effect.
 */
const isShortDevice = windowH() < 800;

export default function CompletedCard({ matchType, onClose }: { matchType: MatchType; onClose: () => void }) {
  const progress = useOnboardingProgress();
  const { toShoppingMoney, toDailyCheck } = useWaysOn(onClose);
  // The rows and the mission button share this handler. It closes first, so the celebration is
  // marked as over before the next screen opens.
  const open = useDebouncedPress((route: MatchRoute | 'MatchOnboarding') => {
    onClose();
    navigation.navigate(route);
  });
  // Leaves out the matching just celebrated and those already counted: with `faceMatch` shown and
  // `skinMatch` counted, `goodsMatch` and `personalColorMatch` remain. Once all four count, the
  // list is empty.
  const remaining = matchTypes
    .filter((type) => type !== matchType && !progress[type])
    .map((type) => POPUP_INFO[type]);
  const title = t(POPUP_INFO[matchType].mainTitle);

  // Both animations take the same place: the background comes first, so it lies beneath, and it
  // loops, while the one above is not set to repeat.
  return (
    <CardModal label={title} onClose={onClose} style={styles.card}>
      <VectorAnimation source={lottieSources.matchOnboardingBg} autoPlay loop style={styles.animation} />
      <VectorAnimation source={lottieSources.matchOnboarding} autoPlay style={styles.animation} />
      <Text role="heading" style={styles.mainTitle}>
        {title}
      </Text>
      <Text style={styles.title}>
        {t(`matching/onboarding/popup/title/${progress.closeEvent ? 'all' : 'more'}`)}
      </Text>
      <PointGauge
        look="popup"
        totalPoint={progress.totalPoint}
        pointRate={progress.pointRate}
        style={styles.gauge}
      />
      <View style={styles.rows}>
        {remaining.map(({ image, matchTitle, matchPointText, routePage }) => (
          <Pressable key={routePage} role="link" onPress={() => open(routePage)} style={styles.row}>
            <Image source={image} style={styles.icon} />
            <Text style={[styles.rowText, layout.flex]}>{t(matchTitle)}</Text>
            <RichText text={t(matchPointText)} style={styles.rowText} />
            <Image source={images.ic_12_next} style={styles.arrow} />
          </Pressable>
        ))}
      </View>
      <CompletedPopupButton
        isShortDevice={isShortDevice}
        completedMission={progress.closeEvent}
        onClickGoToShoppingMoney={toShoppingMoney}
        onClickGoToDailyCheck={toDailyCheck}
        onClickOnboardingMission={() => open('MatchOnboarding')}
      />
      <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClose} style={styles.close}>
        <Text style={styles.closeText}>{t('reviewText7')}</Text>
      </Pressable>
    </CardModal>
  );
}

/**
 * The animations start 75 units above the card and are 130 high, so 55 reach into it; the top
 * padding of 58 keeps the title clear of them.
 */
const styles = StyleSheet.create({
  card: { marginTop: unit2x(50), padding: unit2x(20), paddingTop: unit2x(58) },
  animation: { position: 'absolute', top: unit2x(-75), width: unit2x(290), height: unit2x(130) },
  mainTitle: { ...font.baseB36, lineHeight: unit2x(26), color: color.primary_pink },
  title: { ...font.baseB32, lineHeight: unit2x(24), color: color.black3 },
  gauge: { alignSelf: 'stretch', height: unit2x(46), marginTop: unit2x(42) },
  rows: { alignSelf: 'stretch', rowGap: unit2x(10), marginBottom: unit2x(16) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(8),
    height: unit2x(48),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_10,
  },
  icon: { width: unit2x(32), height: unit2x(32) },
  rowText: { ...font.baseB28, color: color.black3 },
  arrow: { width: unit2x(12), height: unit2x(12) },
  close: { position: 'absolute', top: unit2x(10), right: unit2x(20) },
  closeText: { ...font.baseR26, color: color.gray3 },
});
