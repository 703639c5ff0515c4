/*
 * Turns a call on the `GlobalAlert` bus into a popup. While the component is mounted, `show` is
 * registered there and dispatches the content to the store, and the popup draws what the
 * `globalAlert` state holds. Both buttons run their own handler, if they have one, and then hide
 * the alert through the store.
 */
import { useEffect } from 'react';
import { CommonCustomPopUp } from '@/components/Popup';
import { hideGlobalAlert, showGlobalAlert } from '@/store/actions';
import { GlobalAlert, type GlobalAlertContent } from '@/store/buses/globalAlert';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';

/**
 * Stands outside the component so that `unregister` gets the very function that `register` got.
 */
const show = (content: GlobalAlertContent) => void dispatchStore(showGlobalAlert(content));

/** Shows the alerts that code anywhere sends through `GlobalAlert`, above every screen. */
export function GlobalAlertPopup() {
  const { isVisible, alert } = useAppSelector((state) => state.globalAlert);

  useEffect(() => {
    GlobalAlert.register(show);
    return () => GlobalAlert.unregister(show);
  }, []);

  const press = (button: GlobalAlertContent['colorButton']) => () => {
    button?.onPress?.();
    dispatchStore(hideGlobalAlert());
  };

  return (
    <CommonCustomPopUp
      isVisible={isVisible}
      mainTitle={alert?.title ?? ''}
      isMainTitleKey={false}
      subTitle={alert?.desc ?? ''}
      isSubTitleKey={false}
      colorButtonText={alert?.colorButton?.text ?? ''}
      isColorButtonTextKey={false}
      onClickColorButton={press(alert?.colorButton)}
      bottomButtonText={alert?.bottomButton?.text ?? ''}
      isBottomButtonTextKey={false}
      onClickTextButton={press(alert?.bottomButton)}
    />
  );
}
