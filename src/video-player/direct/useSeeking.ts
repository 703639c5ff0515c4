/*
 * Keeps the position of the video and turns a drag into seeks. `start` notes whether the video was
 * paused, `move` may seek along, and `release` makes the last seek and restores the noted pause
 * state. Until `arrive` is called, a pending seek blocks further moves and keeps progress reports
 * out of the shown time.
 */
import { useRef, useState, type RefObject } from 'react';
import type { VideoHandle } from '@/platform/video';

interface SeekingOptions {
  video: RefObject<VideoHandle | null>;
  paused: boolean;
  setPaused: (paused: boolean) => void;
  /** Milliseconds, see `VideoPlayerProps`. */
  step: number;
  isLoading: boolean;
  duration: number;
  isTimeShown: boolean;
  onEnd?: () => void;
}

/** Where the video is, and what a drag on the seek bar does to it. */
export function useSeeking({
  video,
  paused,
  setPaused,
  step,
  isLoading,
  duration,
  isTimeShown,
  onEnd,
}: SeekingOptions) {
  // A ref beside the state, so callbacks read the newest position without a render.
  const position = useRef(0);
  const [shownTime, setShownTime] = useState(0);
  const drag = useRef({ isOn: false, originallyPaused: false });
  /** A seek that hasn't arrived: reports are of the place that was left. */
  const seeks = useRef<'while dragging' | 'after it' | undefined>(undefined);

  function moveTo(time: number) {
    position.current = time;
    setShownTime(time);
  }

  return {
    position,
    shownTime,
    start() {
      drag.current = { isOn: true, originallyPaused: paused };
      if (step > 0) setPaused(true);
    },
    move(time: number) {
      if (step === 0 || isLoading || seeks.current || time >= duration) return;
      // With a step of 250 at position 10, a move to 10.2 is dropped and one to 10.3 seeks.
      if (Math.abs(time - position.current) * 1000 < step) return;
      seeks.current = 'while dragging';
      video.current?.seek(time, step / 1000);
    },
    release(time: number) {
      const { originallyPaused } = drag.current;
      drag.current.isOn = false;
      moveTo(time);
      // A drag to the end makes no seek: the video is paused and reported as ended.
      if (time >= duration && !isLoading) {
        setPaused(true);
        onEnd?.();
        return;
      }
      seeks.current = 'after it';
      video.current?.seek(time);
      setPaused(originallyPaused);
    },
    /** Answers whether the report counts. */
    progress(time: number) {
      if (seeks.current === 'while dragging') return false;
      position.current = time;
      if (isTimeShown && !drag.current.isOn && !seeks.current) setShownTime(time);
      return true;
    },
    arrive: (time: number) => {
      if (seeks.current) position.current = time;
      seeks.current = undefined;
    },
  };
}
