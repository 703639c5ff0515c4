export { isClickedToday, updateClickDate } from './dismissal';
export {
  addPopup,
  clearAllPopups,
  hasPopup,
  isEmptyPopup,
  leavePopups,
  removePopup,
  usePopupTurn,
} from './popupQueue';
