/*
 * Turns seconds into clock text and converts between a place on a seek bar and a time in the
 * video.
 */
import { twoDigits } from '@/store/dates';

/** Minutes and seconds; an hour counts as 60 minutes. */
export const formatTime = (seconds: number) =>
  [seconds / 60, seconds % 60].map((part) => twoDigits(Math.floor(part))).join(':');

export const calculateTimeFromSeekerPosition = (position: number, width: number, duration: number) =>
  (duration * position) / width;

/**
 * A duration of 0 gives 0 instead of a division by zero.
 */
export const calculateProgressBarPosition = (width: number, time: number, duration: number) =>
  duration === 0 ? 0 : (width * time) / duration;

export const constrainToSeekerMinMax = (value = 0, maximum: number) => Math.min(Math.max(value, 0), maximum);
