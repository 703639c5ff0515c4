export { ExpandDownButton, RadioMark, RoundCheckButton } from './buttons';
export { OrderSelector, OptionSheet, RoundCheckRenderItem } from './OptionSheet';
