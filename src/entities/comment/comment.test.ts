/*
 * Checks the rules by which comments are compared, parsed, placed in lists, logged and composed,
 * mostly with plain values and no rendering. The indexes mix numbers with decimal text, as servers
 * send both. Attachments are tested in both directions: what is read from a received JSON text,
 * and what a typed draft turns into. The draft tests depend on links being registered in the
 * preview storage first, because only a known link can become a card.
 */
import { previewFactories, setPreviewStorage } from '@/shared/links';
import { toCosmeticId } from '../cosmetic/identity';
import { mergePage, rootOf, withLike, withWritten } from './board/list';
import { equalIndex, findNicknames, separateComm, type Comment } from './comment';
import { toComment } from './composer/draft';
import { createCommentContents, getContentsLog, parseContents, type CommentContents } from './contents';
import { toGroupTabs } from './emoticon/catalogue';
import { getFeedCommentLikePushParamsFactory, getVideoCommentLikePushParamsFactory } from './likePush';

/**
 * A root comment by default: it is its own thread root and answers nothing.
 */
const comment = (idx: number | string, more?: Partial<Comment>) =>
  ({ idx, orgIdx: idx, upIdx: 0, likeMe: 0, ...more }) as Comment;
const indexes = (list: readonly Comment[]) => list.map(({ idx }) => Number(idx));

test('indexes are equal as numbers, and what is no number equals nothing', () => {
  // The empty text parses to NaN, which does not even equal itself.
  expect([equalIndex('12', 12), equalIndex('0', 0), equalIndex('', '')]).toEqual([true, true, false]);
});

test('mentions keep repeats and need two letters; only one that opens a text is parted from it', () => {
  // '가' is too short for a nickname, and 'a@bc' does not begin with the mark.
  expect(findNicknames('@가 @나다 그리고 @나다 a@bc')).toEqual(['나다', '나다']);
  expect(separateComm('@나다 안녕')).toEqual({ nickname: '@나다', comment: ' 안녕' });
  // A mention without a blank after it is left in the text, since it may still be being typed or
  // be all there is.
  for (const text of ['@나다', '안녕 @나다 야'])
    expect(separateComm(text)).toEqual({ nickname: '', comment: text });
});

test('attachments that make no sense count as none', () => {
  expect(createCommentContents().emoticon(1.5, 2).preview(undefined).build()).toBeNull();
  // Wrong JSON, wrong shapes, incomplete entries and unknown kinds all end as an empty list
  // instead of an exception.
  for (const image of [null, '', 'no json', '{"a":1}', '[null, 3]', '[["P",{}],["E","x",1],["?"]]'])
    expect(parseContents(image)).toEqual([]);
  const title = { not: 'a text' };
  // The title is no text and is dropped alone; the subtitle stays. The option lacks an id and has
  // a bad name, so it gets 0 and the empty text but keeps its colour.
  const card = { type: 'C', title, subTitle: '결', option: { name: title, color: 'f00' } };
  // Both links lead to an outside address and become null, yet their entries stay. The photo's
  // height of 1e9 at width 1 is cut to 3.
  expect(
    parseContents(
      JSON.stringify([
        ['I', { link: 'web', target: 'https://stranger.example' }, card],
        ['I', { link: 'WebViewer', url: 'https://stranger.example' }, null],
        ['P', 'a.jpg', 1, 1e9],
      ]),
    ),
  ).toEqual([
    ['I', null, { type: 'C', subTitle: '결', option: { id: 0, name: '', color: 'f00' } }],
    ['I', null, undefined],
    ['P', 'a.jpg', 1, 3],
  ]);
});

test('a comment shows no more than one can be sent with, and its cards only our pictures and no update', () => {
  // 99 entries of each kind, far more than the limits let through.
  const sent = (kind: string, entry: unknown[]) => Array.from({ length: 99 }, () => [kind, ...entry]);
  const link = { link: 'product', shopId: 10, goodsNo: 7 };
  const card = { type: 'C', imageUri: 'https://stranger.example/a.jpg', option: { id: 1, name: '결' } };
  const shown = parseContents(
    JSON.stringify([
      ...sent('E', [1, 1]),
      ...sent('P', ['a.jpg']),
      ...sent('I', [{ ...link, version: '99.0.0', androidVersion: '99.0.0' }, card]),
    ]),
  );
  // One emoticon, one photo and six cards are left.
  expect(shown.map(([kind]) => kind).join('')).toBe('EPIIIIII');
  // The version fields are gone from the link and the outside picture from the card, while the
  // option passes unchanged.
  expect(shown.at(-1)).toEqual(['I', link, { type: 'C', option: card.option }]);
});

