/*
 * Draws the sections of an event's result page: title and period, prize facts, winners by prize, a
 * way to the user's details, and the notice. They take what they need as props, hold no state and
 * do not depend on one another. The winners and the notice draw nothing at all when there is
 * nothing to tell.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { EventResult } from '@/api/endpoints/events';
import { BarButton } from '@/components/Form/BarButton';
import { Separator } from '@/components/Layout';
import { ParsedText, type ParseRule } from '@/components/RichText';
import { copyText } from '@/shared/copyText';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { bd, c, font, line2x, unit2x } from '@/theme';
import { convertEventDate, convertEventPeriodText, makePrizeMembersWithRewardName } from '../event';

type Props = { event: EventResult };

/**
 * `text` is a key that is looked up here, so callers pass the key and not a translated string.
 */
const Heading = ({ text, isPink }: { text: string; isPink?: boolean }) => (
  <Text role="heading" style={[font.baseB32, isPink ? c.primary_pink : c.gray_800]}>
    {t(text)}
  </Text>
);

export const EventResultTitle = ({ event }: Props) => (
  <View style={[styles.section, styles.divided]}>
    <Text role="heading" numberOfLines={2} style={[font.baseB40, c.gray_800]}>
      {event.title}
    </Text>
    <Text style={[font.numberR26, c.gray_400]}>{convertEventPeriodText(event.fromYmd, event.toYmd)}</Text>
    <Text style={styles.text}>{t('event/result/subTitle')}</Text>
  </View>
);

/**
 * `label` is a key, as in Heading, but `value` is printed as it stands. A null value leaves the
 * label with an empty text beside it.
 */
const Fact = ({ label, value }: { label: string; value: string | null }) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.label]}>{t(label)}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

/**
 * A missing manCnt is told as 0 persons.
 */
export const EventResultPrizeInfo = ({ event }: Props) => (
  <View style={[styles.section, styles.divided]}>
    <Heading text="eventResult/prize/title" />
    <Fact label="eventResult/prize/members" value={t('numberOfPerson', event.manCnt ?? 0)} />
    <Fact label="eventResult/prize/startDate" value={convertEventDate(event.fromYmd)} />
    <Fact label="eventResult/prize/endDate" value={convertEventDate(event.toYmd)} />
  </View>
);

export function EventResultPrize({ event }: Props) {
  const groups = makePrizeMembersWithRewardName(event.prize, event.prizeMember);
  // Without groups the whole section goes, its heading and bottom border included.
  if (groups.length === 0) return null;
  // Groups are keyed by index, since a name may be missing. The separator stands before each group
  // but the first, so three groups get two. The nicknames of a group share one Text, one to a
  // line.
  return (
    <View style={[styles.section, styles.divided]}>
      <Heading isPink text="eventResult/announce/title" />
      <Text style={styles.text}>{t('eventResult/announce/desc')}</Text>
      {groups.map(({ name, members }, index) => (
        <Fragment key={index}>
          {index > 0 && <Separator />}
          {!!name && <Text style={[font.baseB28, c.gray_800]}>{name}</Text>}
          <Text style={styles.text}>{members.map((nickname) => `・ ${nickname}`).join('\n')}</Text>
        </Fragment>
      ))}
    </View>
  );
}

export function EventResultUserUpdate() {
  const open = useDebouncedPress(() => navigation.push('EditUserInfo'));
  return (
    <View style={[styles.section, styles.divided]}>
      <Heading isPink text="event/result/delivery/title" />
      <Text style={styles.text}>{t('event/result/delivery/desc')}</Text>
      <View style={styles.row}>
        <BarButton label={t('event/result/delivery/button')} onPress={open} />
      </View>
    </View>
  );
}

/**
 * Each dot after the @ must be followed by more word characters or hyphens, so a full stop that
 * ends the sentence stays out of the match.
 */
const mailAddresses: ParseRule[] = [
  { pattern: /[\w.+-]+@[\w-]+(?:\.[\w-]+)+/, style: c.blue1, onPress: (address) => void copyText(address) },
];

/**
 * `!!` turns a length of 0 into false. A bare 0 would be rendered outside a Text, which React
 * Native rejects.
 */
export const EventResultNotice = ({ notice }: { notice: EventResult['eventNotice'] }) =>
  !!notice?.length && (
    <View style={[styles.section, styles.notice]}>
      <Heading text="update/user/info/desc/title" />
      {notice.map((line, index) => (
        <ParsedText key={index} parse={mailAddresses} style={[font.baseR26, c.gray_400, line2x(19)]}>
          {`• ${line}`}
        </ParsedText>
      ))}
    </View>
  );

/**
 * Later entries win in a style array, so `notice` widens the section's gap from 10 to 15.
 */
const styles = StyleSheet.create({
  section: { gap: unit2x(10), paddingHorizontal: unit2x(12), paddingVertical: unit2x(24) },
  divided: { ...bd.gray_50, borderBottomWidth: unit2x(12) },
  notice: { gap: unit2x(15) },
  row: { flexDirection: 'row' },
  label: { ...c.gray_400, width: unit2x(80) },
  text: { ...font.baseR28, ...c.gray_800, ...line2x(22) },
});
