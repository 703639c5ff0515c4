export { NothingHere } from './NothingHere';
export { Page } from './Page';
export { Gone, Waiting } from './Waiting';
