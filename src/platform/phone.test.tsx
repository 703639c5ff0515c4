/*
 * Runs the phone's permission, sharing, photo, camera, film, web page and keyboard code against
 * spied native calls. The tests play the system's part by hand: they emit the events or call the
 * caught listeners in the order under test, then look at what the app's code answered. Several of
 * them move the clock, and none turns on fake timers itself, so the test setup has to do that.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { VideoPlayer } from 'expo-video';
import { createRef, type ReactNode } from 'react';
import { AppState, DeviceEventEmitter, Linking, PermissionsAndroid, Share, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';
import { Camera, type CameraHandle } from './camera';
import { AboveKeyboard } from './keyboard/AboveKeyboard';
import { PageFrame } from './pageFrame';
import { HtmlBlock } from './pageFrame/HtmlBlock';
import { permissions } from './permissions';
import { photoLibrary } from './photos';
import { share } from './share';
import { VideoView } from './video';

/** As the web view's library hears of it. */
class NativeEvent {
  /**
   * Goes from false to true and never back, so whoever asks after the handlers have run still
   * learns that one of them prevented the default.
   */
  private isPrevented = false;
  constructor(readonly nativeEvent: object) {}
  persist() {}
  preventDefault = () => void (this.isPrevented = true);
  isDefaultPrevented = () => this.isPrevented;
}

// Both answers are NEVER_ASK_AGAIN, so only the time tells them apart: 3000 ms is above the limit
// of 1000 and counts as asked, 100 ms is below it.
test('only a refusal that comes without a question is final', async () => {
  const request = jest.spyOn(PermissionsAndroid, 'request');
  const after = (milliseconds: number) => {
    request.mockImplementationOnce(async () => {
      // The clock has to move inside the request, because the time of asking is read just before
      // it.
      jest.advanceTimersByTime(milliseconds);
      return PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN;
    });
    return permissions.request('CAMERA');
  };
  expect(await after(3000)).toBe('denied');
  expect(await after(100)).toBe('blocked');
});

test('sharing ends when the app shows again', async () => {
  let tell = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tell = listener as typeof tell;
    return { remove() {} };
  });
  // Resolves at once, so the test shows that the share sheet's own answer does not end the sharing
  // yet.
  jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
  const hasEnded = jest.fn();
  void share({ url: 'https://quorvel.example' }).then(hasEnded);
  await jest.advanceTimersByTimeAsync(100);
  tell('background');
  await jest.advanceTimersByTimeAsync(100);
  expect(hasEnded).not.toHaveBeenCalled();
  tell('active');
  // Moves no time, but lets the waiting promise callbacks run before the check.
  await jest.advanceTimersByTimeAsync(0);
  expect(hasEnded).toHaveBeenCalledWith('shared');
});

test('a photo keeps its address whatever its name holds', async () => {
  const { items } = await photoLibrary.read({ first: 1 });
  // An unescaped # or ? would cut the path short, and a bare % would make decodeURIComponent
  // throw.
  expect(decodeURIComponent(new URL(items[0]!.uri).pathname)).toBe('/여름 50%/#1?.jpg');
});

/**
 * Stands in for navigation. No focus event is ever sent, but each call makes a new context value,
 * which renders its readers again with the other answer.
 */
const onScreen = (isFocused: boolean, content: ReactNode) => (
  <NavigationContext value={{ isFocused: () => isFocused, addListener: () => () => {} } as never}>
    {content}
  </NavigationContext>
);

test('a camera that is not ready refuses to take a picture, and a covered one is off', async () => {
  const camera = createRef<CameraHandle>();
  const { rerender } = render(onScreen(true, <Camera ref={camera} />));
  await expect(camera.current!.takePicture()).rejects.toThrow('not ready');
  rerender(onScreen(false, <Camera ref={camera} />));
  expect(camera.current).toBeNull();
});

