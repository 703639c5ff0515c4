/** A trial: its settings are built in, in the shape of an event's settings file. */
export const roulette = {
  /** The angle at which each result ends. */
  range: [91, 181, 271, 360],
  value: ['red', 'green', 'yellow', 'blue'],
  duration: 3000,
  /** Degrees that a spin adds. */
  speed: 2500,
};

/** What lies under the pointer after a clockwise turn. */
export function onRouletteResult(rotation: number) {
  const currentAngle = Math.round(rotation % 360);
  const band = roulette.range.findIndex((end) => end > currentAngle);
  return { currentAngle, currentColor: roulette.value.at(band) ?? null };
}
