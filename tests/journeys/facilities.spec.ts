/*
 * Drives sections of the showroom in a browser and checks what the app does with embedded pages,
 * device features and cameras. Each journey opens one section through `open`, presses buttons by
 * their labels and reads the outcome from the page. What hardware would supply comes from
 * `window.device`, which also tells a test about state that it can't read from the page's text.
 * Steps within a journey build on each other, so their order matters.
 */
import { expect, test, type Phone } from './fixture';

/**
 * Gives back a press function bound to this phone. Names must match in full, so pressing '허용'
 * can't hit a longer label that contains it.
 */
async function open(phone: Phone, section: string) {
  await phone.openAs('long-time member');
  await phone.go('Showroom', { section });
  return (name: string) => phone.page.getByRole('button', { name, exact: true }).click();
}

test('HTML sizes itself, a page talks and is asked about, and a form is posted', async ({
  phone,
  page,
  backend,
}) => {
  await open(phone, 'pages');
  const answer = page.getByTitle('답변');
  // A frame that has no box yet counts as 0 high, so the polls keep waiting instead of throwing.
  const height = async () => (await answer.boundingBox())?.height ?? 0;
  await expect.poll(height).toBeGreaterThan(50);
  const folded = await height();
  await answer.contentFrame().getByText('자세히').click();
  await expect.poll(height).toBeGreaterThan(folded + 30);

  const talking = page.getByTitle('말하는 페이지').contentFrame();
  await talking.getByRole('button').click();
  await expect(page.getByText('안녕하세요')).toBeVisible();
  await talking.getByText('막히는 주소').click();
  await expect(page.getByText('card-app://pay')).toBeVisible();
  await talking.getByText('열리는 주소').click();
  await expect(talking.getByText('서비스 이용약관')).toBeVisible();

  await expect(page.getByTitle('보낸 양식').contentFrame().getByRole('heading').first()).toBeVisible();
  // A heading in the frame doesn't prove how the page was asked for; the journal shows that a POST
  // arrived and what it carried.
  const posted = (await backend.requests('/web/privacy')).filter(({ method }) => method === 'POST');
  expect(JSON.stringify(posted.map(({ body }) => body))).toMatch(/from.*show.room/);
});

test('zoom, capture, contacts, a text message, the waking screen and the volume key', async ({
  phone,
  page,
}) => {
  const press = await open(phone, 'phone');
  await page.getByLabel('확대할 그림').dblclick({ delay: 30 });
  await expect(page.getByText('2.5배')).toBeVisible();
  await page.getByLabel('확대할 그림').dblclick({ delay: 30 });
  await expect(page.getByText('1배', { exact: true })).toBeVisible();

  await press('보이지 않는 카드 찍기');
  await expect(page.getByLabel('찍은 카드')).toBeVisible();

  await press('첫 연락처에 문자 쓰기');
  await press('허용');
  await expect(page.getByRole('dialog', { name: '새 메시지' })).toContainText('010-0000-1002');
  await press('보내기');
  await expect(page.getByText('보냈어요')).toBeVisible();

  await press('화면 켜 두기');
  await expect.poll(() => page.evaluate(() => window.device.isKeptAwake())).toBe(true);
  await page.evaluate(() => window.device.volumeKey('up'));
  await expect(page.getByText('음량 53%')).toBeVisible();
});

test('without a camera the drawn face is shot, checked, measured and made up', async ({ phone, page }) => {
  const press = await open(phone, 'cameras');
  await press('셀카 카메라');
  await press('허용');
  await expect(page.locator('canvas')).toBeVisible();
  await press('찍기');
  await expect(page.getByLabel('찍은 사진')).toBeVisible();

  await press('피부 카메라');
  await expect(page.getByText(/^Good (Good|Normal) (Good|Normal)$/)).toBeVisible();
  const scores = page.getByText(/^acne \d+/);
  await press('분석하기');
  await expect(page.getByLabel('분석한 사진')).toBeVisible();
  // Read before the face is swapped, since the next analysis has to change exactly this text.
  const first = await scores.innerText();
  await page.evaluate(() => window.device.camera({ face: 1 }));
  await press('분석하기');
  await expect(scores).not.toHaveText(first);
  await page.evaluate(() => window.device.camera({ light: 0.2 }));
  await expect(page.getByText(/^Bad/)).toBeVisible();

  await page.evaluate(() => window.device.camera({ light: 1 }));
  await press('입술 카메라');
  await press('다음 색 바르기');
  await expect.poll(() => page.evaluate(() => window.device.lipShade()?.name)).toBe('WAD');
});
