export { LoadingSpinner } from './LoadingSpinner';
export { LoadingWindow } from './LoadingWindow';
export { LoadingCover } from './LoadingCover';
export { Spinner, useSpinner } from './Spinner';
export { ActivitySpinner } from './ActivitySpinner';
export { BottomSpinner } from './BottomSpinner';
export * from './Skeleton';
export { CommonError } from './CommonError';
export { RetryButton } from './RetryButton';
