/*
 * Checks the personal colour client against a mocked server: the scoring by stages, a result that
 * outlives a failed save, and the reading of a stored one. The client keeps its state between
 * calls, so the order counts: the warm picks come first, then the likes, then `submit`.
 */
import * as server from '@/api/graphql/matching';
import { tellUserChange } from '@/store/session';
import * as client from './client';
import { initialResult } from './scoring';

jest.mock('@/api/graphql/matching', () => ({
  savePersonalColor: jest.fn(),
  getPersonalColor: jest.fn(),
  updateUserPersonalColor: jest.fn(),
}));

/**
 * Serves one read only; the next needs another `store`, or the bare mock gives undefined.
 */
const store = (matchResult: string) =>
  jest.mocked(server.getPersonalColor).mockResolvedValueOnce({ matchResult, allCount: 7 } as never);

beforeEach(() => tellUserChange(1));

// The border lies between 7 and 8 picks, where the second number is lowest.
test.each([
  [-1, [1, 95]],
  [7, [1, 51]],
  [8, [0, 51]],
  [20, [0, 95]],
])('%i warm picks give %j', (picks, tone) => expect(client.calcStageSelection(picks)).toEqual(tone));

// Many warm picks lead to 0 or 1, none to 2 or 3. A draw of likes takes the lower: 4 and 4 give 2.
test.each([
  [15, 0, 0, [0, 53]],
  [15, 3, 4, [1, 53]],
  [15, 7, 0, [0, 93]],
  [0, 4, 4, [2, 53]],
  [0, 0, 8, [3, 93]],
])('after %i warm picks, %i and %i likes give %j', (warm, springSummer, fallWinter, season) => {
  client.calcStageSelection(warm);
  expect(client.calcStageGoodBad(springSummer, fallWinter)).toEqual(season);
});

test.each([
  [[1, 1, 0, 2], { colorCode: 'CWB', colorCate: 4242, colorResult: 10, colorInput: [0, 1, 1, 2] }],
  [[1, 0, 1, 0], { colorCode: 'CWT', colorStep: 0, colorPercent: 68 }],
  [[2, 2, 2, 2], { colorCode: 'CWD', colorStep: 2, colorPercent: 90 }],
  [[], { colorIndex: 0, colorStep: 0, colorPercent: 0 }],
])('winter picks %j are held even when the save fails', async (picks, result) => {
  client.calcStageSelection(0);
  client.calcStageGoodBad(0, 8);
  // A refused pair must leave the season alone: the result below is still that of 0 and 8.
  expect(() => client.calcStageGoodBad(8, 0)).toThrow('Out of index 8:0');
  // The mocked save answers undefined, which is the failure meant here.
  await client.submit(picks);
  expect(client.getResult()).toMatchObject({ ...result, seasonPercent: 93 });
  expect(client.getResponse()).toBeNull();
});

test('only a stored result of our version is held, and only for its owner', async () => {
  store('{');
  expect(await client.requestGetLastResponse()).toBeNull();
  store('{"ver":"v0"}');
  expect(await client.requestGetLastResponse()).toMatchObject({ allCount: 7 });
  expect(client.getResult()).toBeNull();

  store(JSON.stringify({ ...initialResult(), colorCate: 4143 }));
  await client.requestGetLastResponse();
  await client.savePersonalColorProfile();
  // The new user has no result, so the second save gives -1 and the server hears only of 4143.
  await tellUserChange(2);
  expect([client.hasResult(), await client.savePersonalColorProfile()]).toEqual([false, -1]);
  expect(jest.mocked(server.updateUserPersonalColor).mock.calls).toEqual([[4143]]);
});
