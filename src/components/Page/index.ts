export { Page } from './Page';
export { Waiting } from './Waiting';
