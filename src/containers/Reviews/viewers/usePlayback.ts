/*
 * Holds the state of a pager whose first page is a video and turns it into the Playback props that
 * the video item takes. The pager reports page changes through onIndexChange, and the item reports
 * presses, layout and progress through the callbacks. Two animated values, made once and kept
 * across renders, carry the button's opacity and the bar's width.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { Playback } from './ReviewShortMediaItem';

/** The video of a pager. It stands on the first page and plays only there. */
export function usePlayback(startIndex: number) {
  const isFocused = useIsFocused();
  const [index, setIndex] = useState(startIndex);
  const [isPlaying, setPlaying] = useState(false);
  const [showsControls, setShowsControls] = useState(false);
  const [opacity] = useState(() => new Animated.Value(0));
  const [progress] = useState(() => new Animated.Value(0));

  // Keeps the flag and the opacity in step: true fades to 1 and false to 0. The press handlers
  // decide by the flag, not by the moving opacity.
  function showControls(isShown: boolean) {
    setShowsControls(isShown);
    Animated.timing(opacity, { toValue: Number(isShown), duration: 200, useNativeDriver: false }).start();
  }

  function onIndexChange(next: number) {
    // A repeated report of the current page must not stop the video or reset its bar.
    if (next === index) return;
    setIndex(next);
    showControls(next === 0);
    // Leaving the first page also unmounts the player. On return a new one is laid out, and
    // initChangeVideoPlayStatus starts it again.
    setPlaying(false);
    progress.setValue(0);
  }

  // videoPlay also needs focus, while isPlaying is left alone, so a video that was playing resumes
  // when the screen is focused again.
  const playback: Playback = {
    showVideoPlayer: index === 0,
    videoPlay: isPlaying && isFocused,
    showViewControllerValue: opacity,
    currentProgressBar: progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }),
    onClickVideoScreen: () => showControls(!showsControls),
    onClickVideoPlayPause() {
      // A press on the button while it is faded out only brings it back.
      if (showsControls || !isPlaying) setPlaying(!isPlaying && index === 0);
      // isPlaying is still the value from before the press: starting the video fades the button
      // out, pausing it keeps the button visible.
      showControls(isPlaying);
    },
    // Glides to the new share over half a second, so that spaced reports look like steady
    // movement; 0.25 ends at '25%'.
    onChangeProgressBar: (toValue) =>
      Animated.timing(progress, {
        toValue,
        duration: 500,
        easing: Easing.linear,
        useNativeDriver: false,
      }).start(),
    initChangeVideoPlayStatus: () => setPlaying(index === 0),
  };
  return { index, onIndexChange, playback };
}
