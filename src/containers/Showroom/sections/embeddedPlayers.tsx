/*
 * Shows the YouTube player in four set-ups: with simple controls, a close button and speed choice,
 * with custom controls, without them, and with a height that folds. The first reports its state
 * below the frame and is wrapped in Retried, which swaps it for an error when it fails. The others
 * run without either.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { CommonError } from '@/components/Loading';
import { Page, Shelf } from '@/components/Shelf';
import { c, font, unit2x } from '@/theme';
import { YouTubePlayerAdapter } from '@/video-player';

export const title = '영상 사이트';

/**
 * The height of all four players, and also the full height that `fold` measures against.
 */
const frame = { height: unit2x(186) };

/** Screens decide what stands in for a video that doesn't play. */
function Retried({ children }: { children: (onError: () => void) => ReactNode }) {
  const [hasFailed, setFailed] = useState(false);
  // The children are a function so that they can be handed `onError`. A failure takes the player
  // off the screen, and a retry mounts a new one instead of reviving the old.
  if (!hasFailed) return children(() => setFailed(true));
  return <CommonError error="badRequest" onRetry={() => setFailed(false)} />;
}

export function Content() {
  // Goes round in a circle: the player reports a chosen speed through `onPlayBackRate`, and gets
  // it back as `playbackRate`.
  const [rate, setRate] = useState(1);
  // Closing unmounts the player, and the line below then says `closed` in place of its last state.
  const [isOpen, setOpen] = useState(true);
  const [state, setState] = useState('');
  // A shared value, so the height can animate without rendering the section again.
  const height = useSharedValue(frame.height);
  // Anything below full height opens fully, even halfway through folding; full height goes to
  // half. With a full height of 186 the presses give 93, then 186.
  const fold = () => height.set(withTiming(height.get() < frame.height ? frame.height : frame.height / 2));
  return (
    <Page>
      <Shelf name="YouTubePlayerAdapter customControls simpleUI">
        <Retried>
          {(onError) =>
            isOpen && (
              <YouTubePlayerAdapter
                videoId="morning-skin"
                start={65}
                play
                customControls
                simpleUI
                showCloseButton
                onClickClose={() => setOpen(false)}
                playbackRate={rate}
                onPlayBackRate={setRate}
                showControllerOptions={{ playBackRate: true }}
                style={frame}
                onChangeState={setState}
                onError={onError}
              />
            )
          }
        </Retried>
        <Text style={[font.baseR26, c.gray_700, styles.state]}>{isOpen ? state : 'closed'}</Text>
      </Shelf>
      <Shelf name="YouTubePlayerAdapter customControls">
        <YouTubePlayerAdapter videoId="evening-skin" play customControls style={frame} />
      </Shelf>
      <Shelf name="YouTubePlayerAdapter">
        <YouTubePlayerAdapter videoId="weekend-skin" start={20} play style={frame} />
      </Shelf>
      <Shelf name="YouTubePlayerAdapter customControls heightAnimation">
        <YouTubePlayerAdapter
          videoId="holiday-skin"
          play
          customControls
          isVisibleController={false}
          heightAnimation={height}
          style={frame}
        />
        <Pressable role="button" onPress={fold} style={styles.state}>
          <Text style={[font.baseB28, c.blue1]}>접기 · 펼치기</Text>
        </Pressable>
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({ state: { marginTop: unit2x(8) } });
