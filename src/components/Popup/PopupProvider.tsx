/*
 * Keeps at most one popup for the components below it and lets them show or hide it through
 * context. What `show` is given becomes state, the popup is drawn from that, and `hide` empties it
 * again.
 */
import { createContext, useContext, useMemo, useState, type ComponentType, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CommonCustomPopUp } from './CommonCustomPopUp';

/**
 * Title and message are drawn as given, never looked up as keys.
 */
export type PopupContent = {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  message?: string;
  messageSTyle?: StyleProp<TextStyle>;
  /**
   * Only a missing text gets the default; an empty one stays empty.
   */
  confirmText?: string;
  confirmTextStyle?: StyleProp<ViewStyle>;
  /**
   * Pressing the button doesn't hide the popup: this has to call `hide` itself.
   */
  onConfirm?: () => void;
  cancelText?: string;
  concelTextStyle?: StyleProp<ViewStyle>;
  onCancel?: () => void;
  /** The back key, too. Without it an answer is wanted. */
  onDismiss?: () => void;
};

type PopupService = { show: (content: PopupContent) => void; hide: () => void };

const PopupContext = createContext<PopupService>({ show: () => {}, hide: () => {} });

/** Shows and hides the popup of the nearest provider; outside of one both do nothing. */
export const usePopup = () => useContext(PopupContext);

export function PopupProvider({ children }: { children: ReactNode }) {
  // There is no queue: a second `show` replaces the popup that is up.
  const [content, setContent] = useState<PopupContent>();
  // Made once, so components that use the service aren't drawn again whenever a popup comes or
  // goes.
  const service = useMemo(() => ({ show: setContent, hide: () => setContent(undefined) }), []);
  return (
    <PopupContext value={service}>
      {children}
      {content && (
        <CommonCustomPopUp
          mainTitle={content.title}
          isMainTitleKey={false}
          mainTitleStyle={content.titleStyle}
          subTitle={content.message}
          isSubTitleKey={false}
          subTitleStyle={content.messageSTyle}
          colorButtonText={content.confirmText ?? '확인'}
          isColorButtonTextKey={false}
          colorButtonStyle={content.confirmTextStyle}
          onClickColorButton={content.onConfirm}
          bottomButtonText={content.cancelText}
          bottomButtonStyle={content.concelTextStyle}
          onClickTextButton={content.onCancel}
          onDismiss={content.onDismiss}
        />
      )}
    </PopupContext>
  );
}

/**
 * Call it once, outside of rendering: each call makes a new component type, and React would mount
 * everything inside anew.
 */
export function withPopupProvider<Props extends object>(Component: ComponentType<Props>) {
  return function WithPopupProvider(props: Props) {
    return (
      <PopupProvider>
        <Component {...props} />
      </PopupProvider>
    );
  };
}
