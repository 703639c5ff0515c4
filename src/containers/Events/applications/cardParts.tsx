/*
 * The building blocks of the cards for applied events: a title that links to the event, a status
 * box, the applicant's details, the winner's buttons and a notice. Each draws from its props,
 * except that the contact details come from the signed-in user's state in the store. The links and
 * buttons push their screens through a debounce.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { EventApplyRecord } from '@/api/endpoints/events';
import { BarButton } from '@/components/Form/BarButton';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bg, c, font, layout, line2x, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';

/** An event that has ended doesn't open any more. */
export function EventApplyHeaderTitle({ data: { idx, stsCd, T1_EVENT: event } }: { data: EventApplyRecord }) {
  // Read from the joined event, while the stsCd passed on to the page is the application's own.
  // Without a joined event this is false, so the title falls back to a general word and still
  // opens.
  const isEndEvent = event?.stsCd === 'E';
  const open = useDebouncedPress(() => navigation.push('EventDetail', { idx, stsCd }));
  // An ended event loses its arrow along with its press, so nothing suggests that it can be
  // opened.
  return (
    <Pressable role="link" disabled={isEndEvent} onPress={open} style={styles.title}>
      <Text numberOfLines={1} style={styles.titleText}>
        {event?.title ?? t('event')}
      </Text>
      {!isEndEvent && <Image source={images.ic_8_next_right} style={styles.arrow} />}
    </Pressable>
  );
}

/**
 * The icon may be left out; the text is then centred alone.
 */
export const StatusBox = ({ icon, text }: { icon?: PackagedImage; text: string }) => (
  <View style={styles.box}>
    {icon && <Image source={icon} style={styles.icon} />}
    <Text style={[font.baseM26, c.gray_800]}>{text}</Text>
  </View>
);

/**
 * The label is a text key and is translated here, while the value is shown as given. Without lines
 * the value wraps freely, which the address relies on.
 */
const Detail = ({ label, value, lines }: { label: string; value?: string; lines?: number }) => (
  <View style={styles.detail}>
    <Text style={[styles.text, styles.label]}>{t(label)}</Text>
    <Text numberOfLines={lines} style={[styles.text, c.gray_800, layout.flex]}>
      {value}
    </Text>
  </View>
);

export function EventApplyUserInfo({
  userName,
  giveawayName,
  showsAddress,
}: {
  userName: string;
  /**
   * Null leaves the line out. An empty string still draws it, with no value.
   */
  giveawayName: string | null;
  showsAddress: boolean;
}) {
  // The defaults keep the word "undefined" out of the address when a part isn't set.
  const { phoneNumber, postNo, address1 = '', address2 = '' } = useAppSelector((state) => state.auth);
  // A missing name gets placeholder text. The address is judged by its postcode alone: with one it
  // reads "[12345] street flat", without one the text for an empty address appears, even if the
  // other parts are filled.
  return (
    <View style={styles.lines}>
      <Detail label="event/apply/userName" value={userName || t('placeHolder/name')} lines={1} />
      <Detail label="event/apply/contact" value={phoneNumber} lines={1} />
      {giveawayName !== null && <Detail label="giveaway" value={giveawayName} lines={2} />}
      {showsAddress && (
        <Detail
          label="event/apply/address"
          value={postNo ? `[${postNo}] ${address1} ${address2}` : t('trendApply/address/emptyTitle')}
        />
      )}
    </View>
  );
}

export function WinnerCardButton({
  label,
  cardRequired,
}: { label: string } & Pick<EventApplyRecord, 'cardRequired'>) {
  // Both buttons share this one debounced press and differ only in the route they hand it.
  const open = useDebouncedPress((route: 'EditUserInfo' | 'UserInfoUpdate') => navigation.push(route));
  // The second button appears only for cardRequired "Y"; any other value leaves just the first,
  // whose label the caller chooses by text key.
  return (
    <View style={styles.buttons}>
      <BarButton small look="outline" label={t(label)} onPress={() => open('EditUserInfo')} />
      {cardRequired === 'Y' && (
        <BarButton
          small
          look="pinkOutline"
          label={t('edit/user/info')}
          onPress={() => open('UserInfoUpdate')}
        />
      )}
    </View>
  );
}

/**
 * The double negation turns an empty or missing text into false, which draws nothing. A bare empty
 * string could end up outside a Text, which React Native doesn't allow.
 */
export const WinnerNotice = ({ text }: { text: EventApplyRecord['winnerNotice'] }) =>
  !!text && (
    <View style={styles.lines}>
      <Text style={[font.baseB26, c.gray_800]}>{t('event/apply/notice/title')}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );

/**
 * The fixed label width of 64 makes the values of all detail lines start at the same place.
 */
const styles = StyleSheet.create({
  title: { ...layout.flexRow, flex: 1, gap: unit2x(4), alignSelf: 'stretch' },
  titleText: { ...font.baseB30, ...c.gray_800, flexShrink: 1 },
  arrow: { width: unit2x(8), height: unit2x(8) },
  box: {
    ...layout.center,
    ...bg.gray_10,
    flexDirection: 'row',
    gap: unit2x(6),
    padding: unit2x(14),
    borderRadius: unit2x(8),
  },
  icon: { width: unit2x(20), height: unit2x(20) },
  lines: { gap: unit2x(6) },
  detail: { flexDirection: 'row' },
  label: { width: unit2x(64) },
  text: { ...font.baseR26, ...c.gray_400, ...line2x(19) },
  buttons: { flexDirection: 'row', gap: unit2x(8) },
});
