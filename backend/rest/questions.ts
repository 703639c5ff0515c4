import { Hono } from 'hono';
import { notices } from '../../src/api/endpoints/notices';
import { answerMember } from '../answer';
import { now, world } from '../world';

export const questionRoutes = new Hono();

const matter = ['type', 'title', 'desc', 'id1', 'id2'] as const;

/** `C01` of -1: the person has asked this before. */
answerMember(questionRoutes, notices.submitQuestion, (sent, { id: userId }) => {
  const isRepeated = world.questions
    .where('userId', userId)
    .some((asked) => matter.every((field) => asked[field] === sent[field]));
  const id = isRepeated
    ? -1
    : world.questions.add({ ...sent, id: world.questions.nextId(), userId, at: now() }).id;
  return { result: true, response: [{ C00: 0, C01: id }] };
});

answerMember(questionRoutes, notices.submitQuestionHelp, (sent, { id: userId }) => {
  const { id } = world.questions.add({ ...sent, id: world.questions.nextId(), userId, at: now() });
  return { result: true, response: [{ C00: 0, C01: id }] };
});
