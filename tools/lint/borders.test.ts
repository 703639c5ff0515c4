/*
 * Pins down the rules of crossing() with pairs of importing file and import path, without running
 * the linter. The rows of the table share one check, in which undefined means that the import may
 * stand. Type-only imports have their own test, since they may go against the levels but not into
 * a family.
 */
import { crossing } from './borders.mjs';

test.each([
  ['containers/Rank/RankScreen.tsx', '@/store/session', true],
  ['containers/Rank/RankScreen.tsx', './model/sorts', true],
  ['containers/Rank/RankScreen.tsx', '@/entities/cosmetic/hearts', true],
  ['entities/review/ReviewCard.tsx', '@/containers/Reviews/routes', false],
  ['store/session/index.ts', '@/api/rest', false],
  ['shared/signIn/errors.ts', '@/components/Toast', false],
  ['containers/Rank/RankScreen.tsx', '../Search/SearchScreen', false],
  ['containers/Rank/RankScreen.tsx', '@/app/App', false],
  ['store/session/index.ts', '@/components/Popup', false],
  ['platform/share/index.web.ts', '@/store/texts', false],
  ['app/routes.ts', '@/containers/Rank/routes', true],
  ['api/rest/client.ts', '../../../backend/world', false],
])('%s may import %s: %s', (file, source, allowed) => {
  expect(crossing(file, source) === undefined).toBe(allowed);
});

test('types may come from anywhere but a family', () => {
  // entities/ ranks above store/, so without the flag for types this import would be refused.
  expect(crossing('store/slices/missions.ts', '@/entities/mission/types', true)).toBeUndefined();
  expect(crossing('entities/review/record.ts', '@/containers/Reviews/routes', true)).toBeDefined();
});
