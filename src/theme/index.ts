export * from './scale';
export * from './device';
export * from './colors';
export * from './font';
export * from './layout';
export { imageFonts } from './images';
