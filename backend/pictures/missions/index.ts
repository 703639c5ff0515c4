/*
 * Gathers the drawings and settings of the missions into two lookups by file name, one giving SVG
 * text and the other functions that build the settings.
 */
import twinkle from '../../../asset/animations/sticker_twinkle.json';
import { attendance, challenge, onboarding, pouch, quest } from '../../world/missions';
import { attendanceDrawings, attendanceFile } from './attendance';
import { challengeDrawings, challengeFile, questFile } from './challenge';
import { onboardingDrawings, onboardingFile } from './onboarding';
import { INK, sheet, type Drawings } from './parts';
import { pouchDrawings, pouchFile } from './pouch';

/**
 * Makes a drawing for a 24-point line icon; the path is fixed beforehand and the number is
 * ignored.
 */
const sign = (path: string) => () =>
  sheet(24, 24, () => [
    `<path d="${path}" fill="none" stroke="${INK}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/>`,
  ]);

const drawings: Drawings = {
  back: sign('M15 4l-8 8 8 8'),
  share: sign('M12 15V3M8 7l4-4 4 4M5 12v8h14v-8'),
  ...onboardingDrawings,
  ...attendanceDrawings,
  ...challengeDrawings,
  ...pouchDrawings,
};

/** A number at the end of a name picks one of a series: "stampOn_3.webp". */
export function drawMissionFile(file: string): string | undefined {
  // "stampOn_3.webp" splits into "stampOn_" and "3", and the extension is dropped. A name without
  // digits passes 0, and one with digits in the middle does not match at all.
  const [, name = '', number] = /^(\D+)(\d*)\.\w+$/.exec(file) ?? [];
  // hasOwn keeps inherited names such as "constructor" from being taken for drawings.
  return Object.hasOwn(drawings, name) ? drawings[name]?.(Number(number)) : undefined;
}

/**
 * The keys are fixed when the module loads, while each value is a function, so contents that
 * depend on the time are built per call.
 */
export const missionSettingsFiles = {
  twinkle: () => twinkle,
  [`matchOnBoarding_${onboarding.ver}_${onboarding.id}`]: onboardingFile,
  [`onBoardingEvent_${attendance.id}`]: attendanceFile,
  [`challenge_${challenge.id}`]: challengeFile,
  [`quest_${quest.version}`]: questFile,
  [`dailyGoodsEvent_${pouch.id}`]: pouchFile,
};
