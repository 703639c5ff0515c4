import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Within this time the second of two quick presses falls. */
const SECOND_PRESS = 400;

interface PressGuardProps {
  /** False while what it covers still moves. */
  isStanding?: boolean;
  /** Milliseconds that it takes to appear, for what can't tell when it stands. */
  rise?: number;
}

/**
 * The last child of what appears under a finger: takes the presses there until they can be meant for it. A double
 * press would choose something that nobody has seen.
 */
export function PressGuard({ isStanding = true, rise = 0 }: PressGuardProps) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (!isStanding) return undefined;
    const timer = setTimeout(() => setOver(true), rise + SECOND_PRESS);
    return () => {
      clearTimeout(timer);
      setOver(false);
    };
  }, [isStanding, rise]);
  return isStanding && isOver ? null : <View style={StyleSheet.absoluteFill} />;
}
