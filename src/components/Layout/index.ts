export { Announced } from './Announced';
export { Blank } from './Blank';
export { Band, Separator } from './Separator';
export { RemountView } from './RemountView';
export * from './keyboard';
export { TouchArea } from './TouchArea';
export { PressGuard } from './PressGuard';
export { Grid } from './Grid';
export { KeyboardBar } from './KeyboardBar';
