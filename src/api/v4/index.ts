export { apiV4Client, problemOf } from './client';
export * from './queries';
