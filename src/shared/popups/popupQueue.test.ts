/*
 * Checks the order of the popup queue and how it recovers from a wrong removal. The queue lives in
 * its module and outlasts a test, so each test clears it.
 */
import { logError } from '@/api/logging/errors';
import { addPopup, clearAllPopups, hasPopup, isEmptyPopup, removePopup } from './popupQueue';

jest.mock('@/api/logging/errors', () => ({ logError: jest.fn() }));

test('popups take turns in the order in which they came', () => {
  const shown: string[] = [];
  addPopup('AGREE');
  addPopup('FULLBANNER', () => shown.push('FULLBANNER'));
  addPopup('NEXT', () => shown.push('NEXT'));
  // AGREE holds the first place, so the callbacks of the others wait.
  expect(shown).toEqual([]);

  removePopup('AGREE');
  expect(shown).toEqual(['FULLBANNER']);
  removePopup('FULLBANNER');
  expect(shown).toEqual(['FULLBANNER', 'NEXT']);
  expect(logError).not.toHaveBeenCalled();

  clearAllPopups();
  expect([hasPopup(), isEmptyPopup()]).toEqual([false, true]);
});

test('a wrong removal is reported, and the queue goes on', () => {
  const show = jest.fn();
  addPopup('AGREE');
  addPopup('FULLBANNER', show);
  // FULLBANNER is second, but a removal drops the first entry: AGREE goes, and FULLBANNER gets its
  // turn.
  removePopup('FULLBANNER');
  expect(logError).toHaveBeenCalledWith('popup_banner', 'popup id diff  <- FULLBANNER ');
  expect(show).toHaveBeenCalled();
  clearAllPopups();
  removePopup('AGREE');
  expect(isEmptyPopup()).toBe(true);
});
