export { CommonCustomPopUp } from './CommonCustomPopUp';
export { PopupProvider, usePopup, withPopupProvider, type PopupContent } from './PopupProvider';
