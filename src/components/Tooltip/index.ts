export { ToolTip, type ToolTipHandle } from './AnchoredBox';
export { Tooltip } from './SpeechBubble';
export { LazyUnmounter } from './LazyUnmounter';
export { TooltipTweenCountView } from './TooltipTweenCountView';
export { TooltipTweenView } from './TooltipTweenView';
