import type { StageProps } from './Stage';

const shown = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  // The tabs switch this for each of theirs, and every element below would be styled anew.
  pointerEvents: 'auto',
} as const;

const hidden = { ...shown, contentVisibility: 'hidden' } as const;

/** The browser neither lays out nor paints a hidden screen, but keeps what it had for its return. */
export const Stage = ({ isHidden, children }: StageProps) => (
  <div style={isHidden ? hidden : shown}>{children}</div>
);
