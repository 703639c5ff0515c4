export * from './contract';
export { photoLibrary } from './library';
export { photoPickers } from './pickers';
export { fitInto, resizePhoto } from './resize';
