/*
 * Steps that the sign-in and sign-up journeys share. They keep no state, and each expects its
 * starting screen to be open already: the first screen, the e-mail form or the terms. Those that
 * end with an expectation return only when the next screen is ready.
 */
import type { Page } from '@playwright/test';
import { expect, people, type Phone } from './fixture';

export async function writeCredentials(page: Page, id: string, password = 'sample-1234') {
  await page.getByLabel('이메일 아이디').fill(id);
  // A domain chosen in an earlier attempt is still shown, and choosing it again is then skipped.
  if (!(await page.getByText('example.com').isVisible())) {
    await page.getByRole('button', { name: /이메일 주소 선택/ }).click();
    await page.getByRole('radio', { name: 'example.com' }).click();
  }
  await page.getByLabel(/^비밀번호/).fill(password);
}

/** From the first screen, through the form. */
export async function signInByEmail({ page, tabBar }: Phone, person: keyof typeof people) {
  await page.getByRole('link', { name: '이메일로 시작하기' }).click();
  await writeCredentials(page, people[person].replace('@example.com', ''));
  await page.getByRole('button', { name: '로그인', exact: true }).click();
  await expect(tabBar).toBeVisible();
}

export async function arriveWithKakao({ page }: Phone, email = 'first-visit@example.com') {
  await page.getByRole('button', { name: '카카오로 시작하기' }).click();
  await page.getByLabel('다른 계정의 이메일').fill(email);
  await page.getByRole('button', { name: '이 계정으로 계속하기' }).click();
}

export async function agree({ page, alert }: Phone) {
  await page.getByRole('checkbox', { name: '약관 전체동의' }).click();
  await page.getByRole('button', { name: '확인', exact: true }).click();
  await expect(alert).toContainText('내용: 수신 동의 완료');
  await alert.getByRole('button').click();
}
