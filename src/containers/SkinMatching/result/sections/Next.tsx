/*
 * Shows the date of the next skin test and lets the user register a reminder for it. A press saves
 * the reminder at once if the phone is verified; otherwise it opens a sheet, and finishing the
 * check there runs the same save. The date is fixed when the section mounts, so the day shown is
 * the day saved. After a successful save the button stays disabled for as long as the section is
 * mounted.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { SlideUp } from '@/components/Sheet/SlideUp';
import { serverTime } from '@/store/dates';
import { useAppSelector } from '@/store/hooks/state';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bg, c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { tell } from '../../model/keep';
import { logAlarm } from '../logs';
import { ContactModalBody } from './ContactModalBody';
import { sectionStyles } from './parts';

/** The time in which the skin renews itself. */
const DAYS_TO_NEXT = 28;

/**
 * Months count from 0 in the date object, hence the added 1. The translated date is cut at its
 * spaces and the pieces go into separate boxes, so the translation has to keep spaces between
 * year, month and day.
 */
const nextMatchingDate = (day: ReturnType<typeof serverTime>) =>
  t('date/ymd', day.year(), day.month() + 1, day.date()).split(' ');

/** The day of the next test, and a reminder for it, which needs a verified phone. */
export function SkinMatchingResultNext() {
  const screen = useScreen();
  const hasPhone = useAppSelector(({ auth }) => auth.authYn === 'Y');
  // The initializer runs once, so later renders cannot move the date. A server time of 10 March
  // gives 7 April.
  const [nextSkinMatchingAlarmDate] = useState(() => serverTime().add(DAYS_TO_NEXT, 'day'));
  const [isPossibleClickRegisterButton, setPossible] = useState(true);
  const [asksForPhone, setAsksForPhone] = useState(false);

  // The sheet closes first, whichever way the save was started. Being a single-run callback, it
  // guards against a second save while one is under way.
  const onClickKakaoRequest = useSingleRunCallback(async () => {
    setAsksForPhone(false);
    const isSaved = await graphqlApi.saveSkinMatchAlarm(nextSkinMatchingAlarmDate.format('YYYY-MM-DD'));
    // A save that reports failure leaves the button enabled, so the user can try again.
    setPossible(!isSaved);
    // The message waits for the screen, so it is not shown before this promise settles. The
    // outcome then picks between the success and the error text.
    await screen.isBack();
    tell(isSaved ? 'skinMatching/result/next/saved' : 'alert/exceptionTitle');
  });

  // Both branches end in the log call, so the event records the press and not a saved reminder.
  // Someone who opens the phone sheet and leaves it is counted as well.
  function handleClickNotificationRegister() {
    if (hasPhone) void onClickKakaoRequest();
    else setAsksForPhone(true);
    logAlarm();
  }

  return (
    <View style={styles.block}>
      <Text role="heading" style={[sectionStyles.title, c.white]}>
        {t('skinMatching/result/next/title')}
      </Text>
      <View style={styles.date}>
        {nextMatchingDate(nextSkinMatchingAlarmDate).map((piece) => (
          <Text key={piece} style={styles.piece}>
            {piece}
          </Text>
        ))}
      </View>
      <Text style={[sectionStyles.text, c.white]}>{t('skinMatching/result/next/desc')}</Text>
      <Pressable
        role="button"
        disabled={!isPossibleClickRegisterButton}
        style={[styles.button, !isPossibleClickRegisterButton && bg.gray_150]}
        onPress={handleClickNotificationRegister}
      >
        <Image source={images.icon_kakaotalk} style={styles.icon} />
        <Text style={styles.label}>{t('cosmeticsMatchingMissing/complete/button')}</Text>
      </Pressable>
      {asksForPhone && (
        <SlideUp onClose={() => setAsksForPhone(false)}>
          <ContactModalBody onComplete={() => void onClickKakaoRequest()} />
        </SlideUp>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: unit2x(18),
    paddingHorizontal: unit2x(20),
    paddingVertical: unit2x(36),
    backgroundColor: color.primary_skyblue,
  },
  date: { flexDirection: 'row', justifyContent: 'center', gap: unit2x(6) },
  piece: {
    ...font.baseB44,
    paddingHorizontal: unit2x(14),
    paddingVertical: unit2x(10),
    borderRadius: unit2x(12),
    color: color.gray_900,
    backgroundColor: color.white,
  },
  button: {
    ...layout.flexRow,
    justifyContent: 'center',
    gap: unit2x(6),
    height: unit2x(50),
    borderRadius: unit2x(25),
    backgroundColor: '#ffe100',
  },
  icon: { width: unit2x(24), height: unit2x(24) },
  label: { ...font.baseB30, color: '#401c1d' },
});
