import type { StyleProp, ViewStyle } from 'react-native';
import { toastBus } from '@/store/buses/toasts';
import { markScreen, type Screen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { getBottomSpaceForIPhoneX, unit, unit2x } from '@/theme';

type LikeProps = { title: string; onPress?: () => void; isBlackTheme: boolean };
type CommonProps = {
  title: string;
  buttonTitle: string | null;
  onPress?: () => void;
  customStyle: StyleProp<ViewStyle>;
};

/** What each kind of toast is drawn from. */
export type ToastProps = {
  commonToast: CommonProps;
  cosmeticLike: LikeProps;
  linkPersonalColor: LikeProps;
  linkSkinMatchingResult: LikeProps;
  onBoardingMissionPopup: { missionResult?: string; hideToast?: () => void };
  copyAdminEmail: undefined;
  savePersonalColor: undefined;
};

export type ToastDescriptor = {
  [Type in keyof ToastProps]: {
    type: Type;
    props?: ToastProps[Type];
    position?: 'bottom';
    bottomOffset?: number;
    visibilityTime?: number;
    autoHide?: boolean;
  };
}[keyof ToastProps];

export const showToast = (descriptor: ToastDescriptor) => toastBus.emit(descriptor);
export const hideToast = () => toastBus.emit(null);

const defaultOffset = () => unit2x(60) + getBottomSpaceForIPhoneX();

type CommonToastOptions = Partial<CommonProps> & { visibilityTime?: number; bottomOffset?: number };

export const commonToast = ({
  onPress,
  title = '',
  buttonTitle = null,
  visibilityTime = 2000,
  bottomOffset = defaultOffset(),
  customStyle = {},
}: CommonToastOptions) =>
  ({
    type: 'commonToast',
    props: { onPress, title, buttonTitle, customStyle },
    position: 'bottom',
    visibilityTime,
    bottomOffset,
  }) satisfies ToastDescriptor;

/** A line at the bottom that goes by itself. */
export const showShortToast = (title: string) => showToast(commonToast({ title }));

/** For what the answer to a press will bring: its toast waits until the screen of the press shows again. */
export function toastForPress() {
  const screen = markScreen();
  return (toast: string | ToastDescriptor) =>
    void screen
      .isBack()
      .then(() => showToast(typeof toast === 'string' ? commonToast({ title: toast }) : toast));
}

export type ToastForPress = ReturnType<typeof toastForPress>;

/**
 * Says that a write is done, once its screen shows again: `isBack` is what `screen.isBack()` or `screen.finish()` gives.
 * Whoever has left that screen for good hears it in a toast.
 */
export async function tellDone(isBack: Promise<boolean>, text: string, tell = () => showShortToast(text)) {
  if (await isBack) tell();
  else showShortToast(text);
}

/** Says at once that a write was refused: on the screen that sent it, or in a toast wherever the person is by now. */
export const tellRefusal = (screen: Screen, text: string, tell = () => alertWithOK(text)) =>
  void screen.isHere().then((isHere) => (isHere ? tell() : showShortToast(text)));

/**
 * The same for whatever tells its refusals in toasts. Switches do: one that only turned back would look like a missed
 * press.
 */
export const toastRefusal = (text = t('alertError')) =>
  tellRefusal(markScreen(), text, () => showShortToast(text));

type LikeToastOptions = {
  title?: string | null;
  onPress?: () => void;
  isBlackTheme?: boolean;
  bottomOffset?: number;
  position?: 'bottom';
};

export const cosmeticLikeParams = ({
  title = t('addToMyQiv'),
  onPress,
  isBlackTheme = false,
  bottomOffset = defaultOffset(),
  position = 'bottom',
}: LikeToastOptions) =>
  ({
    type: 'cosmeticLike',
    props: { title: title ?? '', onPress, isBlackTheme },
    position,
    visibilityTime: 1500,
    bottomOffset,
  }) satisfies ToastDescriptor;

const lastingLink = <Type extends 'linkPersonalColor' | 'linkSkinMatchingResult'>(
  type: Type,
  title: string,
  onPress?: () => void,
) => ({
  type,
  props: { onPress, title, isBlackTheme: false },
  position: 'bottom' as const,
  autoHide: false,
  bottomOffset: defaultOffset(),
});

export const linkPersonalColor = ({ onPress }: { onPress?: () => void }) =>
  lastingLink('linkPersonalColor', t('rank/personalColorResultToast'), onPress);

export const linkSkinMatchingResult = ({ onPress }: { onPress?: () => void }) =>
  lastingLink('linkSkinMatchingResult', t('home/skinMatchingResultToast'), onPress);

/** The shared options of the plain text toast that a screen places itself. */
export const toast = (kind: 'class' | 'hooks' = 'class') => ({
  style: { borderRadius: unit(40) },
  fadeInDuration: 0,
  fadeOutDuration: 350,
  ...(kind === 'class' && { ref: 'toast' }),
});