test('only a film that is watched with its sound keeps the screen on, and the phone keeps films from outside', () => {
  // Spying on the prototype reaches every player that the views create later.
  const { VideoPlayer } = globalThis.expo.modules.ExpoVideo as { VideoPlayer: { prototype: VideoPlayer } };
  const play = jest.spyOn(VideoPlayer.prototype, 'play');
  const told: boolean[] = [];
  // Reads give the last value written, or true before the first write, so `told` holds exactly the
  // writes.
  Object.defineProperty(VideoPlayer.prototype, 'keepScreenOnWhilePlaying', {
    get: () => told.at(-1) ?? true,
    set: (isOn: boolean) => {
      told.push(isOn);
    },
  });
  const film = (props: object, uri = 'https://a.example/film.mp4') =>
    onScreen(true, <VideoView source={{ uri }} {...props} />);

  const { rerender } = render(film({}));
  expect(told).toEqual([]);
  for (const props of [{ muted: true }, {}, { paused: true }]) rerender(film(props));
  // Muted turns it off, sound turns it on, a pause turns it off; the first film found it on
  // already and wrote nothing.
  expect(told).toEqual([false, true, false]);

  rerender(film({}, 'file:///film.mp4'));
  // The contexts are the players that `play` was called on. Arrays have to match in length too, so
  // the changes of props above may not have started the first film again.
  expect(play.mock.contexts).toMatchObject([
    { source: { useCaching: true } },
    { source: { useCaching: false } },
  ]);
});

test('an address that the web view took to an app itself loses no page, and is stepped back from', () => {
  const goBack = jest.spyOn(Commands, 'goBack').mockReturnValue();
  const isLost = jest.fn();
  render(<PageFrame aria-label="page" source={{ uri: 'https://a.example' }} onError={isLost} />);
  // Picks the native element below the library's component, so that the events pass through the
  // library's own handling before they reach PageFrame.
  const view = screen.root.findAll(({ type, props }) => typeof type === 'string' && props.onLoadingError)[0]!;
  const tell = (event: string, url: string) => fireEvent(view, event, new NativeEvent({ url, code: -10 }));

  const card = 'intent://pay#Intent;scheme=card;end';
  tell('loadingStart', card);
  tell('loadingError', card);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Error loading page')).toBeNull();
  expect(isLost).not.toHaveBeenCalled();

  // The same two events for a web address are a real loss: the count of steps back stays at 1, and
  // now the error is reported.
  tell('loadingStart', 'https://a.example');
  tell('loadingError', 'https://a.example');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(isLost).toHaveBeenCalledTimes(1);
});

test('a link in a piece of HTML opens outside, and the text comes back if the web view followed it too', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<HtmlBlock aria-label="text" html="" />);
  // Looked up anew at each call, because the block may have replaced its web view in the meantime.
  const view = () => screen.UNSAFE_getByType(WebView);
  const links = ['https://a.example', 'tel:0200000000'];
  const follow = () => links.map((url) => view().props.onShouldStartLoadWithRequest({ url }));
  expect(follow()).toEqual([false, false]);
  expect(open).not.toHaveBeenCalled();
  // Until the text is touched, links are refused without being opened; this one touch is enough
  // for both.
  fireEvent(screen.getByLabelText('text'), 'touchStart');
  expect(follow()).toEqual([false, false]);
  expect(open.mock.calls.flat()).toEqual(links);

  const first = view();
  // Addresses of the block's own content must not count as a followed link, or the web view would
  // be replaced while it loads its text.
  for (const url of ['', 'about:blank', 'file:///android_asset/'])
    fireEvent(first, 'loadStart', { nativeEvent: { url } });
  expect(view()).toBe(first);
  fireEvent(first, 'loadStart', { nativeEvent: { url: links[0] } });
  expect(view()).not.toBe(first);
});

test('forms and pages end above the keyboard, also one that was up before them, and leave no strip after it', () => {
  // Puts each view from 80 down to 80 + 652 = 732. A keyboard that begins at 480 therefore covers
  // 732 - 480 = 252 of it.
  jest.spyOn(View.prototype, 'measure').mockImplementation((tell) => tell(0, 80, 360, 652, 0, 80));
  // As Android tells it: where the keyboard begins, and then the window's height without its bars.
  const tell = (event: string, screenY: number) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));
  const draw = (form?: ReactNode) => (
    <View>
      <PageFrame aria-label="page" source={{ html: '' }} />
      {form}
    </View>
  );
  render(draw());
  tell('keyboardDidShow', 480);
  // The form is mounted after the keyboard's event, so it has to learn of the keyboard in another
  // way than by that event.
  screen.rerender(draw(<AboveKeyboard aria-label="form" />));
  const views = ['page', 'form'].map((name) => screen.getByLabelText(name));
  fireEvent(views[1]!, 'layout');
  for (const view of views) expect(view).toHaveStyle({ paddingBottom: 252 });
  // The views reach 732, so the same subtraction would leave a strip of 732 - 708 = 24 here;
  // hiding has to give 0.
  tell('keyboardDidHide', 708);
  for (const view of views) expect(view).toHaveStyle({ paddingBottom: 0 });
});
