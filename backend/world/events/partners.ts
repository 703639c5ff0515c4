/*
 * Describes two partners' events as data for their screens: a music event, numbered 1000, and a
 * fashion event, numbered 1001. The same numbers lead to the coupons in `partnerStock`, so they
 * have to agree. Both descriptions are built anew at each call, and the fashion one then takes its
 * dates from the world's clock and its products from the rankings. Pictures are given by bare file
 * names, without an address.
 */
import { now, stamp } from '..';
import { siteAddress } from '../../addresses';
import { DAY } from '../../time';
import { ranking } from '../rankings';

/** The coupons that each partner's event has to give, by its number. */
export const partnerStock: Record<number, { prefix: string; count: number } | undefined> = {
  1000: { prefix: 'TUNE', count: 500 },
  1001: { prefix: 'LOOK', count: 500 },
};

const partnerSite = () => siteAddress('event/partner');
/**
 * Counts from 0: `names('guide', 3)` gives `guide_0.png` to `guide_2.png`.
 */
const names = (start: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${start}_${index}.png`);

/**
 * The covers in one round of the strip. With a step of 110 a round is 550 long, and that is how
 * far the strip flows before it starts again. Another number here needs as many pictures.
 */
const COVERS = 5;
/** A cover and the gap after it. */
const COVER_STEP = 110;

/**
 * The three playlist buttons lie over a picture, at 85, 169 and 253 from the top. Each is 72 high,
 * which leaves 12 between them, so these numbers have to follow the picture. Their log names count
 * from 1, though their places count from 0.
 */
export const musicEventFile = () => [
  {
    id: 1000,
    data: {
      topImages: ['music_top.png', 'music_stage.png'],
      // Twice, so that the strip looks the same where it starts again.
      topSliderImage: {
        imageUrl: [...names('cover', COVERS), ...names('cover', COVERS)],
        top: 260,
        height: 100,
        flowLength: COVERS * COVER_STEP,
        duration: 14_000,
      },
      deepLinkUrl: partnerSite(),
      applyImages: names('guide', 3),
      introSectionImages: ['music_lists.png', 'music_more.png'],
      introButtonPosition: { top: 0, left: 0, width: 360, height: 110 },
      bottomDeepLinkUrl: partnerSite(),
      introSectionButtons: [0, 1, 2].map((place) => ({
        deepLinkUrl: partnerSite(),
        log: `playlist_${place + 1}`,
        top: 85 + place * 84,
        left: 20,
        width: 320,
        height: 72,
      })),
      noticeImages: ['music_notice.png'],
    },
  },
];

/**
 * The best six cosmetics of each category, one category after the other. A ranking can name a
 * cosmetic more than once, so only its first and best place is kept. That happens before the cut,
 * or repeats would use up some of the six. Cosmetics are compared as objects, not by ID. A shorter
 * ranking gives fewer rows.
 */
const products = (categories: string[]) =>
  categories.flatMap((category) =>
    ranking('C', category)
      .filter(({ cosmetic }, place, all) => all.findIndex((other) => other.cosmetic === cosmetic) === place)
      .slice(0, 6)
      .map(({ cosmetic: { id, shopId, goodsNo } }) => ({
        imageUri: `product_${id}.png`,
        shopId,
        goodsNo,
        type: 'collaboration',
      })),
  );

const agreement = (mainTitle: string, content: string) => ({ mainTitle, content });

/**
 * Both dates are counted from the moment of the call, so the end is 15 days away whenever this is
 * built, and the change of product lists 7 days. Each list asks for three categories of up to six
 * products, which fill two rows of the three columns per category. At the end each row gets its
 * type as its key, so a second row of the same type would need a key of its own; one given in the
 * row wins.
 */
export const fashionEventFile = () => ({
  id: 1001,
  expirerDate: stamp(now() + 15 * DAY),
  expirerPopupTitle: '끝난 이벤트예요.',
  version: '1.0.0',
  versionPopup: { mainTitle: '업데이트가 필요해요', subTitle: '새 버전에서 참여할 수 있는 이벤트예요.' },
  musinsaModal: {
    title: '옷장상점 아이디를 남겨 주세요',
    titleDesc: '쿠폰은 이 아이디로만 쓸 수 있어요.',
    inputPlaceHolder: '옷장상점 아이디',
    subTitle: '참여하려면 동의가 필요해요',
    selectAllText: '모두 동의해요',
    requiredSelectText1: '[필수] 개인정보 수집 및 이용',
    requiredSelectText2: '[필수] 개인정보 제3자 제공',
    requiredSelectText3: '[필수] 이벤트 유의 사항',
    completeButtonText: '쿠폰 받기',
    firstAgreementContents: agreement(
      '개인정보 수집 및 이용',
      '쿠폰을 드리기 위해 옷장상점 아이디를 받고, 이벤트가 끝나면 바로 지워요.',
    ),
    secondAgreementContents: agreement(
      '개인정보 제3자 제공',
      '가입 여부를 확인하기 위해 아이디를 옷장상점에 전해요.',
    ),
    thirdAgreementContents: agreement(
      '이벤트 유의 사항',
      '쿠폰은 한 사람에게 한 장만 드리고, 다른 사람에게 넘길 수 없어요.',
    ),
  },
  data: [
    { type: 'mainImage', headerImageUri: 'fashion_top.png', dynamicImageUris: names('look', 6) },
    {
      type: 'productList',
      headerImage: 'fashion_match.png',
      shiftDate: stamp(now() + 7 * DAY),
      firstImageUriList: products(['4030', '4020', '4010']),
      secondImageUriList: products(['8020', '5010', '4030']),
      numColumns: 3,
      backgroundColor: '#2d2a3e',
    },
    {
      type: 'usedId',
      backgroundImage: 'fashion_id.png',
      buttonImage: 'button_id.png',
      completeText: '이미 참여했어요.\n아래에서 쿠폰번호를 복사해 주세요.',
      conditionPopupText: '먼저 화장품매칭을 해 주세요.',
    },
    {
      type: 'couponZone',
      backgroundImage: 'fashion_zone.png',
      couponImage: 'fashion_coupon.png',
      buttonImages: [
        { type: 'copyCoupon', imageUri: 'button_copy.png' },
        { type: 'usingCoupon', imageUri: 'button_use.png', url: partnerSite() },
        { type: 'shopping', imageUri: 'button_shop.png', url: partnerSite() },
      ],
      conditionPopupText: '아이디를 남기면 쿠폰번호를 드려요.',
      completeCopyText: '쿠폰번호를 복사했어요.',
    },
    { type: 'image', imageUri: 'fashion_notice.png' },
  ].map((row) => ({ key: row.type, ...row })),
});
