import type { StageProps } from './Stage';

const shown = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
} as const;

const hidden = { ...shown, contentVisibility: 'hidden' } as const;

/** The browser neither lays out nor paints a hidden screen, but keeps what it had for its return. */
export const Stage = ({ isHidden, children }: StageProps) => (
  <div style={isHidden ? hidden : shown}>{children}</div>
);
