import { world } from '../world';
import { couponLayouts } from '../world/shop/exhibitions';

const initials = 'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ';

/** The first consonant of a Korean word, under which an index lists it. */
const initialOf = (word: string) => initials[Math.floor((word.charCodeAt(0) - 0xac00) / 588)] ?? '#';

function brandIndex() {
  const names = world.brands
    .all()
    .map(({ name }) => name)
    .sort((a, b) => a.localeCompare(b, 'ko'));
  return [...new Set(names.map(initialOf))].map((key) => ({
    key,
    data: names.filter((name) => initialOf(name) === key),
  }));
}

/** Files with which the operators steer the app from the content network. */
export const settingsFiles: Record<string, () => unknown> = {
  start: () => ({
    serverStatus: 'online',
    maintenanceMsg: '',
    maintenancePage: '',
    startCount: 1_000_000,
    endCount: 2_923_161,
  }),
  brand: brandIndex,
  shopEventCouponLayout: () => couponLayouts,
};
