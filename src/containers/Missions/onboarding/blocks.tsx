/*
 * Turns each block of the mission's settings into what the page shows, choosing by the block's
 * type. Boards, pictures and the countdown take their sizes and addresses from the block's params,
 * while the matching board takes none and reads the progress itself. The tester buttons stand
 * apart from the blocks and send mission actions directly.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressRow } from '@/components/PressRow';
import { actionTypes, clientAction, matchOnboardingShowHours } from '@/entities/mission/context';
import { Backdrop, LinkedImage } from '@/entities/mission/page/pieces';
import { toClock, useRemainTime } from '@/entities/mission/page/useRemainTime';
import type { EventShare } from '@/entities/mission/settings/common';
import { getEventEndTime } from '@/store/session/newUser';
import { color, font, unit2x } from '@/theme';
import { TopBoardControls } from '../TopBoardControls';
import { MatchOnboardingBoard } from './MatchOnboardingBoard';
import type { OnboardingBlock, TimeTable } from './settings';

/**
 * The remaining time is counted to an end derived from the new user's session and the mission's
 * show hours, not from the settings, which only say where the clock sits. Places are keyed by
 * position because two of them can show the same digits.
 */
function MatchOnboardingRemainTime({ uri, height, top }: TimeTable) {
  const clock = toClock(useRemainTime(getEventEndTime(matchOnboardingShowHours), 1000), true);
  return (
    <View>
      <Backdrop uri={uri} height={height} />
      <View role="timer" style={[styles.clock, { top: unit2x(top) }]}>
        {clock.map((digits, place) => (
          <Text key={place} style={styles.digits}>
            {digits}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * Taken out of the union by its type tag, since the settings don't export the board's own
 * interface.
 */
type TopBoard = Extract<OnboardingBlock, { type: 'EventTopBoard' }>['params'];

/**
 * A height that is missing or zero becomes 500, because || replaces both.
 */
const MatchOnboardingTopBoard = ({ data, share }: { data: TopBoard; share: EventShare }) => (
  <View>
    <Backdrop uri={data.backgroundImageUri} height={data.backgroundImageHeight || 500} />
    <TopBoardControls data={data} share={share} link="matchOnboarding" />
  </View>
);

/**
 * The share data is used only by the top board; the other blocks ignore it.
 */
export function MatchOnboardingItem({ data, share }: { data: OnboardingBlock; share: EventShare }) {
  switch (data.type) {
    case 'EventTopBoard':
      return <MatchOnboardingTopBoard data={data.params} share={share} />;
    case 'EventBoard':
      return <MatchOnboardingBoard />;
    case 'Image':
      return <LinkedImage {...data.params} />;
    case 'TimeTable':
      return <MatchOnboardingRemainTime {...data.params} />;
    // The types rule this out, but the settings are downloaded, so a block of a type not listed
    // here is left out instead of breaking the page.
    default:
      return null;
  }
}

/**
 * Kept as const so that each pair holds its exact action, which clientAction receives and which
 * also serves as the row's key.
 */
const cheats = [
  ['스킨매칭 완료', actionTypes.SKIN_MATCH],
  ['화장품매칭 완료', actionTypes.GOODS_MATCH],
  ['퍼컬매칭 완료', actionTypes.PERSONAL_COLOR_MATCH],
  ['페이스매칭 완료', actionTypes.FACE_MATCH],
] as const;

/** Lets testers finish a matching without doing it. */
export const QACheatButtons = () => (
  <View style={styles.cheats}>
    <Text style={styles.cheatTitle}>[매칭완료 치트 버튼]</Text>
    {cheats.map(([text, action]) => (
      <PressRow key={action} text={text} onPress={() => clientAction(action)} />
    ))}
  </View>
);

/**
 * The clock spans the full width and spreads its places between side paddings of 75; each place
 * has a fixed width, so changing digits don't shift the others.
 */
const styles = StyleSheet.create({
  clock: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(75),
  },
  digits: {
    ...font.baseB56,
    width: unit2x(47),
    lineHeight: unit2x(40),
    textAlign: 'center',
    color: color.black3,
  },
  cheats: { position: 'absolute', top: unit2x(50), left: unit2x(20) },
  cheatTitle: { ...font.baseB28, marginBottom: unit2x(8), color: color.black3 },
});
