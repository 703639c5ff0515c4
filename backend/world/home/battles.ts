/*
 * Sets up one battle for each question, between cosmetics of its category that are still sold.
 */
import type { Cosmetic } from '../cosmetics';
import { createRandom } from '../random';

/** Two cosmetics of a kind that the editors set against each other. */
type Battle = { id: number; title: string; cosmeticIds: string[] };

/**
 * Add new questions at the end: a battle's ID follows from its place here, and the draws are made
 * in this order.
 */
const questions: [title: string, categoryId: number][] = [
  ['매일 바를 틴트, 하나만 고른다면?', 2020],
  ['속건조 잡는 세럼 맞대결', 4030],
  ['오후까지 버티는 쿠션은?', 1040],
  ['데일리 팔레트의 승자는?', 3020],
];

export function seedBattles(cosmetics: Cosmetic[]): Battle[] {
  const random = createRandom(16);
  return questions.map(([title, category], index) => {
    const rivals = cosmetics.filter(
      ({ categoryId, isDiscontinued }) => categoryId === category && !isDiscontinued,
    );
    return { id: 7301 + index, title, cosmeticIds: random.some(rivals, 2).map(({ id }) => id) };
  });
}
