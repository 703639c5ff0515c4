import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

/**
 * Keeps its children above the keyboard, which lies over the app. React Native's own view leaves an empty strip at the
 * bottom once the keyboard has gone, and doesn't know of one that was up before it.
 */
export function AboveKeyboard({ style, ...view }: Omit<ViewProps, 'onLayout'>) {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  function measure() {
    const keyboard = Keyboard.metrics();
    if (!keyboard) {
      setCovered(0);
      return;
    }
    // `measureInWindow` would leave out the status bar, which the keyboard's place counts in.
    frame.current?.measure((_x, _y, _width, height, _pageX, pageY) =>
      setCovered(Math.max(0, pageY + height - keyboard.screenY)),
    );
  }
  const onChange = useEffectEvent(measure);
  useEffect(() => {
    const subscriptions = (['keyboardDidShow', 'keyboardDidHide'] as const).map((event) =>
      Keyboard.addListener(event, () => onChange()),
    );
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return <View {...view} ref={frame} onLayout={measure} style={[style, { paddingBottom: covered }]} />;
}
