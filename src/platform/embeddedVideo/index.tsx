import { useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import WebView, { type WebViewMessageEvent } from 'react-native-webview';
import { settings } from '@/config/settings';
import type { EmbeddedVideoError, EmbeddedVideoProps, EmbeddedVideoState } from './contract';
import { playerPage } from './page';

export type * from './contract';

/** By the numbers that the site gives them. */
const states: Record<string, EmbeddedVideoState> = {
  '-1': 'unstarted',
  0: 'ended',
  1: 'playing',
  2: 'paused',
  3: 'buffering',
  5: 'video cued',
};
const errors: Record<string, EmbeddedVideoError> = {
  2: 'invalid_parameter',
  5: 'HTML5_error',
  100: 'video_not_found',
  101: 'embed_not_allowed',
  150: 'embed_not_allowed',
};

// The site plays in apps that name themselves by their package.
const baseUrl = `https://${settings.ANDROID_PACKAGE}`;

/** The video site's player, without the site's controls. */
export function EmbeddedVideo({
  videoId,
  height,
  play,
  mute = false,
  playbackRate = 1,
  preventFullScreen = false,
  ref,
  ...props
}: EmbeddedVideoProps) {
  const web = useRef<WebView>(null);
  const [isReady, setReady] = useState(false);
  const [html] = useState(() =>
    playerPage({
      videoId,
      playerVars: {
        start: props.start,
        end: props.end,
        color: props.color,
        showinfo: props.showTitle ? 1 : undefined,
        fs: preventFullScreen ? 0 : 1,
        controls: 0,
        modestbranding: 1,
        playsinline: 1,
        rel: 0,
      },
    }),
  );
  const questions = useRef(new Map<string, (answer: number) => void>());
  const asked = useRef(0);
  const firstSeek = useRef<number>(undefined);

  const order = useCallback((name: string, values: unknown[] = [], question = '') => {
    web.current?.injectJavaScript(`order(${JSON.stringify([name, values, question]).slice(1, -1)}); true;`);
  }, []);

  useImperativeHandle(ref, () => {
    async function ask(name: string) {
      if (!isReady) return 0;
      const question = `question ${(asked.current += 1)}`;
      return new Promise<number>((resolve) => {
        questions.current.set(question, resolve);
        order(name, [], question);
      });
    }
    return {
      seekTo(seconds, allowSeekAhead = true) {
        if (isReady) order('seekTo', [seconds, allowSeekAhead]);
        else firstSeek.current = seconds;
      },
      getCurrentTime: () => ask('getCurrentTime'),
      getDuration: () => ask('getDuration'),
    };
  }, [isReady, order]);

  useEffect(() => {
    if (isReady && firstSeek.current !== undefined) order('seekTo', [firstSeek.current, true]);
  }, [isReady, order]);

  useEffect(() => {
    if (isReady) order(play ? 'playVideo' : 'pauseVideo');
  }, [isReady, play, order]);
  useEffect(() => {
    if (isReady) order(mute ? 'mute' : 'unMute');
  }, [isReady, mute, order]);
  useEffect(() => {
    if (isReady) order('setPlaybackRate', [playbackRate]);
  }, [isReady, playbackRate, order]);

  function hear({ nativeEvent }: WebViewMessageEvent) {
    const { kind, value } = read(nativeEvent.data);
    if (kind === 'ready') {
      setReady(true);
      props.onReady?.();
    } else if (kind === 'state') {
      const state = states[String(value)];
      if (state) props.onChangeState?.(state);
    } else if (kind === 'error') props.onError?.(errors[String(value)] ?? 'unreachable');
    else if (kind === 'fullscreen') props.onChangeFullscreen?.(value === true);
    else {
      questions.current.get(kind)?.(Number(value) || 0);
      questions.current.delete(kind);
    }
  }

  return (
    <View style={{ height }}>
      <WebView
        ref={web}
        source={{ html, baseUrl }}
        originWhitelist={['*']}
        onMessage={hear}
        // Links of the site's player must not replace the player.
        onShouldStartLoadWithRequest={() => false}
        setSupportMultipleWindows={false}
        allowsFullscreenVideo={!preventFullScreen}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        scalesPageToFit={false}
        scrollEnabled={false}
        renderToHardwareTextureAndroid
        style={styles.web}
      />
    </View>
  );
}

/** The frames of the page can send messages too, so nothing is taken for granted. */
function read(message: string): { kind: string; value?: unknown } {
  try {
    const { kind, value } = JSON.parse(message);
    return { kind: String(kind), value };
  } catch {
    return { kind: '' };
  }
}

const styles = StyleSheet.create({
  // A web view that is fully opaque can crash while its screen moves.
  web: { backgroundColor: '#000', opacity: 0.99 },
});
