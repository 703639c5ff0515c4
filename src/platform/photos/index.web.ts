export * from './contract';
export { dropAllCopies, dropCopy } from './copies';
export { photoLibrary } from './browser/library';
export { photoPickers } from './browser/pickers';
export { editPhoto, resizePhoto, type Photo } from './edit';
export { centred, fitInto, narrowTo, type Region, type Size } from './sizes';
export { useOwnCopy } from './useOwnCopy';
