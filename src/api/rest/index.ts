/**
 * Every call of the core back end and the gateway; screens need no other way to them. Only what runs before
 * the first screen takes single files, to load no more than it needs.
 */
export * from './account';
export * from './channels';
export * from './codes';
export * from './cosmetics';
export * from './developer';
export * from './events';
export * from './likes';
export * from './matching';
export * from './missions';
export * from './notices';
export * from './orders';
export * from './profile';
export * from './reports';
export * from './search';
export * from './videos';
export { isDone, rowsOf } from './isDone';
export { opt } from './options';
export * from '../gateway';
export type { ColumnResponse, LikeKind, ShareParams } from '../endpoints/shapes';
