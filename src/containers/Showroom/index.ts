export { Page, Shelf } from './Shelf';
