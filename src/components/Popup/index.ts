export { CommonCustomPopUp, type CommonCustomPopUpProps } from './CommonCustomPopUp';
export { PopupProvider, usePopup, withPopupProvider, type PopupContent } from './PopupProvider';
