/** A chosen tag keeps the colour that it got. */
export type Choice = { id: string; tint: string };

/** The hundreds of a row's order number are its group; there are five. */
export const groupTags = <Row extends { ord?: number | string }>(catalogue: readonly Row[]) =>
  [1, 2, 3, 4, 5].map((group) => catalogue.filter(({ ord }) => Math.floor(Number(ord) / 100) === group));

/** A tag that is chosen anew goes last. */
export const toggleTag = (choices: readonly Choice[], choice: Choice) =>
  choices.some(({ id }) => id === choice.id)
    ? choices.filter(({ id }) => id !== choice.id)
    : [...choices, choice];
