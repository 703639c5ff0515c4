/*
 * Holds the words and the look of the cookie event. `fortuneCookieFile` describes its screen from
 * the top down: a header with the button that opens the cookie, a body with the paper and the
 * message, and pictures at the foot. The picture addresses are worked out when it is called. The
 * fortunes stand apart from that description, as a plain list.
 */
import { folders } from '../../../src/store/urls/folders';
import { contentAddress } from '../../addresses';
import { sampleEvents } from './drafts';

/** The index of the cookie event in the schedule. */
export const COOKIE = 1;

/**
 * A text may hold line breaks and `[[color=…]]` marks, which are kept here as plain characters, so
 * whatever shows a fortune has to turn them into colour.
 */
export const fortunes = [
  '오늘은 [[color=#f917f9]]코랄빛[[/color]]이 행운을 불러요.\n볼에 살짝 올려 보세요.',
  '미뤄 둔 일이 생각보다 쉽게 풀려요.\n가볍게 시작해 보세요.',
  '물 한 잔이 오늘의 가장 좋은 세럼이에요.',
  '반가운 연락이 와요.\n@ 표시가 붙은 알림을 놓치지 마세요.',
  '거울 속의 나에게 먼저 웃어 주세요.\n하루가 따라 웃을 거예요.',
  '서랍 속에 잊고 있던 립이\n오늘의 [[color=#f917f9]]인생 컬러[[/color]]가 돼요.',
  '일찍 잠드는 밤이\n내일의 좋은 소식을 데려와요.',
];

/**
 * `image('title', 360, 170)` points to `cookie_title.png`. The size is only passed on, so it has
 * to be changed by hand together with the picture.
 */
const image = (name: string, width: number, height: number) => ({
  url: contentAddress(folders.eventSpecial, `cookie_${name}.png`),
  width,
  height,
});

const INK = '#5b3a1a';

/**
 * The inactive styles name only what differs in colour; sizes and corners stand in the active ones
 * alone. `{nickname}` is no template of this code: it leaves here as it is, to be filled in later.
 * The body's height, its background and its animation share the 340, so they change together.
 */
export const fortuneCookieFile = () => ({
  title: '오늘의 포춘쿠키',
  eventIdx: sampleEvents.cookie,
  header: {
    style: { paddingBottom: 24, backgroundColor: '#fff1d6' },
    mainImage: image('title', 360, 170),
    desc: {
      content: '하루에 하나, 쿠키 속에 든\n나를 위한 한마디를 열어 보세요.',
      style: { marginBottom: 18, lineHeight: 21, textAlign: 'center', color: INK, opacity: 0.8 },
    },
    button: {
      active: {
        text: '쿠키 열기',
        style: {
          container: { width: 220, height: 48, borderRadius: 24, backgroundColor: '#b8560f' },
          text: { fontSize: 16, color: '#ffffff' },
        },
      },
      inactive: {
        text: '내일 또 만나요',
        style: { container: { backgroundColor: '#ead9bb' }, text: { color: INK } },
      },
    },
  },
  body: {
    style: { height: 340 },
    backgroundImage: image('table', 360, 340),
    backgroundLottie: {
      url: contentAddress(folders.settings, 'fortuneCookieAnimation.json'),
      width: 360,
      height: 340,
    },
    invisibleButton: { width: 200, height: 160 },
    paperImage: image('paper', 320, 240),
    title: { content: '{nickname}님의 오늘', style: { fontSize: 13, color: '#b8560f' } },
    messageStyle: { fontSize: 16, lineHeight: 25, color: INK },
    button: {
      active: {
        text: '마음에 들어요',
        style: {
          container: { width: 130, height: 34, borderRadius: 17, backgroundColor: '#fff1d6' },
          text: { fontSize: 13, color: INK },
        },
      },
      inactive: {
        text: '마음에 담았어요',
        style: { container: { backgroundColor: '#b8560f' }, text: { color: '#ffffff' } },
      },
    },
  },
  footerImages: [{ ...image('more', 360, 110), task: { name: 'navigate', params: ['EventBoard'] } }],
});
