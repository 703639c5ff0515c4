import type { ReactNode } from 'react';

export interface StageProps {
  isHidden: boolean;
  children: ReactNode;
}

/** A phone's navigators put a hidden screen away by themselves. */
export const Stage = ({ children }: StageProps) => children;
