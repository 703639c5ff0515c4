/*
 * Draws the pictures of the friend invitation event and lists them for the app. Each entry of the
 * table is a function, so nothing is drawn before its file is asked for. The event at the end
 * refers to the same table by file name: each name there, without its extension, has to be a key
 * of the table, or the picture will be missing.
 */
import { iconAt } from './icons';
import { box, koreanFonts, Sketch, text } from './sketch';

const PINK = '#f917f9';

const words = (x: number, y: number, line: string, size: number, color: string, weight: 400 | 700 = 700) =>
  text(x, y, line, { size, weight, color, family: koreanFonts, width: 640 });

const sheet = (width: number, height: number, ground: string, content: string) =>
  new Sketch().svg(width, height, box(0, 0, width, height, 0, ground) + content);

/**
 * Returns a drawer instead of a drawing, as the table needs. The radius of 50 is half the height,
 * which gives round ends.
 */
const button = (label: string, ground: string, ink: string) => () =>
  sheet(560, 100, '#ffffff', box(0, 0, 560, 100, 50, ground) + words(280, 62, label, 32, ink));

/**
 * The gift's circle reaches from top + 200 to top + 480. That fits the main poster, where it ends
 * at 660 of 720, but would start at 320 in the shared one, which is 376 high and goes without.
 */
const poster = (height: number, top: number) => () =>
  sheet(
    720,
    height,
    '#fff0ff',
    words(360, top, '친구 초대 이벤트', 28, PINK) +
      words(360, top + 80, '좋은 건 같이 써요', 60, '#222222') +
      words(360, top + 140, '친구가 가입할 때마다 선물을 드려요', 30, '#666666', 400) +
      (height > 400
        ? `<circle cx="360" cy="${top + 340}" r="140" fill="#fff"/>${iconAt(265, top + 245, 'wrapped-gift', 190)}`
        : ''),
  );

const steps = [
  '초대 링크나 코드를 친구에게 보내요',
  '친구가 가입하며 코드를 입력해요',
  '친구 한 명마다 선물 쿠폰을 받아요',
];

const pictures: Record<string, () => string> = {
  main: poster(720, 180),
  invite_share: poster(376, 120),
  steps: () =>
    sheet(
      720,
      400,
      '#ffffff',
      steps
        .map((step, place) => {
          // Rows start at 40, 156 and 272, and the last ends at 368 of 400. A fourth step would
          // need a taller sheet.
          const y = 40 + place * 116;
          return (
            box(40, y, 640, 96, 20, '#f8f8f8') +
            words(90, y + 60, String(place + 1), 34, PINK) +
            words(380, y + 58, step, 29, '#333333')
          );
        })
        .join(''),
    ),
  share: button('초대 링크 보내기', PINK, '#ffffff'),
  copy: button('내 초대 코드 복사', '#1f1f1f', '#ffffff'),
  coupons: button('내 쿠폰함 보기', '#f3f3f3', '#333333'),
  notice: () => sheet(720, 120, '#f3f3f3', words(360, 76, '꼭 확인해 주세요', 28, '#333333')),
};

export const drawInvitationFile = (file: string) => pictures[file.replace(/\.\w+$/, '')]?.();

/** "stamp_coupon_2x.webp" is the stamp for two coupons. */
export const drawInviteStamp = (file: string) =>
  sheet(
    136,
    136,
    '#ffffff',
    `<circle cx="68" cy="68" r="63" fill="#fff0ff" stroke="${PINK}" stroke-width="4"/>` +
      iconAt(42, 22, 'wrapped-gift', 52) +
      words(68, 110, `×${/\d/.exec(file)?.[0] ?? 1}`, 28, PINK),
  );

/**
 * The btnKey is independent of the image's name: coupons.png belongs to couponBox.
 */
export const inviteFriendEvent = () => ({
  mainImage: 'main.png',
  secondaryImage: 'steps.png',
  buttons: [
    { image: 'share.png', isVisible: true, btnKey: 'share' },
    { image: 'copy.png', isVisible: true, btnKey: 'copy' },
    { image: 'coupons.png', isVisible: true, btnKey: 'couponBox' },
  ],
  eventNoticeImage: 'notice.png',
  shareImage: 'invite_share.png',
});
