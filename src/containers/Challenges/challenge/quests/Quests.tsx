/*
 * Lists the actions of the current quest as cards, each with its text, its progress and a button
 * that fits its state. Two sources are joined by action id: the numbers come from the store and
 * the words and links from the client settings. The store's list sets the number and order of the
 * cards, and the settings only fill them in. Help presses go up through onEvent, while links are
 * opened here.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useEventState } from '@/entities/mission/changes';
import { getQuestId } from '@/entities/mission/quests';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { formatText, t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { BoxButton } from '../BoxButton';
import { getQuestClientMeta } from '../challengeUtil';
import type { ChallengePageEvent, QuestClientMeta, QuestLook } from '../settings';

interface QuestsProps extends QuestLook {
  progressColor?: string;
  onEvent: (event: ChallengePageEvent) => void;
}

/**
 * The words are partial because an action in the progress may have no row in the settings. Such a
 * card still appears, with an empty text and no link or help.
 */
type QuestProps = QuestsProps & Partial<QuestClientMeta> & { current: number; max: number };

function Quest({
  desc = '',
  isVisibleProgress,
  link,
  event,
  current,
  max,
  progressColor,
  onEvent,
  ...look
}: QuestProps) {
  const openLink = useOpenLink('EventChallenge');
  // Debounced so that quick repeated taps do not open the link several times. The check inside is
  // needed because hooks run for cards without a link too.
  const onClickNavigation = useDebouncedPress(() => link && openLink(link));
  const onClickHowToDo = () => event && onEvent(event);
  // The goal fills "{0}" in desc, and the progress follows in brackets if the settings ask for it,
  // such as "(1/3)". At 3 of 3 the complete button replaces the navigation button and has no press
  // handler. Below the goal a button appears only if there is a link.
  return (
    <View role="listitem" style={styles.card}>
      <Text style={styles.text}>
        {`${formatText(desc, max)} `}
        {isVisibleProgress && (
          <Text style={progressColor ? { color: progressColor } : null}>{`(${current}/${max})`}</Text>
        )}
      </Text>
      {current === max ? (
        <BoxButton
          text="quest/missionComplete"
          imageUri={look.completedButtonImageUri}
          backgroundColor={look.completedButtonBackgroundColor}
        />
      ) : (
        link && (
          <BoxButton
            text="quest/navigateToMission"
            imageUri={look.navigationButtonImageUri}
            backgroundColor={look.navigationButtonBackgroundColor}
            onPress={onClickNavigation}
          />
        )
      )}
      {event && (
        <Pressable role="button" onPress={onClickHowToDo} style={styles.howTo}>
          <Image source={images.ic_24_help_black} style={styles.icon} />
          <Text style={styles.howToText}>{t('quest/showHowToParticipate')}</Text>
        </Pressable>
      )}
    </View>
  );
}

/** One card for each action of the day's quest. */
export function Quests({ backgroundColor, ...props }: QuestsProps) {
  const questId = useEventState(getQuestId);
  const progress = useAppSelector((state) => state.challenges.quests?.progress);
  // The quest id is handed over as the load's key as well, so the words follow when the day's
  // quest changes.
  const { data: rows } = useLoad(() => getQuestClientMeta(questId), String(questId));
  // Both sources arrive on their own, so nothing is drawn until each has at least one entry.
  if (!progress?.length || !rows?.length) return null;

  // With several rows of one id the last one wins, and spreading undefined for a missing row adds
  // nothing. current and max stand after both spreads so that neither can overwrite the numbers
  // from the store.
  return (
    <View role="list" style={[styles.list, backgroundColor ? { backgroundColor } : null]}>
      {progress.map(([id, current = 0, max = 0]) => (
        <Quest key={id} {...props} {...rows.findLast((row) => row.id === id)} current={current} max={max} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { rowGap: unit2x(20), paddingHorizontal: unit2x(30) },
  card: {
    alignItems: 'center',
    rowGap: unit2x(13),
    paddingVertical: unit2x(30),
    paddingHorizontal: unit2x(20),
    borderRadius: unit2x(15),
    backgroundColor: color.white,
  },
  text: { ...font.baseB32, lineHeight: unit2x(24), textAlign: 'center', color: color.black },
  howTo: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(2) },
  icon: { width: unit2x(24), height: unit2x(24) },
  howToText: { ...font.baseR26, textDecorationLine: 'underline', color: color.black3 },
});
