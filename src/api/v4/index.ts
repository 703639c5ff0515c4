export { apiV4Client } from './client';
export * from './queries';
