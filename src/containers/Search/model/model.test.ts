/*
 * Checks the pure helpers behind the search screen: the marking of matched text, the tags of
 * creators, the choice of main categories and the word suggestions. No component is rendered. Only
 * the suggestions depend on shared state, which is filled with sample rows before their tests run.
 */
import { setAutoCompleteKeywords } from '@/shared/startUpData/searchKeywords';
import type { CommonCodeRow } from '@/store/constants/codes';
import { makeSuggestedWordList, searchServiceKeyword } from '../field/suggestions';
import { toggleRoot } from '../filters/categorySelection';
import { emphasizeText, markedSpan, markedWords, occurrences, type Run } from './marks';
import { parseTag } from './records';

/**
 * Draws marked runs in brackets, so that text and marks can be compared as one string.
 */
const shown = (runs: Run[]) => runs.map(({ text, isMarked }) => (isMarked ? `[${text}]` : text)).join('');
const twoMarks = '01 <em>코랄</em>, 02 <em>코랄</em>빛';

// twoMarks shows the difference between the two splitters: the lazy pattern of markedWords marks
// both words, the greedy one of markedSpan everything between the outer tags. An unclosed tag
// marks nothing but still disappears, and the order of the indices does not matter.
test.each([
  [markedWords(twoMarks), '01 [코랄], 02 [코랄]빛'],
  [markedSpan(twoMarks), '01 [코랄, 02 코랄]빛'],
  [markedWords('열린 <em>표시'), '열린 표시'],
  [occurrences('모모비엘', '모'), '[모][모]비엘'],
  [occurrences('모모비엘', ''), '모모비엘'],
  [emphasizeText('수분크림', [3, 0, 2]), '[수]분[크림]'],
])('marks are drawn and their tags never: %#', (runs, expected) => {
  expect(shown(runs)).toBe(expected);
});

// The first text splits into '', 건성, '' and 웜톤. The cut to three comes before the empty fields are
// dropped, so 웜톤 is lost and one tag remains.
test('of the tags of a creator the first three fields count', () => {
  expect([',건성,,웜톤', '20대,,쿨톤,하울', null].map(parseTag)).toEqual([['#건성'], ['#20대', '#쿨톤'], []]);
});

test('the check of a main category takes all its children, or gives back the few that were chosen', () => {
  const children = [11, 12].map((categoryId) => ({ categoryId, categoryName: '', parentId: 1 }));
  const root = { categoryId: 1, categoryName: '', children };
  const other = { categoryId: 21, categoryName: '', parentId: 2 };
  // With no child of root 1 chosen, both are appended after what was there. In the next call child
  // 12 is chosen, so the children of root 1 go and category 21 stays.
  expect(toggleRoot([other], root)).toEqual([other, ...children]);
  expect(toggleRoot([children[1]!, other], root)).toEqual([other]);
});

describe('suggestions', () => {
  const rows = [
    ['피부 매칭', 'SkinMatching', '["분석"]'],
    ['랭킹', 'Rank', '[]'],
    ['매칭 할인', 'Store', 'no list'],
    ['화장품 매칭', 'CosmeticMatching', '[]'],
    ['할인 매칭 매장', 'Store', '[]'],
    ['수분크림', '', '["보습크림"]'],
    ['선크림', '', '"선블록"'],
    [undefined, 'Rank', '[]'],
  ];
  // Runs while the describe body is collected, hence before the tests below. The rows include a
  // list that is not JSON, JSON that is not an array, and a missing name.
  setAutoCompleteKeywords(rows.map(([cdNm, cdNote, cdEtc2]) => ({ cdNm, cdNote, cdEtc2 }) as CommonCodeRow));

  test.each([
    ['매칭', ['할인 매칭 매장', '피부 매칭']],
    ['매칭 분석', ['피부 매칭', '할인 매칭 매장', '매칭 할인']],
    ['토너', []],
  ])('"%s" leads to the services %j', (keyword, names) => {
    expect(searchServiceKeyword(keyword).map(({ item }) => item.name)).toEqual(names);
  });

  // 수분크림 carries 보습크림 in its row, which matches the typed words once the space is ignored. It
  // therefore moves ahead of 선크림 and is not repeated from the given list. The indices point at the
  // letters of 크림.
  test('a word of top priority stands first, and once', () => {
    expect(makeSuggestedWordList('보습 크림', ['선크림', '수분크림'])).toEqual([
      { text: '수분크림', indices: [2, 3] },
      { text: '선크림', indices: [1, 2] },
    ]);
  });
});
