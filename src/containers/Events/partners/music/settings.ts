/** Design units, from the upper left. */
export type Place = Record<'top' | 'left' | 'width' | 'height', number>;

export interface MusicSettings {
  id: number;
  data: {
    /**
     * The names also serve as React keys, so none may appear twice.
     */
    topImages: string[];
    /**
     * The lengths are in design units and are scaled when drawn; duration goes to the animation as
     * it is.
     */
    topSliderImage: { imageUrl: string[]; top: number; height: number; flowLength: number; duration: number };
    /** The partner's app. */
    deepLinkUrl: string;
    applyImages: string[];
    /**
     * The first two are drawn, in this order, and the second carries the intro button.
     */
    introSectionImages: string[];
    /** On the second intro image; it opens `bottomDeepLinkUrl`. */
    introButtonPosition: Place;
    bottomDeepLinkUrl: string;
    /**
     * Placed from the upper left of the whole intro section, not of one image. The log text is the
     * button name sent to analytics.
     */
    introSectionButtons: (Place & { deepLinkUrl: string; log: string })[];
    noticeImages: string[];
  };
}

/** Agreed with the partner word for word. */
export const words = {
  title: '지니뮤직ID를 정확히 입력해주세요!\n추첨을 통해 배라쿠폰을 선물로 드립니다',
  placeHolder: '지니뮤직ID를 써주세요',
  description1:
    '지니뮤직 ID : 지니 앱 우상단 프로필이미지 > 프로필이미지 바로 아래 하늘색 굵은 글씨가 ID 입니다.',
  description2:
    '입력한 정보는 지니뮤직 가입여부 확인 및 경품 제공을 위한 용도로만 사용된 후 즉시 폐기되오니 안심하세요.',
  description3: '당첨된 배라쿠폰은 쿼벨 앱에 등록한 전화번호로 문자 발송 됩니다.',
  buttonText: '입력완료',
  soldOutTitle: '지니뮤직 무료 감상권이 모두 소진되어\n본 이벤트는 조기 종료 되었습니다.',
  soldOutDescription:
    '이미 발급받은 쿠폰번호는 이벤트 페이지 내\n[[color=#f917f9]]쿠폰번호 복사 버튼[[/color]]을 통해 다시 복사 가능합니다.',
  completed: '이벤트 참여가 완료되었습니다.',
  alreadyCompleted: '이미 참여 완료한 이벤트 입니다.',
  ended: '종료된 이벤트 입니다.',
  reminderTitle: '[지니뮤직 ID 남기기]',
  reminder: '버튼을 눌러 정보를 입력해야\n무료 감상권 쿠폰번호 복사가 가능합니다.',
  copied: '쿠폰번호 복사 완료',
  confirm: '확인',
};
