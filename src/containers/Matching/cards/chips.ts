/*
 * Turns rows of codes into the two rows of chips from which a skin type or a personal colour is
 * chosen. Each exported function makes chips with an id and a name and tells toRows how to read a
 * chip's group. The order is shuffled on each call, so callers should hold on to a result for as
 * long as the chips are to stay put.
 */
import type { PersonalColor } from '@/entities/personalColor/usePersonalColor';
import type { SkinType } from '@/entities/skinType/useSkinType';
import type { CommonCodeRow } from '@/store/constants/codes';
import { shuffled } from '@/store/utils/lists';
import { twoDigits } from '../widget';

/** `id` is what the server and the rankings know a type by. */
export type PopularCosmeticsCategory = { id: string; name: string };
export type ChipRows = [PopularCosmeticsCategory[], PopularCosmeticsCategory[]];

/** The own type leads, followed by its kin; the other group makes the second row. Without one, chance picks a group. */
function toRows(
  chips: PopularCosmeticsCategory[],
  own: PopularCosmeticsCategory | undefined,
  groupOf: (chip: PopularCosmeticsCategory) => string | undefined,
  groups: string[],
): ChipRows {
  // Chance also decides when the own chip has no readable group, for instance a skin type whose
  // name has fewer than three characters.
  const group = (own && groupOf(own)) ?? shuffled(groups)[0];
  // The own type is removed by id before it is put in front, so it can't appear twice.
  const others = shuffled(chips.filter(({ id }) => id !== own?.id));
  const kin = others.filter((chip) => groupOf(chip) === group);
  return [own ? [own, ...kin] : kin, others.filter((chip) => groupOf(chip) !== group)];
}

/**
 * Keeps the first row of each run with the same cdEtc2: A, A, B gives A, B. Rows with equal names
 * must therefore be neighbours. The third character of the name is the group.
 */
export const skinChips = (
  rows: readonly CommonCodeRow[],
  own: Pick<SkinType, 'baseId' | 'name'> | null | undefined,
) =>
  toRows(
    rows
      .filter(({ cdEtc2 }, index) => cdEtc2 !== rows[index - 1]?.cdEtc2)
      .map(({ cdId, cdEtc2 }) => ({ id: twoDigits(cdId), name: cdEtc2 ?? '' })),
    own ? { id: twoDigits(own.baseId), name: own.name } : undefined,
    ({ name }) => name[2],
    ['건', '지'],
  );

/**
 * Rows without cdEtc1 are dropped, since it serves as the id. The id's first letter, W or C, is
 * the group.
 */
export const colorChips = (
  rows: readonly CommonCodeRow[],
  own: Pick<PersonalColor, 'code' | 'name'> | null | undefined,
) =>
  toRows(
    rows.flatMap(({ cdEtc1, cdNm }) => (cdEtc1 ? { id: cdEtc1, name: cdNm } : [])),
    own ? { id: own.code, name: own.name } : undefined,
    ({ id }) => id[0],
    ['W', 'C'],
  );
