export { Box } from './Box';
export { Button } from './Button';
