/*
 * Follows one new member from sign-up through four matchings to the money they earn. Each matching
 * ends in a card whose link opens the next, so the screens pile up, and the back key later walks
 * down through the results in reverse. The earned sum is checked on the way: 500, 900, 1000 and at
 * last 2000. It has to agree with the balance and the list of payments at the end. The popups on
 * Home are answered last, one by one.
 */
import { pressUntil } from '../controls';
import { expect, test } from '../fixture';
import { judge, pickBy } from '../personalColorSteps';
import { agree, arriveWithKakao } from '../signInSteps';
import { answerSkinQuestions } from '../skinMatchingSteps';
import { fastClock } from './hurry';
import { answer, backThrough, button, expectLinks, searchFor, tab } from './steps';

const TONER = '동백 영양 에센스 토너';

test('a newcomer signs up, takes every matching and finds the reward', async ({ phone, page }) => {
  const hurry = await fastClock(page);
  const gauge = page.getByRole('progressbar', { name: '모은 쇼핑머니' });

  /** The card that celebrates a matching tells what is earned so far, and leads to those that are left. */
  async function goOnFrom(name: string, earned: number, next: string) {
    // The gauge is looked up inside the card, so a bar of the same name on the screen behind is
    // not read by mistake.
    const card = page.getByRole('dialog', { name });
    await expect(card.locator(gauge)).toHaveAttribute('aria-valuenow', String(earned));
    await card.getByRole('link', { name: next }).click();
  }

  /** Home has four for her, and shows one at a time. */
  async function answerPopup(name: string, choice: string) {
    const popup = page.getByRole('dialog', { name });
    await expect(popup).toBeVisible();
    // The pattern fits a dialog with whatever name, so a second popup opened at the same time
    // would make the count 2 and fail.
    await expect(page.getByRole('dialog', { name: /./ })).toHaveCount(1);
    await popup.getByRole('button', { name: choice }).click();
    await expect(popup).toBeHidden();
  }

  await test.step('signs up', async () => {
    await phone.open();
    await arriveWithKakao(phone);
    await page.getByRole('textbox', { name: '닉네임' }).fill('봄밤');
    await button(phone, '다음').click();
    // Both screens have a button called 다음. Waiting for the code field makes sure that the next
    // press belongs to this screen and not to the nickname before it. The code itself is left
    // empty.
    await expect(page.getByRole('textbox', { name: '초대 코드' })).toBeEditable();
    await pressUntil(button(phone, '다음'), page.getByRole('checkbox', { name: '약관 전체동의' }));
    await agree(phone);
  });

  await test.step('takes the skin test, from the welcome event', async () => {
    await button(phone, /^웰컴 이벤트/).click();
    await button(phone, '스킨매칭 참여하기').click();
    await answer(phone, '허용');
    await button(phone, '시작하기').click();
    await hurry(async () => {
      await answerSkinQuestions(phone);
      // The wait for the result belongs inside the hurried stretch, as the screen comes only after
      // the last answer.
      await phone.shows('SkinMatchingResult');
    });
    await goOnFrom('스킨매칭 완료!', 500, '퍼스널컬러');
  });

  await test.step('takes the colour test', async () => {
    await button(phone, '진단 시작하기').click();
    await hurry(async () => {
      await pickBy(page, 15, () => true);
      await judge(page, 15, () => true);
      await pickBy(page, 4, () => true);
      await phone.shows('PersonalColorResult');
    });
    // 500 from the skin test and 400 for this one.
    await goOnFrom('퍼스널컬러 진단 완료!', 900, '페이스매칭');
  });

  await test.step('takes a selfie', async () => {
    await answer(phone, '허용');
    await expect(page.getByText('얼굴을 가이드 안에 맞춰 주세요')).toBeVisible();
    await button(phone, '촬영').click();
    await goOnFrom('페이스매칭 완료!', 1000, '화장품매칭');
  });

  await test.step('matches a toner, which finishes the mission', async () => {
    await expect(button(phone, '뒤로 가기')).toBeInViewport();
    await button(phone, '제품 검색').click();
    await searchFor(phone, TONER);
    await button(phone, new RegExp(`${TONER}.*매칭$`)).click();
    const coupon = page.getByRole('dialog', { name: /쿠폰을 받았어요/ });
    await expect(coupon).toBeVisible();
    // The back key must close the coupon and leave the search screen in place; otherwise the walk
    // back that follows would be one screen off.
    await phone.back();
    await expect(coupon).toBeHidden();
    await backThrough(phone, 'MatchingSearch', 'CosmeticMatching', 'MatchResult', 'PersonalColorResult');
    // The colour is saved on the way down, when its result from the earlier step is uncovered
    // again.
    await button(phone, '내 퍼스널컬러로 설정하기').click();
    await expect(page.getByText('퍼스널컬러를 저장했어요')).toBeVisible();
    await backThrough(phone, 'SkinMatchingResult', 'MatchOnboarding');
    // 500 + 400 + 100 + 1000, the last part being for the toner.
    await expect(gauge).toHaveAttribute('aria-valuenow', '2000');
    await expect(button(phone, /참여하기$/)).toHaveCount(0);
    await backThrough(phone, 'Matching');
    for (const result of [/^피부타입 민감지성 속건조/, /^퍼스널컬러 .+톤/, /^닮은 크리에이터 ./])
      await expect(button(phone, result)).toBeVisible();
  });

  await test.step('finds the reward', async () => {
    await phone.tab('마이');
    await tab(phone, '마이 쇼핑').click();
    await expectLinks(phone, '1 쿠폰', '2,000 쇼핑머니');
    await phone.tab('홈');
    await answerPopup('오늘의 소식', '닫기');
    await answerPopup('웰컴 이벤트', '쇼핑머니 확인하기');
    await phone.shows('ShoppingMoney');
    // An array makes the check strict: exactly four articles in this order, the latest first.
    // Their amounts add up to the balance of 2,000.
    await expect(page.getByRole('article')).toHaveText([
      /\+1,000원.*화장품매칭/,
      /\+100원.*페이스매칭/,
      /\+400원.*퍼스널컬러/,
      /\+500원.*스킨매칭/,
    ]);
    // The second popup led away from Home, so the other two are expected only after coming back.
    await backThrough(phone, 'Home');
    await answerPopup('깜짝 선물 받으러 가기', '다음에 받을게요');
    await answerPopup('매칭할인 소식', '오늘은 그만 볼래요');
  });
});
