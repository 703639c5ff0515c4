import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

const directions = {
  down: { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } },
  right: { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } },
  diagonal: { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
};

/** A view whose colours run into each other. `start` and `end` give any other direction. */
export const Gradient = ({
  direction = 'down',
  ...gradient
}: LinearGradientProps & { direction?: keyof typeof directions }) => (
  <LinearGradient {...directions[direction]} {...gradient} />
);
