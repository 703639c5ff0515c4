export { ExpandDownButton, RadioMark, RoundCheckButton } from './buttons';
export { OptionSelector, OptionSheet, RoundCheckRenderItem } from './OptionSheet';
