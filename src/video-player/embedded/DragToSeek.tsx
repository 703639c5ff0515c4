import { useRef } from 'react';
import { unit2x } from '@/theme';
import { SeekBar } from '../controls/SeekBar';

interface DragToSeekProps {
  time: number;
  duration: number;
  videoPlayStatus: boolean;
  seekTo: (seconds: number) => void;
  onChangePlayStatus: () => void;
  fade: (to: 0 | 1) => void;
  onGrasp: () => void;
  /** A touch that moved nothing. */
  onTap: () => void;
  onDrop: () => void;
}

/** The seek bar of the video site's videos: a drag pauses the video, and its end plays it from there. */
export function DragToSeek({
  time,
  duration,
  videoPlayStatus,
  seekTo,
  onChangePlayStatus,
  fade,
  onGrasp,
  onTap,
  onDrop,
}: DragToSeekProps) {
  // The next drawing may come later than the next movement.
  const done = useRef({ pause: false, seek: false });

  return (
    <SeekBar
      width={unit2x(130)}
      time={time}
      duration={duration}
      onStart={() => {
        done.current = { pause: false, seek: false };
        onGrasp();
        fade(0);
      }}
      onMove={(target) => {
        fade(1);
        if (videoPlayStatus && !done.current.pause) {
          done.current.pause = true;
          onChangePlayStatus();
        } else if (!done.current.seek && target < duration) {
          done.current.seek = true;
          seekTo(target);
        }
      }}
      onRelease={(target, hasMoved) => {
        if (!hasMoved) {
          onTap();
          return;
        }
        fade(0);
        onDrop();
        seekTo(target);
        onChangePlayStatus();
      }}
    />
  );
}
