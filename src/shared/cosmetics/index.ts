export * from './efficacy';
export * from './goods';
export * from './ingredients';
