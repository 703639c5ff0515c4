/*
 * Draws the event cards of Home from one shared layout. Three small components choose the type,
 * picture and texts, and `StatusCard` adds the colours and the target screen from `kinds`. The
 * whole card is the link; its button is only a styled text.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CachedImage, type ImageSource } from '@/components/Pictures';
import { serverTime } from '@/store/dates';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

// Cards that say that an event is waiting.

const kinds = {
  daily_mission: { route: 'EventPageChallenge', ground: '#82b0ff', button: color.white, ink: color.black3 },
  attendance: { route: 'OnBoardingEventPage', ground: color.white, button: '#ff591e', ink: color.white },
} as const;

/**
 * `title` and `line` are finished texts, but `button` is a text key that the card translates. A
 * translated text passed as `button` would be looked up a second time.
 */
interface StatusCardProps {
  type: keyof typeof kinds;
  image: ImageSource;
  title: string;
  line?: string;
  button: string;
  /** Lies over the picture. */
  children?: ReactNode;
}

/**
 * The inner View around the picture is what `children` are positioned against, so an overlay keeps
 * its place on the picture wherever the card stands.
 */
function StatusCard({ type, image, title, line, button, children }: StatusCardProps) {
  const { route, ground, ink, button: buttonColor } = kinds[type];
  function open() {
    navigation.navigate(route);
    logEvent('Event_qd_click_home_status', { type });
  }

  return (
    <Pressable role="link" onPress={open} style={[styles.card, { backgroundColor: ground }]}>
      <View>
        <CachedImage source={image} contentFit="contain" style={styles.picture} />
        {children}
      </View>
      <View style={[styles.words, { rowGap: unit2x(type === 'attendance' ? 2 : 4) }]}>
        <View style={styles.titleLine}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Image source={images.ic_8_next_right} style={styles.arrow} />
        </View>
        {line ? (
          <Text numberOfLines={2} style={styles.line}>
            {line}
          </Text>
        ) : null}
      </View>
      <Text style={[styles.button, { color: ink, backgroundColor: buttonColor }]}>{t(button)}</Text>
    </Pressable>
  );
}

interface GiveawayProps {
  image: ImageSource;
  name: string;
  isApplied?: boolean;
}

/**
 * `isApplied` changes only the button's words; an applied giveaway can still be pressed and leads
 * to the same page.
 */
export const Giveaway = ({ image, name, isApplied = false }: GiveawayProps) => (
  <StatusCard
    type="daily_mission"
    image={image}
    title={t('event/giveawayTitle')}
    line={name}
    button={isApplied ? 'finishApply' : 'event/apply'}
  />
);

export const OnBoardingDailyCheck = () => (
  <StatusCard
    type="attendance"
    image={images.img_check_event}
    title={t('event/onBoardingDailyCheckTitle')}
    line={t('event/onBoardingDailyCheckDesc')}
    button="event/onBoardingDailyCheckButton"
  />
);

/**
 * The number laid over the picture comes from the server's time, so a wrong clock on the device
 * does not change it.
 */
export const Quest = ({ name }: { name: string }) => (
  <StatusCard type="daily_mission" image={images.mission_img_small_2} title={name} button="event/gotoMission">
    <Text style={styles.day}>{serverTime().date()}</Text>
  </StatusCard>
);

/**
 * Inside the 330 wide card, two paddings of 12 and the picture's 66 leave 330 - 24 - 66 = 240 for
 * words and button. `flex: 1` gives the words what the button does not take, and `flexShrink`
 * makes a long title wrap rather than push its arrow out. `day` spans 16 to 46 of the picture's
 * width.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    width: unit2x(330),
    height: unit2x(90),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(10),
  },
  picture: { width: unit2x(66), height: unit2x(66) },
  day: {
    ...font.baseB32,
    position: 'absolute',
    top: unit2x(28),
    left: unit2x(16),
    width: unit2x(30),
    minHeight: unit2x(19),
    textAlign: 'center',
    color: color.black3,
  },
  words: { flex: 1, paddingHorizontal: unit2x(10) },
  titleLine: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(3) },
  title: { ...font.baseB28, flexShrink: 1, lineHeight: unit2x(18), color: color.black3 },
  arrow: { width: unit2x(8), height: unit2x(8) },
  line: { ...font.baseM24, lineHeight: unit2x(18), letterSpacing: -0.2, color: color.black3 },
  button: {
    ...font.baseB24,
    lineHeight: unit2x(28),
    paddingHorizontal: unit2x(8),
    borderRadius: unit2x(4),
    overflow: 'hidden',
  },
});
