import dayjs from 'dayjs';
import { ActionTypes } from '../actionTypes';
import { loggingDate, serverTime } from '../dates';
import { keeping, slice } from './slice';

interface TimeJumpState {
  /** Days finished in the event. */
  totalCnt: number;
  todayCosmeticsCnt: number;
  todayVideoCnt: number;
  todayFinish: boolean;
  todayVideoFinish: boolean;
  todayCosmeticsFinish: boolean;
  /** The day that the counters belong to, "YYYY-MM-DD". */
  today: string;
  /** "Y" while the event runs. */
  eventDueYN: string;
  fromYMD: string;
  toYMD: string;
}

/** The event as the server tells it. */
interface TimeJumpEvent {
  DUE_YN: string;
  TOT_CNT: number;
  TODAY_CNT: number;
  FROM_YMD: string;
  TO_YMD: string;
}

const freshDay = (): TimeJumpState => ({
  totalCnt: 0,
  todayCosmeticsCnt: 0,
  todayVideoCnt: 0,
  todayFinish: false,
  todayVideoFinish: false,
  todayCosmeticsFinish: false,
  today: loggingDate(),
  eventDueYN: 'N',
  fromYMD: '',
  toYMD: '',
});

/** Outside the event, and on a new day, counting starts over until the server has told the event again. */
function checkDay(state: TimeJumpState): TimeJumpState {
  const today = serverTime().startOf('day');
  // Without a period both are invalid dates, which lie nowhere.
  const runs =
    today.valueOf() >= dayjs(state.fromYMD).valueOf() && today.valueOf() <= dayjs(state.toYMD).valueOf();
  const sameDay = !state.today || today.diff(state.today, 'day') < 1;
  return runs && sameDay ? state : freshDay();
}

/** A change made to the counters of today, and kept on the device. */
const today = <Data extends unknown[]>(
  change: (state: TimeJumpState, ...data: Data) => Partial<TimeJumpState>,
) =>
  keeping('timejumpevent', (state: TimeJumpState, ...data: Data) => {
    const checked = checkDay(state);
    return { ...checked, ...change(checked, ...data) };
  });

const finishToday = today((state) => ({
  todayFinish: true,
  todayVideoFinish: true,
  todayCosmeticsFinish: true,
  totalCnt: state.totalCnt + 1,
}));

export const timejumpevent = slice(freshDay()).on(() => ({
  [ActionTypes.ADD_COSMETICS_TIME_JUMP]: today((state) => ({
    todayCosmeticsCnt: state.todayCosmeticsCnt + 1,
  })),
  [ActionTypes.ADD_VIDEO_TIME_JUMP]: today((state) => ({ todayVideoCnt: state.todayVideoCnt + 1 })),
  [ActionTypes.SET_TIME_JUMP_TODAY_FINISH]: (state) => (state.todayFinish ? state : finishToday(state)),
  [ActionTypes.SET_TIME_JUMP_VIDEO_FINISH]: today(() => ({ todayVideoFinish: true })),
  [ActionTypes.SET_TIME_JUMP_COSMETICS_FINISH]: today(() => ({ todayCosmeticsFinish: true })),
  [ActionTypes.LOAD_TIME_JUMP_EVENT_DATA]: today((_, event: TimeJumpEvent) => ({
    eventDueYN: event.DUE_YN,
    totalCnt: event.TOT_CNT,
    todayFinish: event.TODAY_CNT === 1,
    fromYMD: event.FROM_YMD,
    toYMD: event.TO_YMD,
  })),
  [ActionTypes.RETRIVE_TIME_JUMP_EVENT_DATA]: (_, stored: TimeJumpState) => checkDay(stored),
}));
