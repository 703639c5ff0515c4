import { useState } from 'react';
import { hasMission } from '@/entities/mission/context';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { filterCurrentOption } from '../model/options';

export interface LikeGuide {
  isPlayMotion: boolean;
  visited: readonly number[];
  /** Videos of single options that were played without a like. */
  plays: number;
}

/** Coming back to an option that is not liked asks for the like; going on to another ends the asking. */
export function afterPick(
  guide: LikeGuide,
  option: number,
  liked: readonly number[],
  mayAsk: boolean,
): LikeGuide {
  if (!guide.visited.includes(option) || liked.includes(option))
    return { isPlayMotion: false, visited: [...guide.visited, option], plays: 0 };
  return {
    ...guide,
    visited: guide.visited.filter(filterCurrentOption(option)),
    isPlayMotion: guide.isPlayMotion || mayAsk,
  };
}

/** So does a second video. */
export const afterPlay = (guide: LikeGuide, option: number, liked: readonly number[]): LikeGuide => ({
  ...guide,
  isPlayMotion: guide.isPlayMotion || guide.plays === 1,
  plays: guide.plays + Number(option !== REP_OPTION && !liked.includes(option)),
});

export function useShowCosmeticsZZimAnimation(
  initialOption: number,
  optionList: readonly unknown[],
  liked: readonly number[],
) {
  const [guide, setGuide] = useState<LikeGuide>({ isPlayMotion: false, visited: [initialOption], plays: 0 });
  return {
    isPlayMotion: guide.isPlayMotion,
    onClickChasuAddList: (option: number) =>
      setGuide(afterPick(guide, option, liked, optionList.length > 1 && !hasMission())),
    onClickVideoPlay: (option: number) => setGuide(afterPlay(guide, option, liked)),
    onPausePlayMotion: () => setGuide((now) => ({ ...now, isPlayMotion: false, plays: 0 })),
  };
}
