export { isClickedToday, updateClickDate } from './dismissal';
export { addPopup, clearAllPopups, hasPopup, isEmptyPopup, removePopup } from './popupQueue';
