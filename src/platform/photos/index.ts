export * from './contract';
export { photoLibrary } from './library';
export { photoPickers } from './pickers';
export { editPhoto, resizePhoto, type Photo } from './edit';
export { centred, fitInto, narrowTo, type Region, type Size } from './sizes';
