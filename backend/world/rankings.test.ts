/*
 * Checks that the seeded world agrees with the rank category tree, the codes of group 10111. The
 * tree is walked from the empty id down through `cdNote`, and each end goes to `ranking` with the
 * top category above it as its rank type. The other tests look at the ids that world data and
 * `pick` refer to, and at which heads `pick` leaves out.
 */
import { world } from './index';
import { pick, ranking } from './rankings';

const rows = world.codes.where('group', 10111);
const childrenOf = (id: string) => rows.filter(({ cdNote }) => cdNote === id);

/** The ends of the rank category tree, each with its rank type: what the app asks rankings for. */
const leaves = (id = '', rankType = ''): [rankType: string, cateId: string][] => {
  const children = childrenOf(id);
  return children.length === 0
    ? [[rankType, id]]
    : children.map(({ cdId }) => String(cdId)).flatMap((cateId) => leaves(cateId, rankType || cateId));
};

test('every ranking that the app can ask for has cosmetics', () => {
  // Rank type "I" is left out because `ranking` has no rule for it and returns an empty list.
  const empty = leaves().filter(
    ([rankType, cateId]) => rankType !== 'I' && ranking(rankType, cateId).length === 0,
  );
  expect(empty).toEqual([]);
});

test('what points at a rank category names one of the tree', () => {
  const ids = rows.map(({ cdId }) => cdId);
  const named = [
    ...world.codes.where('group', 10069).map(({ cdEtc1 }) => cdEtc1),
    ...world.advertisements.where('placement', 'ranking').flatMap(({ filter }) => filter),
    ...pick(world.people.get(1001), 'WSL', 5).map(({ cateId }) => cateId),
  ];
  expect(named.filter((id) => !ids.includes(id as string))).toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);
});

test('the Pick leaves out what is not known of a person', () => {
  const typesOf = (id: number, color: string) => [
    ...new Set(pick(world.people.get(id), color, 5).map(({ rankType }) => rankType)),
  ];
  // The three "C" heads collapse into one in the Set; order counts here, so "E" has to stay last.
  expect(typesOf(1001, 'WSL')).toEqual(['C', 'D', 'K', 'E']);
  expect(typesOf(1003, '')).toEqual(['C', 'E']);
});
