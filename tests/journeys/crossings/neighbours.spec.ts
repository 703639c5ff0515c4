/*
 * Plays two members on two phones that share one backend, so that what one does shows up on the
 * other. The writer signs in as the long-time member and posts a question; the reader, a fresh
 * member, answers it, follows, and later reports the post and blocks its author. Each step starts
 * from the screens and counts that the step before has left, so the steps can neither be reordered
 * nor run alone. The follower count carries the story: 46 once the reader follows, 45 once she has
 * blocked.
 */
import { expect, type Phone } from '../fixture';
import { visitHome } from '../homeSteps';
import { signInByEmail } from '../signInSteps';
import { answer, backThrough, button, expectLinks, link } from './steps';
import { test } from './twoPhones';

const WRITER = '복숭아결';
const READER = '오늘가입했어요';
const QUESTION = '겨울에도 안 당기는 크림 있을까요?';
const ANSWER = '저는 세라마이드 크림이 좋았어요';

/**
 * Waits until an article with the text stands on the page, so the caller may leave the screen or
 * check the counter at once without racing the request.
 */
async function comment(phone: Phone, text: string) {
  await phone.page.getByRole('textbox').fill(text);
  await button(phone, '댓글 보내기').click();
  await expect(phone.page.getByRole('article').filter({ hasText: text })).toBeVisible();
}

test('one posts; the other is notified, comments, follows, reports and blocks', async ({
  phone: writer,
  otherPhone: reader,
}) => {
  await test.step('one asks a question, and calls the other to it', async () => {
    await writer.open();
    await signInByEmail(writer, 'long-time member');
    await visitHome(writer);
    await writer.page.getByText('피드', { exact: true }).click();
    await button(writer, '글쓰기').click();
    await button(writer, '질문하기').click();
    await writer.page.getByRole('textbox', { name: /궁금한 점/ }).fill(QUESTION);
    await button(writer, '다음').click();
    await button(writer, '등록').click();
    await answer(writer, '올리기');
    await writer.shows('FeedDetail');
    // The mention is what brings the reader her notification in the next step; without it there
    // would be no link that names the writer. It also counts as the first of the two comments
    // checked later.
    await comment(writer, `@${READER} 같이 골라 줘요`);
    await backThrough(writer, 'Feed');
  });

  await test.step('the other is notified, comments and follows', async () => {
    await reader.open();
    await signInByEmail(reader, 'fresh member');
    await visitHome(reader);
    await button(reader, '새 알림 보기').click();
    await link(reader, new RegExp(`${WRITER}.*언급했어요`)).click();
    await expect(reader.page.getByText(QUESTION)).toBeVisible();
    await comment(reader, ANSWER);
    // Two comments: the writer's own call to the reader, and the answer just sent.
    await expect(button(reader, '댓글 쓰기 2')).toBeVisible();
    await button(reader, '팔로우').click();
    await expect(reader.page.getByText(`${WRITER}님을 팔로우해요`)).toBeVisible();
    await backThrough(reader, 'Notification', 'Home');
    // The string is matched exactly, so this fails while the button still reads 새 알림 보기: opening
    // the notification has to clear the mark for new ones.
    await expect(button(reader, '알림 보기')).toBeVisible();
    await reader.tab('마이');
    await expectLinks(reader, '팔로잉 1');
  });

  await test.step('both reach the one who asked', async () => {
    // A pattern fits the button both with and without 새 in its name, so the step does not depend
    // on whether the news has already reached this phone.
    await button(writer, /알림 보기/).click();
    await expect(link(writer, new RegExp(`${READER}.*팔로우해요`))).toBeVisible();
    await link(writer, ANSWER).click();
    await expect(writer.page.getByRole('article').filter({ hasText: ANSWER })).toBeVisible();
    await expect(button(writer, '댓글 쓰기 2')).toBeVisible();
    await backThrough(writer, 'Notification', 'Feed');
    await writer.tab('마이');
    await expectLinks(writer, '팔로워 46', '피드 10');
  });

  await test.step('the other reports the question, which leaves her list', async () => {
    await reader.tab('홈');
    await reader.page.getByText('피드', { exact: true }).filter({ visible: true }).click();
    // Link names given as a string match in part; the anchors keep out other links that merely
    // contain this word.
    await link(reader, /^질문$/).click();
    await expect(reader.page.getByRole('article').filter({ hasText: QUESTION })).toContainText('답변 2개');
    await link(reader, QUESTION).click();
    await expect(button(reader, '팔로잉')).toBeVisible();
    await button(reader, '더 보기').click();
    await button(reader, '신고하기').click();
    await reader.page.getByRole('radio', { name: '도배' }).click();
    await reader.page.getByPlaceholder(/신고 내용/).fill('같은 글이 계속 올라와요');
    await button(reader, '보내기').click();
    await reader.shows('FeedDetail');
    await backThrough(reader, 'FeedWorryCategory');
    // Another question has to be there first. An empty list that is still loading would also hide
    // the reported one, and the next check would pass too early.
    await expect(link(reader, '아침 세안 어떻게 하세요?')).toBeVisible();
    await expect(link(reader, QUESTION)).toBeHidden();
    await backThrough(reader, 'Feed');
  });

  await test.step('and blocks its writer, of whom nothing is left', async () => {
    // A locator is looked up when it is used, so it can be named here, before the list of followed
    // people is open.
    const post = link(reader, '세 병째 비웠어요');
    await link(reader, /^팔로잉$/).click();
    await post.first().click();
    await link(reader, WRITER).first().click();
    // Still 46, as the reader's own follow is among them until she blocks.
    await expectLinks(reader, '팔로워 46');
    await button(reader, '더 보기').click();
    await button(reader, '사용자 차단하기').click();
    await answer(reader, '차단');
    await expect(reader.alert).toContainText('차단했어요');
    await answer(reader, '확인');
    // The profile and the post below it are left without a press of the back key, since both
    // belong to the person just blocked.
    await reader.shows('FeedFollowing');
    await expect(reader.page.getByText('친구 찾기')).toBeVisible();
    await backThrough(reader, 'Feed');

    await button(reader, '알림 보기').click();
    await expect(reader.page.getByText('아직 알림이 없어요').first()).toBeVisible();
    await backThrough(reader, 'Feed');
    await reader.tab('마이');
    await expectLinks(reader, '팔로잉 0');
    await button(reader, '설정').click();
    await button(reader, '차단한 사용자').click();
    // Given an array, the check accepts a list of articles and wants the name in one of them.
    await expect(reader.page.getByRole('article')).toContainText([WRITER]);

    // The writer was last on 마이. Going to another tab and back enters it anew, and the count must
    // have dropped from 46 to 45.
    await writer.tab('매칭');
    await writer.tab('마이');
    await expectLinks(writer, '팔로워 45');
  });
});
