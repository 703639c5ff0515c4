/*
 * Shows a card on the onboarding mission, which opens it when tapped. Progress comes from a hook
 * and decides between two looks: an invitation with a picture as long as no point has been earned,
 * and a gauge with the remaining money after that. The card hides itself, so a parent can place it
 * without checking anything first.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { RichText } from '@/components/RichText';
import { isJudge } from '@/config/environment';
import {
  emptyMissionNewUser,
  MAX_POINT,
  MIN_POINT,
  onTimeOverOnboardingMission,
} from '@/entities/mission/matchOnboarding';
import { PointGauge } from '@/entities/mission/onboarding/PointGauge';
import { useOnboardingProgress, useOpenOnboarding } from '@/entities/mission/onboarding/useOnboarding';
import { moneyWon } from '@/entities/product/formats';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { shuffled } from '@/store/utils/lists';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * A function and not a constant, so the pictures are looked up and a new array is made at each
 * call.
 */
const missionStatusImages = () => [
  images.img_check_event_skinMatch,
  images.img_check_event_cosmeticMatch,
  images.img_check_event_personalColor,
  images.img_check_event_faceMatch,
];

interface MissionStatusProps {
  /**
   * Screens that stay mounted in the background pass their focus here; without it the card counts
   * as focused and picks its picture once, after mounting.
   */
  isFocused?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Invites to the matching mission, or shows how far it is. It takes no room for those whom it doesn't concern. */
export function MissionStatus({ isFocused = true, containerStyle }: MissionStatusProps) {
  // totalPoint chooses the look and the remaining amount, pointRate goes to the gauge, and
  // closeEvent replaces the amount with the text for a finished mission.
  const { totalPoint, pointRate, closeEvent } = useOnboardingProgress();
  const hasNone = useAppSelector(emptyMissionNewUser);
  const open = useOpenOnboarding('MyQiv');
  // Starts with the first picture so that there is something to draw before the effect has run.
  const [picture, setPicture] = useState(missionStatusImages()[0]);
  // Draws a new random picture each time the focus comes back. Losing the focus keeps the old one,
  // so it doesn't change while the screen is being left.
  useEffect(() => {
    if (isFocused) setPicture(shuffled(missionStatusImages())[0]);
  }, [isFocused]);
  // Any one of these is enough to hide the card: the time for the mission is over, the app runs
  // for a judge, or the selector says that the mission doesn't concern the user. The check has to
  // stay below the hooks, as returning earlier would change their number between renders.
  if (onTimeOverOnboardingMission() || isJudge() || hasNone) return null;

  // Made once because both looks use it, with an arrow beside it only in the invitation.
  const title = <Text style={styles.title}>{t('webEvent')}</Text>;
  return (
    <Pressable role="link" onPress={open} style={[styles.card, containerStyle]}>
      {totalPoint === MIN_POINT ? (
        <View style={styles.line}>
          <Image source={picture} style={styles.picture} />
          <View>
            <View style={styles.line}>
              {title}
              <Image source={images.ic_8_next_right} style={styles.arrow} />
            </View>
            <RichText text={t('matching/onboarding/status/desc')} style={styles.text} />
          </View>
        </View>
      ) : (
        <View>
          <View style={styles.line}>
            {title}
            <RichText
              text={
                closeEvent
                  ? t('matching/onboarding/status/desc/all')
                  : t('matching/onboarding/status/desc/short', moneyWon(MAX_POINT - totalPoint))
              }
              style={styles.text}
            />
          </View>
          <PointGauge look="card" totalPoint={totalPoint} pointRate={pointRate} style={styles.gauge} />
        </View>
      )}
      <Text style={styles.chip}>{t('matching/onboarding/mission/button/default')}</Text>
    </Pressable>
  );
}

/**
 * Width and height are fixed, so the card keeps its size when it changes from the invitation to
 * the gauge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: unit2x(330),
    height: unit2x(90),
    paddingHorizontal: unit2x(14),
    borderWidth: 1,
    borderColor: color.gray_90,
    borderRadius: unit2x(10),
    backgroundColor: color.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(6) },
  picture: { width: unit2x(66), height: unit2x(66) },
  arrow: { width: unit2x(8), height: unit2x(8) },
  title: { ...font.baseB28, lineHeight: unit2x(20), color: color.black3 },
  text: { ...font.baseM24, lineHeight: unit2x(17), color: color.gray_700 },
  gauge: { width: unit2x(200), marginTop: unit2x(27) },
  chip: {
    ...font.baseB24,
    lineHeight: unit2x(28),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(4),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: color.gray_800,
  },
});
