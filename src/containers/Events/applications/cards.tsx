/*
 * Draws one application to an event as a card whose look depends on its status. A table gives each
 * status its label, icon, text and extra blocks; EventApplyItem looks the entry up and fills the
 * shared Card frame with it. One case bypasses the table: an application in 'reg' to an event of
 * the auto type gets AutoEventCard, which keeps its own tooltip state. EventApplyItem reads its
 * entry without checking that there is one, so records have to pass hasCard first.
 */
import { useState, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { EventApplyRecord, EventApplyStatus } from '@/api/endpoints/events';
import { OutlinePill } from '@/components/Choices/pills';
import { opener } from '@/platform/opener';
import { t } from '@/store/texts';
import { bd, bg, c, font, layout, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { deliveryDay, eventPrizeName, eventTypes } from '../event';
import {
  EventApplyHeaderTitle,
  EventApplyUserInfo,
  StatusBox,
  WinnerCardButton,
  WinnerNotice,
} from './cardParts';

interface CardLook {
  /**
   * A text key, translated only when the card is drawn, so the table can be built once at load
   * time.
   */
  label: string;
  /**
   * May be left out, as 'fix' does; StatusBox then receives undefined.
   */
  icon?: PackagedImage;
  /** Without one the day of the delivery stands there. */
  text?: string;
  /**
   * Either value brings up the user block with the prize name; 'address' also turns on its
   * showsAddress.
   */
  details?: 'contact' | 'address';
  /**
   * Handed to WinnerCardButton as the bare key, whereas label and text are translated in this
   * file.
   */
  button?: string;
  /**
   * Only switches the notice on; its words come from the record's winnerNotice, not from this
   * table.
   */
  showsNotice?: boolean;
}

/**
 * Typed as a full Record, so a status added to EventApplyStatus does not compile until it has a
 * look here. At run time the table is also what hasCard checks a record against.
 */
const looks: Record<EventApplyStatus, CardLook> = {
  reg: {
    label: 'event/apply/status/reg/title',
    icon: images.emoji_20_emo_20_writing,
    text: 'event/apply/status/reg',
  },
  win: {
    label: 'event/apply/status/win/title',
    icon: images.emoji_20_emo_20_congrats,
    text: 'event/apply/status/win',
    details: 'contact',
    button: 'edit/user/contact',
    showsNotice: true,
  },
  out: {
    label: 'event/apply/status/out/title',
    icon: images.emoji_20_emo_20_cry,
    text: 'event/apply/status/out',
  },
  cnc: {
    label: 'event/apply/status/cnc/title',
    icon: images.emoji_20_emo_20_cry,
    text: 'event/apply/status/cnc',
    showsNotice: true,
  },
  com: {
    label: 'trend/status/win',
    icon: images.emoji_20_emo_20_congrats,
    text: 'event/apply/status/com',
    details: 'address',
    button: 'edit/user/delivery',
    showsNotice: true,
  },
  fix: { label: 'event/apply/status/fix/title', details: 'address' },
  snd: {
    label: 'event/apply/status/snd/title',
    icon: images.emoji_20_emo_20_delivery,
    text: 'event/apply/status/snd',
    details: 'address',
  },
  rec: {
    label: 'event/apply/status/rec/title',
    icon: images.emoji_20_emo_20_delivery_fin,
    text: 'event/apply/status/rec',
  },
};

/** The server may know more states than this app. */
export const hasCard = ({ status }: EventApplyRecord) => Object.hasOwn(looks, status);

const Card = ({
  data,
  status,
  children,
}: {
  data: EventApplyRecord;
  /**
   * Sits in the header row beside the title, so it may be a fragment with several nodes, such as a
   * label and a pill.
   */
  status: ReactNode;
  children: ReactNode;
}) => (
  <View role="listitem" style={styles.card}>
    <View style={styles.header}>
      <EventApplyHeaderTitle data={data} />
      {status}
    </View>
    {children}
  </View>
);

/**
 * A component of its own because it holds state: EventApplyItem picks between two kinds of card,
 * and a hook may not be called in just one branch.
 */
function AutoEventCard({ data }: { data: EventApplyRecord }) {
  const [showsTooltip, setShowsTooltip] = useState(false);
  const { winnerNotice } = data;
  // The new value also depends on the notice. With one, presses go from false to true and back;
  // without one, each press sets false again and the tooltip stays shut.
  const label = (
    <Pressable
      role="button"
      aria-expanded={showsTooltip}
      onPress={() => setShowsTooltip(!!winnerNotice && !showsTooltip)}
      style={layout.flexRow}
    >
      <Text style={styles.label}>{t('event/apply/status/auto/title')}</Text>
      <Image source={images.ic_24_info_blue} style={styles.info} />
    </Pressable>
  );
  // The winner notice takes the place of the status box, so the general 'reg' text shows only
  // while the record has no notice.
  return (
    <Card data={data} status={label}>
      {winnerNotice ? (
        <WinnerNotice text={winnerNotice} />
      ) : (
        <StatusBox icon={looks.reg.icon} text={t('event/apply/status/reg')} />
      )}
      {showsTooltip && (
        <Image
          role="img"
          aria-label={t('event/apply/resultHint')}
          source={images.autoEvent_tooltip}
          style={styles.tooltip}
        />
      )}
    </Card>
  );
}

export function EventApplyItem({ data, userName }: { data: EventApplyRecord; userName: string }) {
  const { status, invoiceNo, T1_EVENT: event } = data;
  // The key ties the tooltip state to the record. If a list reuses this component for another
  // application, the changed key mounts a fresh card with the tooltip closed. A record without its
  // event falls through to the plain 'reg' look.
  if (status === 'reg' && event?.eventType === eventTypes.auto)
    return <AutoEventCard key={data.idx} data={data} />;
  // A status that is missing from the table would make this destructuring throw, hence the need
  // for hasCard beforehand.
  const { label, icon, text, details, button, showsNotice } = looks[status];
  // The shipping pill appears for 'snd' alone. Without an invoiceNo it is still drawn, but a press
  // does nothing.
  const standing = (
    <>
      <Text style={styles.label}>{t(label)}</Text>
      {status === 'snd' && (
        <OutlinePill
          label={t('trend/checkShipping')}
          onPress={() => void (invoiceNo && opener.open(invoiceNo))}
        />
      )}
    </>
  );
  // The blocks keep a fixed order, and each depends on its own table field. For 'fix' there is no
  // text, so the box shows the delivery day made from delevYmd, followed by the user block with
  // the address, and neither button nor notice.
  return (
    <Card data={data} status={standing}>
      <StatusBox icon={icon} text={text ? t(text) : t('trend/shipDate', deliveryDay(event?.delevYmd))} />
      {details && (
        <EventApplyUserInfo
          userName={userName}
          giveawayName={eventPrizeName(data.rank, event?.prize)}
          showsAddress={details === 'address'}
        />
      )}
      {button && <WinnerCardButton label={button} cardRequired={data.cardRequired} />}
      {showsNotice && <WinnerNotice text={data.winnerNotice} />}
    </Card>
  );
}

/**
 * The tooltip is placed from the top of the card and takes no part in the column's gaps. Its top
 * of 38 lies within the 52 high header, so it overlaps the header's lower edge; changing one
 * height means checking the other.
 */
const styles = StyleSheet.create({
  card: { ...bg.white, gap: unit2x(14), paddingHorizontal: unit2x(15), paddingBottom: unit2x(20) },
  header: { ...layout.flexRow, ...bd.gray_50, gap: unit2x(8), height: unit2x(52), borderBottomWidth: 1 },
  label: { ...font.baseB26, ...c.primary_skyblue },
  info: { width: unit2x(18), height: unit2x(18), marginLeft: unit2x(3) },
  tooltip: { position: 'absolute', top: unit2x(38), right: 0, width: unit2x(180), height: unit2x(46) },
});
