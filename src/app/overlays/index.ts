export { AbnormalRatioCenterizer } from './AbnormalRatioCenterizer';
export { DimensionUpdater } from './DimensionUpdater';
export { GlobalAlertPopup } from './GlobalAlertPopup';
export { SystemBars } from './SystemBars';
export { LateToasts } from './LateToasts';
