import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, Keyboard, PermissionsAndroid, Share, View, type KeyboardEvent } from 'react-native';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';
import { Camera, type CameraHandle } from './camera';
import { PageFrame } from './pageFrame';
import { permissions } from './permissions';
import { photoLibrary } from './photos';
import { share } from './share';

/** As the web view's library hears of it. */
class NativeEvent {
  private isPrevented = false;
  constructor(readonly nativeEvent: object) {}
  persist() {}
  preventDefault = () => void (this.isPrevented = true);
  isDefaultPrevented = () => this.isPrevented;
}

test('only a refusal that comes without a question is final', async () => {
  const request = jest.spyOn(PermissionsAndroid, 'request');
  const after = (milliseconds: number) => {
    request.mockImplementationOnce(async () => {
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
  jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
  const hasEnded = jest.fn();
  void share({ url: 'https://quorvel.example' }).then(hasEnded);
  await jest.advanceTimersByTimeAsync(100);
  tell('background');
  await jest.advanceTimersByTimeAsync(100);
  expect(hasEnded).not.toHaveBeenCalled();
  tell('active');
  await jest.advanceTimersByTimeAsync(0);
  expect(hasEnded).toHaveBeenCalledWith('shared');
});

test('a photo keeps its address whatever its name holds', async () => {
  const { items } = await photoLibrary.read({ first: 1 });
  expect(decodeURIComponent(new URL(items[0]!.uri).pathname)).toBe('/여름 50%/#1?.jpg');
});

test('a camera that is not ready refuses to take a picture, and a covered one is off', async () => {
  const camera = createRef<CameraHandle>();
  const onScreen = (isFocused: boolean) => (
    <NavigationContext value={{ isFocused: () => isFocused, addListener: () => () => {} } as never}>
      <Camera ref={camera} />
    </NavigationContext>
  );
  const { rerender } = render(onScreen(true));
  await expect(camera.current!.takePicture()).rejects.toThrow('not ready');
  rerender(onScreen(false));
  expect(camera.current).toBeNull();
});

test('an address that the web view took to an app itself loses no page, and is stepped back from', () => {
  const goBack = jest.spyOn(Commands, 'goBack').mockReturnValue();
  const isLost = jest.fn();
  render(<PageFrame aria-label="page" source={{ uri: 'https://a.example' }} onError={isLost} />);
  const view = screen.root.findAll(({ type, props }) => typeof type === 'string' && props.onLoadingError)[0]!;
  const tell = (event: string, url: string) => fireEvent(view, event, new NativeEvent({ url, code: -10 }));

  const card = 'intent://pay#Intent;scheme=card;end';
  tell('loadingStart', card);
  tell('loadingError', card);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Error loading page')).toBeNull();
  expect(isLost).not.toHaveBeenCalled();

  tell('loadingStart', 'https://a.example');
  tell('loadingError', 'https://a.example');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(isLost).toHaveBeenCalledTimes(1);
});

test('a page ends above the keyboard', () => {
  const keyboard = jest.spyOn(Keyboard, 'addListener');
  render(<PageFrame aria-label="page" source={{ html: '' }} />);
  const page = screen.getByLabelText('page');
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, 80, 360, 652));
  const told = (name: string) => keyboard.mock.calls.find(([event]) => event === name)![1];
  act(() => told('keyboardDidShow')({ endCoordinates: { screenY: 480 } } as KeyboardEvent));
  expect(page).toHaveStyle({ paddingBottom: 252 });
  act(() => told('keyboardDidHide')({} as KeyboardEvent));
  expect(page).toHaveStyle({ paddingBottom: 0 });
});