// A photo decides the log before an emoticon, and an emoticon before cards. Cards are counted only
// when they are alone.
test.each<[CommentContents | null, object]>([
  [[['I'], ['P', 'a.jpg'], ['E', 1, 1]], { addContents: 'photo' }],
  [[['I'], ['E', 1, 1]], { addContents: 'emoticon' }],
  [[['I'], ['I']], { addContents: 'cosmetics_tag', goods_tag_cnt: 2 }],
  [null, {}],
])('%j is logged as %j', (contents, log) => expect(getContentsLog(contents)).toEqual(log));

test("a like's push leads back to the thread; that of a post goes by its section, without a push mark", () => {
  const thread = { bIdx: 9, upIdx: 7 };
  expect(getVideoCommentLikePushParamsFactory(1, 2)(9, 7)).toEqual({
    link: 'video',
    memId: 1,
    movId: 2,
    push: 'Y',
    ...thread,
  });
  // Section 0 gives image_feeds and section 5 below gives feeds. The exact comparison also proves
  // that there is no push field.
  expect(getFeedCommentLikePushParamsFactory(3, 0)(9, 7)).toEqual({
    link: 'image_feeds',
    feedId: 3,
    ...thread,
  });
  expect(getFeedCommentLikePushParamsFactory(3, 5)(9, 7).link).toBe('feeds');
});

test('pages and written comments find their place, each comment once', () => {
  const list = [comment(5), comment(4)];
  // With true the page goes after the list, with false before it. Comment 4 arrives as text and is
  // still recognised as the one already there.
  expect(indexes(mergePage(list, [comment('4'), comment(3)], true))).toEqual([5, 4, 3]);
  expect(indexes(mergePage(list, [comment(7), comment(6), comment(5)], false))).toEqual([7, 6, 5, 4]);
  // A root comment goes to the top, an answer to 4 behind it. Parent 99 is not in the list, so
  // that comment is placed like a root.
  expect([0, 4, 99].map((upIdx) => indexes(withWritten(list, comment(8, { upIdx }))))).toEqual([
    [8, 5, 4],
    [5, 4, 8],
    [8, 5, 4],
  ]);
  // The root of an answer to 4 is 4. Without a known parent the new comment 8 is its own root.
  expect(['0', 4, 99].map((parent) => rootOf(list, parent, 8))).toEqual([8, 4, 8]);
  // Liking twice counts once, also when the index comes as text and then as a number.
  expect(withLike(withLike(list, '5', true), 5, true)[0]).toMatchObject({ likeMe: 1, likes: 1 });
});

describe('a draft', () => {
  const LINK = 'http://localhost/s/abc';
  const preview = previewFactories.video(1, 2, 'still.jpg', '제목');
  beforeAll(() => setPreviewStorage(preview, LINK));

  // The link goes together with the blank after it; at the end of a text the blank before it
  // stays. Of two equal links the first becomes the card and the second remains as words.
  test.each([
    [LINK, ''],
    [`앞 ${LINK} 뒤`, '앞 뒤'],
    [`앞 ${LINK}`, '앞 '],
    [`${LINK} ${LINK}`, LINK],
  ])('"%s" is sent as "%s" with one card', (typed, text) => {
    expect(toComment(typed, undefined, '')).toMatchObject({
      text,
      contents: [['I', preview.link, preview.desc]],
    });
  });

  test('keeps links without a card as words, and does not mention whom it answers', () => {
    const POST = 'http://localhost/s/post';
    // This link has a stored preview, but one that makes no card, so it stays in the text like the
    // unknown one.
    setPreviewStorage(previewFactories.feed(1), POST);
    const typed = `@하나 @두울 http://localhost/s/other ${POST}`;
    expect(toComment(typed, undefined, '하나')).toEqual({ text: typed, contents: null, mentions: ['두울'] });
  });

  test('tags a cosmetic with its option', () => {
    // The chasu of the identity comes out as selectedOpt in the link.
    const tint = {
      id: toCosmeticId({ shopId: 10, goodsNo: 7, chasu: 3 }),
      name: '틴트',
      brandName: '결',
      option: { name: '03' },
    };
    expect(toComment('', { type: 'Cosmetics', content: { cosmetics: [tint] } }, '').contents).toMatchObject([
      [
        'I',
        { link: 'product', shopId: 10, goodsNo: 7, selectedOpt: 3 },
        { type: 'C', title: '틴트', subTitle: '결' },
      ],
    ]);
  });
});

test('a group that is not open is offered only while a mission runs', () => {
  // Group 2 is not among the open ones: it is added as inactive during a mission and missing
  // otherwise.
  expect(toGroupTabs([1], true).at(-1)).toEqual({ id: 2, isActive: false });
  expect(toGroupTabs([1], false)).toHaveLength(1);
  expect(toGroupTabs([1, 2], true).map(({ isActive }) => isActive)).toEqual([true, true]);
});
