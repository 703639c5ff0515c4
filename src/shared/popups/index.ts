export { isClickedToday, updateClickDate } from './dismissal';
export { addPopup, clearAllPopups, hasPopup, isEmptyPopup, removePopup, usePopupTurn } from './popupQueue';
