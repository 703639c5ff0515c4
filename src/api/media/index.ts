export * from './images';
export * from './paths';
export * from './permissions';
export * from './pickers';
export { filterReviewUploadFiles } from './reviewFiles';
