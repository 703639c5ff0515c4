export type PopupOption = { chasu: number; colorNm: string; useYn: string; rgbCd?: string | null };

type Summary = { pictures?: number[]; swatches?: string[]; named?: PopupOption; more: number };

/** The first two options as pictures, failing that as colours, failing that the first by its name; and how many follow. */
export function summariseOptions(options: readonly PopupOption[], picturesLoad: boolean): Summary {
  const first = options.slice(0, 2);
  const more = options.length - first.length;
  if (picturesLoad || !first[0]) return { pictures: first.map(({ chasu }) => chasu), more };
  if (!first[0].rgbCd) return { named: first[0], more: options.length - 1 };
  return { swatches: first.flatMap(({ rgbCd }) => rgbCd || []), more };
}
