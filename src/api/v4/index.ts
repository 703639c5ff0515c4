export { apiV4Client, type OnError } from './client';
export * from './queries';
