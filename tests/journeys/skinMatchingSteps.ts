import { expect, type Phone } from './fixture';

/** Gives the last answer to every question, which makes a sensitive, oily skin that is dry inside. */
export async function answerSkinQuestions({ page, backend }: Phone) {
  const questions = await fetch(`${backend.url}/content/settings/skinMatchingQuestion.json`);
  for (const { question } of await questions.json()) {
    const answers = page.getByRole('radiogroup', { name: question });
    await expect(answers).toBeInViewport({ ratio: 0.9, timeout: 30_000 });
    await answers.getByRole('radio').last().click();
  }
  await page.getByRole('button', { name: '선택 완료' }).click();
}
