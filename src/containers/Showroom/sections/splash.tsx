/*
 * Shows a counting text and, in a clipped frame, the splash screen. The text is simply enabled by
 * a prop, while the splash waits for a `start` call through its ref.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { FirstSplashScreen, ReCountingText, VirtualScreen } from '@/components/CountingText';
import { Page, Shelf } from '@/components/Shelf';
import { unit2x } from '@/theme';

export const title = '스플래시';

export function Content() {
  const splash = useRef<{ start: () => void }>(null);
  // Refs are attached before effects run, so the handle can be reached here. The empty dependency
  // list ties the start to mounting.
  useEffect(() => splash.current?.start(), []);
  return (
    <Page>
      <Shelf name="ReCountingText">
        <ReCountingText placeholderRanges={[[0, 12_345]]} textAlign="left" thousandSeparator="," enabled>
          {'{0}명이\n오늘도 다녀갔어요'}
        </ReCountingText>
      </Shelf>
      <Shelf name="VirtualScreen, FirstSplashScreen">
        <View style={{ height: unit2x(720), overflow: 'hidden' }}>
          <VirtualScreen>
            <FirstSplashScreen
              ref={splash}
              duration={3000}
              range={[1_000_000, 2_923_161]}
              handleNextAllowed={() => {}}
            />
          </VirtualScreen>
        </View>
      </Shelf>
    </Page>
  );
}
