/*
 * Takes a member from signing in to paying with the keyboard alone. The helpers build on reach,
 * which moves the focus by Tab until the target has it; press and write then act on what is
 * focused. A control that Tab cannot get to therefore fails the journey.
 */
import type { Locator } from '@playwright/test';
import { world } from '../../../backend/world';
import { expect, test } from '../fixture';
import { TONER, unreviewed } from '../reviewSamples';
import { payButton, provider } from '../shoppingSteps';
import { button, link } from './steps';

const MEMBER = 1001;
const REVIEW = '세안하고 바로 발라도 당기지 않고 아침까지 촉촉해요';
const COMMENT = '손을 대지 않고 썼어요';

/** Tab leads there. */
async function reach(target: Locator) {
  const { keyboard } = target.page();
  await expect(target).toBeVisible();
  // The focus is tested before each Tab, so a target that already has it costs no press. After 150
  // the assertion below reports the failure.
  for (let presses = 0; presses < 150; presses += 1) {
    if (await target.evaluate((element) => element === document.activeElement)) return;
    await keyboard.press('Tab');
  }
  await expect(target).toBeFocused();
}

/**
 * Enter serves links and buttons; radios and checkboxes are pressed with Space, since Enter does
 * not toggle native ones.
 */
async function press(target: Locator, key: 'Enter' | 'Space' = 'Enter') {
  await reach(target);
  await target.page().keyboard.press(key);
}

async function write(field: Locator, text: string) {
  await reach(field);
  // Inserts the text in one go, without key events, so Korean needs no keyboard layout.
  await field.page().keyboard.insertText(text);
}

test('a member signs in, writes a review, sends a comment and pays without a finger', async ({
  phone,
  page,
}) => {
  await test.step('signs in', async () => {
    await phone.open();
    await press(link(phone, '이메일로 시작하기'));
    await write(page.getByLabel('이메일 아이디'), 'member');
    await press(button(phone, /이메일 주소 선택/));
    await press(page.getByRole('radio', { name: 'example.com' }), 'Space');
    await write(page.getByLabel(/^비밀번호/), 'sample-1234');
    await press(button(phone, '로그인'));
    await expect(phone.tabBar).toBeVisible();
  });

  await test.step('writes a review', async () => {
    await phone.go('CosmeticsDetail', unreviewed(world, TONER));
    await press(button(phone, /^리뷰 쓰/).last());
    await press(button(phone, /사진·영상 리뷰/));
    const stars = page.getByRole('slider');
    await reach(stars);
    // Four steps to the right from an empty rating give four stars, the point of 4 expected in the
    // stored review.
    for (let count = 0; count < 4; count += 1) await page.keyboard.press('ArrowRight');
    await write(page.getByRole('textbox', { name: '리뷰 내용' }), REVIEW);
    await press(button(phone, '리뷰 등록하기'));
    await press(phone.alert.getByRole('button', { name: '등록', exact: true }));
    await phone.shows('CosmeticsDetail');
    expect(world.reviews.find(({ text }) => text === REVIEW)).toMatchObject({ userId: MEMBER, point: 4 });
  });

  await test.step('sends a comment', async () => {
    await phone.go('Comments', { bbsId: 99_999 });
    await write(page.getByRole('textbox'), COMMENT);
    await press(button(phone, '댓글 보내기'));
    await expect(page.getByRole('article')).toContainText(COMMENT);
  });

  await test.step('pays', async () => {
    await phone.go('Cart');
    await press(button(phone, /^구매하기/));
    await press(page.getByRole('checkbox', { name: '모두 동의해요' }), 'Space');
    await press(payButton(page));
    await press(provider(page).getByRole('button', { name: '결제하기' }));
    await phone.shows('PaymentResult');
  });
});
