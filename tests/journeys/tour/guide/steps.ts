import type { Hands } from './row';

/** A row's step that presses the first button whose name holds the words. */
export const press =
  (name: string | RegExp) =>
  ({ page }: Hands) =>
    page.getByRole('button', { name }).first().click();
