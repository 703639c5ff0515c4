/*
 * Darkens the screen during sending and, for an upload, runs through seven texts above the loading
 * sign. The texts start to turn after half a second.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { c, font, unit2x } from '@/theme';
import { RotatingText } from './RotatingText';

/** Lies over the whole screen while something is sent, and takes every touch. */
export const SendingCover = ({ children }: { children?: ReactNode }) => (
  <View style={styles.cover}>
    {children}
    <LoadingWindow />
  </View>
);

export function ReviewUploadView() {
  // While false, `interval` is undefined and the first text stands still. Afterwards the texts
  // change every 1000 ms.
  const [hasStarted, setStarted] = useState(false);
  useAfter(500, () => setStarted(true));
  return (
    <SendingCover>
      <View style={styles.texts}>
        <RotatingText
          texts={[1, 2, 3, 4, 5, 6, 7].map((place) => t(`reviewUpload/loadingText/${place}`))}
          interval={hasStarted ? 1000 : undefined}
          style={[font.baseB30, c.white]}
        />
      </View>
    </SendingCover>
  );
}

/**
 * The cover fills its parent, not the window, so place it in the screen's outermost view.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  texts: { marginBottom: unit2x(90) },
});
