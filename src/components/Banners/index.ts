export { FullBanner } from './FullBanner';
export { SmallBanner } from './SmallBanner';
