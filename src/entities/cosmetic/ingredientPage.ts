import { escapeHtml } from '@/store/utils/text';

export interface IngredientTag {
  name: string;
  /** A CSS colour. */
  color?: string | null;
}

/** The colour comes from a server, and must not bring markup or further declarations along. */
const isColor = (text: string) => /^(#[\da-f]{3,8}|[a-z]+|(rgb|hsl)a?\([\d\s.,%/]+\))$/i.test(text);

export const toIngredientPage = (tags: readonly IngredientTag[]) =>
  tags
    .map(({ name, color }) =>
      color && isColor(color)
        ? `<p class="tag" style="background-color:${color}">${escapeHtml(name)}</p>`
        : `<p style="background-color:">${escapeHtml(name)}</p>`,
    )
    .join('');
