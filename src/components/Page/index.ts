export { NothingHere } from './NothingHere';
export { Page } from './Page';
export { Waiting } from './Waiting';
