import type { ReactNode } from 'react';

/** On a phone nothing of the app's own window gets there: each modal draws the toasts itself. */
export const AboveModals = ({ children }: { children: ReactNode }) => children;
