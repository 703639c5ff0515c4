export * from './contract';
export { photoLibrary } from './browser/library';
export { photoPickers } from './browser/pickers';
export { fitInto, resizePhoto } from './resize';
