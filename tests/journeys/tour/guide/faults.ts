import type { JournalEntry } from '../../fixture';
import type { Sight } from './look';

const TEXT_KEY = /^[A-Za-z]\w{2,}(\/\w+)+$/;
const LEAKED_VALUE = /\bundefined\b|\bnull\b|NaN|Invalid Date|\[object |\{\{\w+\}\}/;
const WAY_BACK = /뒤로|돌아가기|닫기|건너뛰기|취소|나가기|^마이$/;
const RETRY = '다시 시도하기';
/** What the app reports by the way. Nobody is told when that fails. */
const REPORT = /^\/(collect|partners)\/|\/(log|appLog|ad_ctr\w*)$/;

export const rawTexts = ({ texts }: Sight) =>
  texts.filter((text) => TEXT_KEY.test(text) || LEAKED_VALUE.test(text)).map((text) => `shown raw: ${text}`);

/** A screen's boundary catches its crash, and reports it. */
export const crashes = (journal: JournalEntry[]) =>
  journal
    .filter(({ path }) => /appLog/i.test(path))
    .map(({ body, query }) => JSON.stringify([body, query]).replaceAll('\\', ''))
    .filter((report) => report.includes('screen_failure_'))
    .map((report) => `the screen crashed: ${/(Exception.*?)","os"/.exec(report)?.[1] ?? report}`);

/** Whoever gets an answer must not be asked to try again: the app could not read it. */
export const unread = ({ controls }: Sight) =>
  controls.filter((name) => name.endsWith(RETRY)).map((name) => `offers "${name}"`);

/** Whoever is refused must read a word, and find a way back. */
export function deadEnds(sight: Sight, journal: JournalEntry[], needsWayBack: boolean) {
  const refused = journal.find(({ path, status }) => status === 500 && !REPORT.test(path));
  if (!refused) return [];
  const leadsBack = !needsWayBack || sight.hasDialog || sight.controls.some((name) => WAY_BACK.test(name));
  return [
    ...(sight.hasWords ? [] : [`says nothing after ${refused.path} was refused`]),
    ...(leadsBack ? [] : [`shows no way back after ${refused.path} was refused`]),
  ];
}
