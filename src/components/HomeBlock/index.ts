export { Box } from './Box';
export { Button } from './Button';
export { RefreshButton } from './RefreshButton';
