/*
 * Checks needsReadMore against layouts that differ in their third line, its width and the
 * platform.
 */
import { needsReadMore } from './readMore';

test.each([
  ['two lines', undefined, 0, true, false],
  ['an empty third line', '', 0, true, false],
  ['a short third line', '끝', 20, false, false],
  ['a short third line on Android', '끝', 20, true, true],
  ['a third line that is full', '끝', 341, false, true],
  ['a third line that breaks', '끝\n', 20, false, true],
  ['a third line as long as the second', '셋째 줄', 60, false, true],
])('read more, after %s', (_, text, width, isAndroid, isMarked) => {
  // Undefined leaves the third line out, while an empty string keeps it. All lines share the
  // width, and 341 is just past the limit.
  const lines = ['첫째 줄', '둘째 줄', text].flatMap((line) =>
    line === undefined ? [] : [{ text: line, width }],
  );
  expect(needsReadMore(lines, isAndroid)).toBe(isMarked);
});
