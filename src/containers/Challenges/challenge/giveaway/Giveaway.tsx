/*
 * Shows a sideways row with the open prize and, when there is one, the prize after it, above a
 * countdown to the open prize's end. useGiveaway supplies both prizes and the apply function, and
 * the open card alone is given that function. The result of a press leaves through onClickApply as
 * an outcome and a prize name, so what to show for it is left to the caller. The look settings
 * reach both cards unchanged, except the background, which belongs to the section.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import type { TimeEventRecord } from '@/entities/mission/giveaway';
import { toClock, useRemainTime } from '@/entities/mission/page/useRemainTime';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { BoxButton } from '../BoxButton';
import type { ApplyOutcome, GiveawayLook } from '../settings';
import { useGiveaway } from './useGiveaway';

interface ItemProps extends GiveawayLook {
  prize: TimeEventRecord;
  /** Only the open prize has one. */
  onClick?: () => void;
}

/**
 * The presence of onClick decides how the card looks: without it the card gets the "tomorrow"
 * text, a button with no press handler and a veil over the whole card.
 */
function Item({
  prize: { body, joined },
  onClick,
  cardBackgroundColor,
  buttonBackgroundColor,
  buttonImageUri,
}: ItemProps) {
  // This text is used only when the card has onClick. A joined prize keeps its handler, so
  // pressing "finishApply" runs apply again and can end as 'duplicated'.
  const openText = joined ? 'finishApply' : 'event/applyToday';
  return (
    <View style={[styles.card, { backgroundColor: cardBackgroundColor }]}>
      <CachedImage source={{ uri: body.imgUrl }} contentFit="contain" style={styles.picture} />
      <Text style={styles.brand}>{body.brand}</Text>
      <Text numberOfLines={2} style={styles.name}>
        {body.goodsNm}
      </Text>
      <BoxButton
        text={onClick ? openText : 'event/applyTomorrow'}
        imageUri={buttonImageUri}
        backgroundColor={joined ? color.black : buttonBackgroundColor}
        onPress={onClick}
      />
      {!onClick && <View style={[styles.veil, { backgroundColor: buttonBackgroundColor }]} />}
    </View>
  );
}

/**
 * The order must match the parts toClock returns, because each unit picks its number by place. The
 * words are also text keys and React keys.
 */
const units = ['hour', 'minute', 'second'];

function CountdownTimer({ endTime }: { endTime: string }) {
  // The hook returns the time left and toClock cuts it into the parts indexed below. A colon goes
  // before each part but the first, so three parts get two colons.
  const clock = toClock(useRemainTime(endTime, 1000));
  return (
    <View role="timer" style={styles.clock}>
      {units.map((unit, place) => (
        <Fragment key={unit}>
          {place > 0 && <Text style={styles.unit}>:</Text>}
          <Text style={styles.digits}>
            {clock[place]}
            <Text style={styles.unit}>{t(unit)}</Text>
          </Text>
        </Fragment>
      ))}
    </View>
  );
}

interface GiveawayProps extends GiveawayLook {
  onClickApply: (outcome: ApplyOutcome, name: string) => void;
}

export function Giveaway({ backgroundColor, onClickApply, ...look }: GiveawayProps) {
  const { current, next, apply } = useGiveaway(onClickApply);
  // Without an open prize nothing is drawn, even if a next one is known. The check has to stay
  // below the hook, which must run on each render.
  if (!current) return null;
  // The second snap offset is one card plus one gap, 300 + 10 = 310. It brings the next card to
  // where the first one stood, 30 from the edge; change it together with the card width or the
  // columnGap.
  return (
    <View style={[styles.section, { backgroundColor }]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToOffsets={[0, unit2x(310)]}
        decelerationRate="fast"
        contentContainerStyle={styles.cards}
      >
        <Item {...look} prize={current} onClick={apply} />
        {next && <Item {...look} prize={next} />}
      </ScrollView>
      <Text style={styles.title}>
        {t(next ? 'event/countdownTimerTitle' : 'event/lastCountdownTimerTitle')}
      </Text>
      <CountdownTimer endTime={current.end_time} />
    </View>
  );
}

/**
 * The name's height of 40 is two lines of 20, so short and long names leave both cards equally
 * tall. The card hides its overflow, which keeps the veil and the picture inside the rounded
 * corners.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: unit2x(20) },
  cards: { columnGap: unit2x(10), paddingHorizontal: unit2x(30) },
  card: {
    width: unit2x(300),
    alignItems: 'center',
    paddingTop: unit2x(32),
    paddingBottom: unit2x(30),
    borderRadius: unit2x(15),
    overflow: 'hidden',
  },
  picture: { width: unit2x(300), height: unit2x(226) },
  brand: { ...font.baseEB36, marginTop: unit2x(15), color: color.black3 },
  name: {
    ...font.baseR28,
    height: unit2x(40),
    marginTop: unit2x(2),
    marginBottom: unit2x(10),
    paddingHorizontal: unit2x(25),
    lineHeight: unit2x(20),
    textAlign: 'center',
    color: color.black3,
  },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.7 },
  title: {
    ...font.baseB32,
    marginTop: unit2x(30),
    marginBottom: unit2x(10),
    textAlign: 'center',
    color: color.black3,
  },
  clock: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    alignSelf: 'center',
    width: unit2x(220),
    height: unit2x(60),
    borderRadius: unit2x(8),
    backgroundColor: color.white,
  },
  digits: { ...font.numberB48, fontVariant: ['tabular-nums'], color: color.black3 },
  unit: { ...font.baseM24, color: color.gray3 },
});
