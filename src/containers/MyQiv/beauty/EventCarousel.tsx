/*
 * Shows the events open to the user as a swipeable row with page dots below. Which entries appear
 * is settled once on mount from the new-user window and the attendance state. Each entry is then
 * only a type, and the table of events supplies its picture, texts and target page. The carousel
 * reports its position back, and that moves the dots.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Carousel, PageDots } from '@/components/Carousel';
import { RichText } from '@/components/RichText';
import { matchOnboardingShowHours } from '@/entities/mission/context';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import navigation from '@/store/navigation';
import { isNewUserInOffsetHour } from '@/store/session/newUser';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { eventEntries, type EventType } from './model';

/**
 * An entry with a button text shows it as a pill; undefined gives a forward arrow instead. As
 * const keeps the routes as exact names, which navigate needs for its types. A new event type has
 * to get an entry here, or the lookup in EventButton finds nothing to destructure.
 */
const events = {
  dailyCheck: {
    image: images.img_event_daily,
    title: 'event/onBoardingDailyCheckTitle',
    desc: 'event/onBoardingDailyCheckDesc',
    button: 'event/onBoardingDailyCheckButton',
    route: 'OnBoardingEventPage',
  },
  newUser: {
    image: images.img_event_new,
    title: 'event/newUserTitle',
    desc: 'event/newUserDesc',
    button: undefined,
    route: 'MatchOnboarding',
  },
  friendInvite: {
    image: images.img_event_coupon,
    title: 'event/friendInviteTitle',
    desc: 'event/friendInviteDesc',
    button: undefined,
    route: 'InviteFriend',
  },
} as const;

/**
 * Shared by the carousel and its entries, so that an entry fills its page exactly.
 */
const HEIGHT = unit2x(80);

/**
 * The whole entry is one link: the pill is a plain view inside it and has no press handler of its
 * own.
 */
function EventButton({ type }: { type: EventType }) {
  const { image, title, desc, button, route } = events[type];
  // All events log the same name and place, so the log doesn't tell which entry was pressed.
  function open() {
    navigation.navigate(route);
    logEvent('Event_qd_click_home_status', { place: 'MyQiv' });
  }
  return (
    <Pressable role="link" onPress={open} style={styles.entry}>
      <Image source={image} resizeMode="contain" style={styles.picture} />
      <View style={layout.flex}>
        <Text style={styles.title}>{t(title)}</Text>
        <RichText text={t(desc)} style={styles.desc} />
      </View>
      {button ? (
        <View style={styles.button}>
          <Text style={styles.buttonText}>{t(button)}</Text>
        </View>
      ) : (
        <Image source={images.icon_forward_arrow} resizeMode="contain" style={styles.arrow} />
      )}
    </Pressable>
  );
}

export function EventCarousel() {
  // The initializer runs once, so the list keeps its length and order while mounted and the index
  // below stays within it. An event that ends or gets stamped in the meantime stays listed until
  // the next mount.
  const [entries] = useState(() =>
    eventEntries(isNewUserInOffsetHour(matchOnboardingShowHours), dailyCheckEvent.availableDaily()),
  );
  // Starts at the first entry and is changed only by the carousel; setting it doesn't move the
  // carousel, it only marks the dot.
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.events}>
      <Carousel
        data={entries}
        width={unit2x(328)}
        height={HEIGHT}
        onIndexChange={setIndex}
        renderItem={({ item }) => <EventButton type={item} />}
      />
      <PageDots showsSingle count={entries.length} index={index} restingStyle={styles.resting} />
    </View>
  );
}

/**
 * Entries take their height from HEIGHT, and the fixed picture size leaves the rest of the width
 * to the texts, which sit in a flexible column.
 */
const styles = StyleSheet.create({
  events: { alignItems: 'center', rowGap: unit2x(10), paddingTop: unit2x(12), paddingBottom: unit2x(16) },
  entry: {
    ...layout.flexRow,
    height: HEIGHT,
    columnGap: unit2x(10),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(10),
    backgroundColor: color.gray_10,
  },
  picture: { width: unit2x(56), height: unit2x(56) },
  title: { ...font.baseB28, ...line2x(20), color: color.gray_800 },
  desc: { ...font.baseR24, ...line2x(18), color: color.gray_700 },
  button: {
    ...layout.center,
    height: unit2x(30),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(15),
    backgroundColor: color.gray_800,
  },
  buttonText: { ...font.baseB24, color: color.white },
  arrow: { width: unit2x(16), height: unit2x(16) },
  resting: { opacity: 0.15 },
});
